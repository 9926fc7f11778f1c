import { createAction } from '@reduxjs/toolkit';
import { replyActions } from '../../core/state/requestActions';

/** The address alone, which changes without the marketplace's admins. */
export const PUT_PROFILE_WITHOUT_CMS = replyActions<unknown>()('PUT_PROFILE_WITHOUT_CMS');
export const PUT_PROFILE_WITHOUT_CMS_RESET = createAction('PUT_PROFILE_WITHOUT_CMS_RESET');
