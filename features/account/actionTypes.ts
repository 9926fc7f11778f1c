import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../core/state/requestActions';
import type { ApiResponse } from '../../services/http/reply';
import type { SellerAccount } from '../../services/types/user';

export const PATCH_PROFILE = requestActions<string, string>()('PATCH_PROFILE');
export const PATCH_PROFILE_RESET = createAction('PATCH_PROFILE_RESET');
export const GET_SELLER_ACCOUNT = requestActions<ApiResponse<SellerAccount>, string>()(
  'GET_SELLER_ACCOUNT',
);
