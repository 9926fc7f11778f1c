import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../core/state/requestActions';
import type { ApiResponse } from '../../services/http/reply';
import type { SellerTrxFeeDetail, SellerTrxFees } from '../../services/types/fee';

export const GET_TRANSACTION_FEE_LIST_STATUS = {
  ...requestActions<SellerTrxFees>()('GET_TRANSACTION_FEE_LIST'),
  reset: createAction('GET_TRANSACTION_FEE_LIST_RESET'),
};
export const GET_TRANSACTION_FEE_DETAIL_STATUS = {
  ...requestActions<ApiResponse<SellerTrxFeeDetail>>()('GET_TRANSACTION_FEE_DETAIL'),
  reset: createAction('GET_TRANSACTION_FEE_DETAIL_RESET'),
};
