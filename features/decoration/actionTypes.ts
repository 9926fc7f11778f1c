/*
 * Makes the actions that record how loading and saving the store decoration go; only the load's
 * reply carries a profile.
 */
import { recordActions } from '../../core/state/requestActions';
import type { ApiResponse } from '../../services/http/reply';
import type { StoreDecorationProfile } from '../../services/types/settings';

export const GET_STORE_DECORATION_STATUS =
  recordActions<ApiResponse<StoreDecorationProfile>>()('GET_STORE_DECORATION');

export const PATCH_STORE_DECORATION_STATUS = recordActions<ApiResponse>()('PATCH_STORE_DECORATION');
