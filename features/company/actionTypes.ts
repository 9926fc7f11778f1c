import { createAction } from '@reduxjs/toolkit';
import { replyActions } from '../../core/state/requestActions';

/** The whole profile, whose changes the marketplace's admins review. */
export const PATCH_COMPANY_PROFILE = replyActions<unknown>()('PATCH_COMPANY_PROFILE');
export const PATCH_COMPANY_PROFILE_RESET = createAction('PATCH_COMPANY_PROFILE_RESET');

/** The address alone, which changes without the marketplace's admins. */
export const PUT_PROFILE_WITHOUT_CMS = replyActions<unknown>()('PUT_PROFILE_WITHOUT_CMS');
export const PUT_PROFILE_WITHOUT_CMS_RESET = createAction('PUT_PROFILE_WITHOUT_CMS_RESET');
