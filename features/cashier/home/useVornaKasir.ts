import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOnFocus, useOnReturn } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { findIn } from '../../../core/state/findIn';
import { useStoredList } from '../../../core/state/useStoredList';
import { saleChanges } from '../saleChanges';
import { lastSevenDays, NO_FILTER, queryOf, type SaleFilter } from '../saleFilter';
import { selectBuyer, selectCart, selectSales, selectSalesPaginator } from '../selectors';
import { clearProductSelected } from '../store/cart';
import { getSellerOrderOffline } from '../store/orders';

/** The sales of the last seven days, or those that the filter asks for. */
export function useVornaKasir() {
  const dispatch = useAppDispatch();
  const hasBegun = useAppSelector(
    (state) => selectCart(state).length > 0 || selectBuyer(state).phone !== '',
  );
  const { hasNextPage, nextPage } = useAppSelector(selectSalesPaginator) ?? {};
  /** What the rows are narrowed by, and what the sheet shows as chosen. */
  const [filter, setFilter] = useState(NO_FILTER);
  const [choices, setChoices] = useState(NO_FILTER);
  const period = useRef({});

  const sales = useStoredList({
    rows: useAppSelector(selectSales) ?? undefined,
    hasMore: Boolean(hasNextPage && nextPage),
    query: filter,
    load: (type) => {
      const isMore = type === 'loadmore';
      const mode = isMore || type === 'again' ? type : 'init';
      // Further pages end when the first one did: a sale made since would move them all by one.
      if (!isMore) period.current = lastSevenDays();
      const query = { page: isMore ? nextPage : 1, limit: 10, ...period.current };
      return dispatch(getSellerOrderOffline({ ...query, ...queryOf(filter) }, mode));
    },
  });

  // A sale that was begun and left doesn't outlive a visit here.
  useOnFocus(() => {
    if (hasBegun) dispatch(clearProductSelected());
  });
  useOnReturn(sales.reload);
  const reload = useEffectEvent(sales.reload);
  useEffect(() => saleChanges.add(() => reload()), []);

  return {
    sales,
    filter,
    choices,
    choose: (more: Partial<SaleFilter>) => setChoices((held) => ({ ...held, ...more })),
    apply: () => findIn(sales.onRefresh, [filter, setFilter], choices),
    reset() {
      setChoices(NO_FILTER);
      findIn(sales.onRefresh, [filter, setFilter], NO_FILTER);
    },
  };
}
