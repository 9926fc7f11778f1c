/*
 * Gathers what the list screen needs: stored orders, the search, the participating buyers, the
 * minimum amounts and the dismissal of the notice. A keyword set here flows into the query, the
 * answer goes to the store, and the rows come back through the selector. Found rows are dropped
 * from that store when their keyword goes, so a later visit does not begin with them.
 */
import { useEffect, useState } from 'react';
import { useFeatureFlag } from '../../../core/flags/remoteFlags';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { getProfile, usePutProfileFlagging, useUserFlagging } from '../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { tellFailure } from '../../../core/state/makeSure';
import { paginateType } from '../../../core/state/pagedList';
import { useStoredList } from '../../../core/state/useStoredList';
import { setPaginationParams } from '../../../foundation/lists';
import { showSnackbar } from '../../../foundation/notices';
import { noop } from '../../../foundation/values';
import { wait } from '../../../foundation/wait';
import { dropFoundOrders, getEsignOrders } from '../actions';
import { useGetWhitelistEsign } from '../requests';

/**
 * The same key is read to decide on the notice and sent when the seller closes it, so both uses
 * must agree.
 */
const KNOWS_BUYERS = 'privy_whitelist';

/** The orders whose documents can be signed, and what there is to know about them. */
export function useEsignList() {
  const dispatch = useAppDispatch();
  const { checkFlag } = useUserFlagging();
  const { putProfileFlaggingService } = usePutProfileFlagging();
  const { getWhitelistEsign, getWhitelistEsignLoad } = useGetWhitelistEsign();
  const stored = useAppSelector(({ esign }) => esign.list);
  const [{ keyword, hasSearched }, setSearch] = useState({ keyword: '', hasSearched: false });

  const list = useStoredList({
    rows: stored.data,
    hasMore: stored.hasNextPage,
    query: { keyword },
    // Those of an earlier visit, never those of an earlier search.
    keepsRows: !hasSearched,
    // An empty keyword is left out of the query altogether: 'INV-0063' asks for { keyword:
    // 'INV-0063', page: '1' }, a cleared field for { page: '1' }.
    load: (load) => {
      const type = paginateType(load);
      const query = setPaginationParams(keyword ? { keyword } : {}, stored, type);
      return dispatch(getEsignOrders(query, type));
    },
  });

  // The cleanup runs when the keyword changes and when the screen unmounts. Going from 'INV-0016'
  // to '' and leaving drops rows once; the unfiltered list has no cleanup and stays stored.
  useEffect(() => {
    if (!keyword) return undefined;
    return () => {
      dispatch(dropFoundOrders());
    };
  }, [keyword, dispatch]);

  const loadBuyers = async () =>
    tellFailure(await getWhitelistEsignLoad(), (text) =>
      showSnackbar({ text, duration: 'long', isError: true }),
    );
  useOnArrival(() => void loadBuyers(), keyword);

  return {
    orders: {
      ...list,
      // Must follow the spread of list, whose own handlers it replaces, so that orders and buyers
      // reload together.
      onRefresh: () => {
        list.onRefresh();
        void loadBuyers();
      },
      onRetry: () => {
        list.onRetry();
        void loadBuyers();
      },
    },
    listBumn: Array.isArray(getWhitelistEsign.data) ? getWhitelistEsign.data : [],
    visibleInfoWhitelist: checkFlag(KNOWS_BUYERS),
    minimumFeaturEsign: amountIn(useFeatureFlag('minimum_featur_esign', true)),
    minimumFeaturEmeterai: amountIn(useFeatureFlag('minimum_featur_emeterai', true)),
    keyword,
    // hasSearched stays true after the field is cleared, so keepsRows remains false until the
    // screen is mounted anew.
    setKeyword: (text: string) => setSearch({ keyword: text, hasSearched: true }),
    /** The notice goes with the profile that says so. */
    onPressClose: async () => {
      // A failed send is swallowed, and the profile is fetched either way, no sooner than 500 ms
      // after the press.
      const sending = putProfileFlaggingService({ flagging: KNOWS_BUYERS }).catch(noop);
      await Promise.all([sending, wait(500)]);
      await dispatch(getProfile());
    },
  };
}

/** False until the value is known. */
const amountIn = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
