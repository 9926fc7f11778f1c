/*
 * Defines the actions for loading the fee list, typed by its answer.
 */
import { recordActions } from '../../core/state/requestActions';
import type { SellerTrxFees } from '../../services/types/fee';

export const GET_TRANSACTION_FEE_LIST_STATUS = recordActions<SellerTrxFees>()(
  'GET_TRANSACTION_FEE_LIST',
);
