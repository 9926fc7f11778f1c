import { recordActions } from '../../core/state/requestActions';
import type { ApiResponse } from '../../services/http/reply';
import type { SellerTrxFeeDetail, SellerTrxFees } from '../../services/types/fee';

export const GET_TRANSACTION_FEE_LIST_STATUS = recordActions<SellerTrxFees>()(
  'GET_TRANSACTION_FEE_LIST',
);
export const GET_TRANSACTION_FEE_DETAIL_STATUS = recordActions<ApiResponse<SellerTrxFeeDetail>>()(
  'GET_TRANSACTION_FEE_DETAIL',
);
