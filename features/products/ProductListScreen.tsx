import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DocumentsAlert } from '../../components/badges/DocumentsAlert';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ModalNPS } from '../../components/dialogs/ModalNPS';
import { WithoutRows } from '../../components/list/WithoutRows';
import { Page } from '../../components/page/Page';
import { TabView } from '../../components/tabs/TabView';
import { useNav } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { wait } from '../../foundation/wait';
import { useKeyboardShown } from '../../platform/input/keyboard';
import { onSetEditReset, resetToggleNps } from './actions';
import { ListProduct } from './list/ListProduct';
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

/** Asks for a score after a product was saved, until the seller has answered once. */
function Survey() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  // The form may still lie on top of the list.
  const isFocused = useIsFocused();
  const isWanted = useAppSelector(({ addProductReducer }) => {
    const { toggleNps, npsStatus, npsStatusCreated } = addProductReducer;
    return toggleNps && !npsStatus && !npsStatusCreated;
  });
  const close = () => dispatch(resetToggleNps());
  const answer = async (rate: number) => {
    close();
    await wait(350);
    nav.navigate('feedback', { rate });
  };
  return (
    <ModalNPS
      visible={isWanted && isFocused}
      onClose={close}
      onSubmit={(score) => void answer(score)}
    />
  );
}

const styles = StyleSheet.create({
  notice: { marginTop: 8 },
  waiting: { flex: 1, padding: 16 },
});
