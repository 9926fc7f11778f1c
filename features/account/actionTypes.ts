/*
 * Declares the actions for saving the account, for clearing what a save left behind, and for
 * loading the account, whose reply carries a `SellerAccount`.
 */
import { createAction } from '@reduxjs/toolkit';
import { replyActions, requestActions } from '../../core/state/requestActions';
import type { SellerAccount } from '../../services/types/user';

export const PATCH_PROFILE = requestActions<string, string>()('PATCH_PROFILE');
export const PATCH_PROFILE_RESET = createAction('PATCH_PROFILE_RESET');
export const GET_SELLER_ACCOUNT = replyActions<SellerAccount>()('GET_SELLER_ACCOUNT');
