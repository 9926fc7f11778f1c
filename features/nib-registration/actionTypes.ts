import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../core/state/requestActions';
import type { ApiResponse } from '../../services/http/reply';
import type { KbliEntries, NibRegions, NibSubmission } from '../../services/types/nib';

export const GET_REGISTER_NIB_STATUS = {
  ...requestActions<ApiResponse<NibSubmission>>()('GET_REGISTER_NIB'),
  reset: createAction('GET_REGISTER_NIB_RESET'),
};
export const GET_REGISTER_NIB_ADDRESS_STATUS = {
  ...requestActions<NibRegions>()('GET_REGISTER_NIB_ADDRESS'),
  reset: createAction('GET_REGISTER_NIB_ADDRESS_RESET'),
};
export const GET_REGISTER_NIB_KBLI_STATUS = {
  ...requestActions<KbliEntries>()('GET_REGISTER_NIB_KBLI'),
  reset: createAction('GET_REGISTER_NIB_KBLI_RESET'),
};
export const POST_REGISTER_NIB_STATUS = {
  ...requestActions<ApiResponse>()('POST_REGISTER_NIB'),
  reset: createAction('POST_REGISTER_NIB_RESET'),
};
export const UPDATE_REGISTER_NIB_STATUS = {
  ...requestActions<ApiResponse>()('UPDATE_REGISTER_NIB'),
  reset: createAction('UPDATE_REGISTER_NIB_RESET'),
};
