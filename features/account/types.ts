/*
 * Shape of the account state: a request's record plus the account.
 */
import type { TriggerRecord } from '../../core/state/triggerRecord';
import type { SellerAccount } from '../../services/types/user';

export type EditProfileState = TriggerRecord & { sellerData: SellerAccount };
