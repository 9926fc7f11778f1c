/*
 * Makes the action set for each licence request that the thunks in actions.ts hand to `send` or
 * `sendPage`. The type argument fixes the reply a set carries, and the string is the name it is
 * created under.
 */
import { recordActions } from '../../core/state/requestActions';
import type { ApiResponse } from '../../services/http/reply';
import type { KbliEntries, NibRegions, NibSubmission } from '../../services/types/nib';

export const GET_REGISTER_NIB_STATUS =
  recordActions<ApiResponse<NibSubmission>>()('GET_REGISTER_NIB');
export const GET_REGISTER_NIB_ADDRESS_STATUS = recordActions<NibRegions>()(
  'GET_REGISTER_NIB_ADDRESS',
);
export const GET_REGISTER_NIB_KBLI_STATUS = recordActions<KbliEntries>()('GET_REGISTER_NIB_KBLI');
export const POST_REGISTER_NIB_STATUS = recordActions<ApiResponse>()('POST_REGISTER_NIB');
export const UPDATE_REGISTER_NIB_STATUS = recordActions<ApiResponse>()('UPDATE_REGISTER_NIB');
