import { useState } from 'react';
import { WrapperLoadList } from '../../components/list/WrapperLoadList';
import { Page } from '../../components/page/Page';
import { TabView } from '../../components/tabs/TabView';
import { Decoration } from './parts/Decoration';
import { useStoreDecoration } from './useStoreDecoration';

const TABS = [
  { key: 'desktop', title: 'Desktop' },
  { key: 'mobile', title: 'Mobile' },
] as const;

/** How the store page looks to buyers, and its banner. */
export function StoreDecoration() {
  const [index, setIndex] = useState(0);
  const decoration = useStoreDecoration();
  return (
    <Page white scrolls={false} title="Dekorasi Toko">
      <WrapperLoadList state={decoration.profile} onErrorPress={decoration.reload}>
        <TabView
          tabs={TABS}
          index={index}
          onIndexChange={setIndex}
          pages="near"
          renderPage={({ key }) => <Decoration platform={key} decoration={decoration} />}
        />
      </WrapperLoadList>
    </Page>
  );
}
