import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../core/state/requestActions';
import type { ApiResponse } from '../../services/http/reply';
import type { StoreDecorationProfile } from '../../services/types/settings';

export const GET_STORE_DECORATION_STATUS = {
  ...requestActions<ApiResponse<StoreDecorationProfile>>()('GET_STORE_DECORATION'),
  reset: createAction('GET_STORE_DECORATION_RESET'),
};

export const PATCH_STORE_DECORATION_STATUS = {
  ...requestActions<ApiResponse>()('PATCH_STORE_DECORATION'),
  reset: createAction('PATCH_STORE_DECORATION_RESET'),
};
