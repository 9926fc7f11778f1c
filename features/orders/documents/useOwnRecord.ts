import { useState } from 'react';
import { useOnLoss } from '../../../core/navigation/useOnFocus';
import {
  useAppDispatch,
  useAppSelector,
  type AppState,
  type Thunk,
} from '../../../core/state/appState';
import type { RequestRecord } from '../../../core/state/requestState';
import { getPaymentInfo, getTransactionDetail } from '../actions';

type Numbered = { invoice_number?: string };

/**
 * What the detail beneath has loaded of its order. Another order's page above this screen, as a message
 * opens it, takes it out of the store: then it loads again.
 */
function useOwnRecord<Data extends Numbered>(
  select: (state: AppState) => RequestRecord<Data>,
  request: (invoice: string | undefined) => Thunk<Promise<unknown>>,
) {
  const dispatch = useAppDispatch();
  const shown = useAppSelector((state) => state.transaction.detailTransaction.data.invoice_number);
  const [invoice] = useState(shown);
  const { data, isError, message } = useAppSelector(select);
  const isOwn = data.invoice_number === invoice;
  const load = () => void dispatch(request(invoice));
  useOnLoss(isOwn, isError, load);
  return {
    data,
    /** For the `WrapperLoadList` around what shows it. */
    wrapper: {
      state: { isSuccess: isOwn, isLoading: !isOwn && !isError, isError, message },
      onErrorPress: load,
    },
  };
}

export const useOwnOrder = () =>
  useOwnRecord(({ transaction }) => transaction.detailTransaction, getTransactionDetail);

export const useOwnPayment = () =>
  useOwnRecord(({ transaction }) => transaction.paymentInfo, getPaymentInfo);
