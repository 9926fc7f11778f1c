/*
 * Shows one tab's serial numbers as cards, with a chip that names the sorting and the sheets that
 * the cards' handlers share. The tab's key is the status asked for, while the sorting index comes
 * from the redux store and holds for every tab. Once the list has settled, it reports to the store
 * whether the chosen sorting could be loaded.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import { AppList } from '../../../components/list/AppList';
import { EmptyList } from '../../../components/list/EmptyList';
import { CardNsfp } from '../../../components/tax/CardNsfp';
import { useOnReturn } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector, type AppState } from '../../../core/state/appState';
import { useList } from '../../../core/state/useList';
import { useOnDoubt } from '../../../core/state/useOnDoubt';
import { VornaChip } from '../../../kit';
import { TAX } from '../../../services/tax';
import type { NsfpListPage, NsfpRecord } from '../../../services/types/tax';
import { filterNsfpFailure, filterNsfpSuccess, getStatus } from '../actions';
import { useTaxInvoice } from '../screen/useTaxInvoice';
import { sortOf } from '../sorting';
import type { NsfpTab } from '../texts';
import { NsfpSheets } from './NsfpSheets';
import { useNsfpHandlers, useOnNumbersChanged } from './useNsfpHandlers';

/** One tab's serial numbers. */
export function NsfpList({ route }: { route: NsfpTab }) {
  const { action } = useTaxInvoice();
  const handlers = useNsfpHandlers();
  const { list, isSorted } = useNsfpList(route.key);
  // Without rows there is nothing sorted to name, so the chip stays away.
  const hasRows = list.data !== undefined && list.data.length > 0;
  return (
    <>
      <AppList
        {...list}
        contentContainerStyle={{ gap: 8 }}
        ListHeaderComponent={
          isSorted && hasRows ? <SortChip onPressClose={action.resetFilter} /> : undefined
        }
        renderItem={({ item }) => (
          <CardNsfp
            item={item}
            id={route.key}
            goToDetailTransaction={action.goToDetailTransaction}
            {...handlers.card}
          />
        )}
        empty={<EmptyList title="Belum ada data" />}
      />
      <NsfpSheets handlers={handlers} />
    </>
  );
}

function SortChip({ onPressClose }: { onPressClose: () => void }) {
  // An index without an entry in `filterList`, such as -1, gives no title; the label then ends
  // after the colon.
  const title = useAppSelector(({ tax }) => tax.filterList[tax.filterNsfp.index]?.title);
  return (
    <View>
      <VornaChip close label={`Urutkan: ${title ?? ''}`} onPressClose={onPressClose} />
    </View>
  );
}

const PAGE = 10;

type Search = { status: string; index: number };

/**
 * It stands outside the component, so the list gets the same function on each render.
 */
const load = ({ status, index, page }: Search & { page: number }) =>
  TAX.getNsfpList({ status, limit: PAGE, page, ...sortOf(status, index) });

/** The numbers in one state, sorted as the seller has chosen for all lists. */
function useNsfpList(status: string) {
  const dispatch = useAppDispatch();
  // The state is read at the moment of the return instead of being selected, so the check sees the
  // present value and a change of it doesn't render the list.
  const { getState } = useStore<AppState>();
  const index = useAppSelector(({ tax }) => tax.filterNsfp.index);
  const isSorting = useAppSelector(({ tax }) => tax.filterNsfp.isLoading);
  const list = useList<NsfpListPage, NsfpRecord, Search>({
    load,
    query: { status, index },
    rows: ({ nsfpList }) => nsfpList,
    keepsRows: true,
  });
  const { isLoading, failure, reload } = list;

  useOnNumbersChanged(reload);
  useOnDoubt(reload);
  useOnReturn(() => {
    reload();
    // Every list that was opened reloads on the return.
    if (!getState().tax.status.isLoading) void dispatch(getStatus());
  });

  // What the list says is about the present sorting: an answer to the one before doesn't count.
  useEffect(() => {
    // There is something to report only while a sorting is pending, and not before the list has
    // stopped loading. A failure that remains then ends it as failed, anything else as a success.
    if (!isSorting || isLoading) return;
    dispatch(failure === undefined ? filterNsfpSuccess() : filterNsfpFailure());
  }, [dispatch, isSorting, isLoading, failure]);

  /** Rows of another sorting, as the present one couldn't be loaded. */
  const isOutdated = failure !== undefined && !list.hasMore && list.data !== undefined;
  // With index 2 and its rows loaded this is true. It is false at -1, during the change, and when
  // loading failed and the old rows are still on show; as long as `hasMore` is true, a failure
  // doesn't take the chip away.
  return { list, isSorted: index !== -1 && !isSorting && !isOutdated };
}
