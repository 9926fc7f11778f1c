/*
 * Shows the seller's products in tabs by status, with a count in each title, and asks for a score
 * after a save. useProductTabs loads the tabs and holds two signals for the lists: reloads, a
 * counter whose change means to load again, and gone, the ids of deleted products. A list reports
 * a change through refresh, which renews the counts and the lists together.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DocumentsAlert } from '../../components/badges/DocumentsAlert';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ModalNPS } from '../../components/dialogs/ModalNPS';
import { LoadFailure } from '../../components/list/LoadFailure';
import { Page } from '../../components/page/Page';
import { TabView } from '../../components/tabs/TabView';
import { useNav } from '../../core/navigation/navigation';
import { useOnFocus, useOnOpen, useOnReturn } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { wait } from '../../foundation/wait';
import { useKeyboardShown } from '../../platform/input/keyboard';
import type { ProductSummaryEntry } from '../../services/types/product';
import { getCategories, getSummaryProduct, resetDefaultState, resetToggleNps } from './actions';
import { ListBones } from './list/ListBones';
import { ListProduct } from './list/ListProduct';
import { productChanges } from './productChanges';

/** The tab of all products; any other is known by its status. */
const ALL = 1;

export function ProductList() {
  const nav = useNav();
  const isTyping = useKeyboardShown();
  // The failure is shown only while there are no tabs; once some have loaded, a later failure
  // leaves them standing.
  const { tabs, reloads, gone, refresh, failure } = useProductTabs();
  const [index, setIndex] = useState(0);
  const add = () => nav.navigate('addProduct');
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
              gone={gone}
              onChange={refresh}
            />
          )}
        />
      ) : failure === undefined ? (
        <ListBones />
      ) : (
        <LoadFailure message={failure} onRetry={() => refresh()} />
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
  // The survey is wanted only after a save has raised toggleNps, and only if neither of the two
  // status flags says that it was answered.
  const isWanted = useAppSelector(({ addProductReducer }) => {
    const { toggleNps, npsStatus, npsStatusCreated } = addProductReducer;
    return toggleNps && !npsStatus && !npsStatusCreated;
  });
  const close = () => dispatch(resetToggleNps());
  const answer = async (rate: number) => {
    // Closes the dialog first and moves on after a pause, so that it is no longer asked for when
    // the feedback screen opens.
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

const NONE: ProductSummaryEntry[] = [];

/** The list's tabs with their counts, and what makes them load again. */
function useProductTabs() {
  const dispatch = useAppDispatch();
  const summary = useAppSelector(({ productReducer }) => productReducer.summary);
  // Other screens empty the store's copy, and the tabs must outlast that.
  const [entries, setEntries] = useState(NONE);
  // Copies a successful summary during the render. The comparison by identity keeps this from
  // looping, and a summary that was reset or has failed leaves the last entries in place.
  if (summary.isSuccess && summary.data !== entries) setEntries(summary.data);
  // Only the change of this number matters, not its value: each step asks the lists to load again.
  const [reloads, setReloads] = useState(0);
  const [gone, setGone] = useState<readonly string[]>([]);

  const reload = () => setReloads((count) => count + 1);
  const loadSummary = () => void dispatch(getSummaryProduct());
  // The reset runs before the requests, so that it cannot clear what they put into the store.
  useOnFocus(() => {
    dispatch(resetDefaultState());
    loadSummary();
    void dispatch(getCategories({}, 'init'));
  });
  useOnReturn(reload);
  // Changes announced through productChanges renew only the counts in the titles, not the rows.
  useOnOpen(() => productChanges.add(loadSummary));

  return {
    tabs: entries.map(({ id = 0, name = '', count = 0 }) => ({
      key: id,
      title: `${name} (${count})`,
    })),
    reloads,
    gone,
    // Takes the id after a deletion and nothing after other changes or a retry. A retry must call
    // it without arguments, or the press event would be taken for an id.
    refresh(deleted?: string) {
      if (deleted) setGone((others) => [...others, deleted]);
      loadSummary();
      reload();
    },
    failure: summary.isError ? summary.message : undefined,
  };
}

const styles = StyleSheet.create({
  notice: { marginTop: 8 },
});
