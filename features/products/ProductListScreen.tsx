import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DocumentsAlert } from '../../components/badges/DocumentsAlert';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { WithoutRows } from '../../components/list/WithoutRows';
import { Page } from '../../components/page/Page';
import { TabView } from '../../components/tabs/TabView';
import { useNav } from '../../core/navigation/navigation';
import { useAppDispatch } from '../../core/state/appState';
import { useKeyboardShown } from '../../platform/input/keyboard';
import { onSetEditReset } from './actions';
import { ListProduct } from './list/ListProduct';
import { Survey } from './list/Survey';
import { useProductTabs } from './list/useProductTabs';

/** The tab of all products; any other is known by its status. */
const ALL = 1;

export function ProductList() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const isTyping = useKeyboardShown();
  const { tabs, reloads, refresh, failure } = useProductTabs();
  const [index, setIndex] = useState(0);
  const add = () => {
    dispatch(onSetEditReset());
    nav.navigate('addProduct');
  };
  return (
    <Page
      title="Daftar Produk"
      borderless
      scrolls={false}
      footer={!isTyping && <ButtonMain title="Tambah Produk" onPress={add} />}
    >
      <DocumentsAlert style={styles.notice} />
      {tabs.length > 0 ? (
        <TabView
          tabs={tabs}
          index={index}
          onIndexChange={setIndex}
          renderPage={({ key }) => (
            <ListProduct
              status={key === ALL ? undefined : key}
              reloads={reloads}
              onChange={refresh}
            />
          )}
        />
      ) : (
        <View style={styles.waiting}>
          <WithoutRows isLoading={failure === undefined} failure={failure} onRetry={refresh} />
        </View>
      )}
      <Survey />
    </Page>
  );
}

const styles = StyleSheet.create({
  notice: { marginTop: 8 },
  waiting: { flex: 1, padding: 16 },
});
