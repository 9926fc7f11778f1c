/*
 * Types the licence check: found data on success, text on failure.
 */
import { requestActions } from '../../core/state/requestActions';

export type FoundLicence = { data?: Record<string, unknown> };

export const POST_CHECK_NIB_STATUS = requestActions<FoundLicence, string>()('POST_CHECK_NIB');
