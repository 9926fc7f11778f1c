/*
 * Builds the request that the hook dispatches to load the credit terms. What counts as a refusal
 * is decided by lacksPlainSuccess, as it is for the hook's own requests.
 */
import { loadGuard } from '../../core/state/loadGuard';
import { lacksPlainSuccess } from '../../core/state/refusals';
import { send } from '../../core/state/send';
import { SETTINGS } from '../../services/settings';
import { GET_PAYMENT_DUE_DATE } from './actionTypes';

const loads = loadGuard();

/** Loads the credit terms that the seller can offer to buyers. */
export const getPaymentDueDate = () =>
  send(GET_PAYMENT_DUE_DATE, () => SETTINGS.getPaymentDueDate(), {
    refused: lacksPlainSuccess,
    isLatest: loads.begin(),
    success: ({ data }) => data?.payment_due_date,
    failure: (message) => ({ message }),
  });
