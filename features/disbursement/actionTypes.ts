/*
 * Declares the actions that carry the seller's bank account and the list of bank names to the
 * store.
 */
import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../core/state/requestActions';
import type { Paginator } from '../../services/http/reply';
import type { SellerBankAccount } from '../../services/types/bank';

/**
 * Either part may be missing: a further page without `bank` adds no names but still moves the
 * paginator on.
 */
type BankPage = { bank?: { name?: string }[]; paginator?: Paginator };

export const RESET_BANK = createAction('RESET_BANK');
export const GET_BANK_ACCOUNT = requestActions<SellerBankAccount, string>()('GET_BANK_ACCOUNT');
export const PUT_BANK_ACCOUNT = requestActions<SellerBankAccount, string>()('PUT_BANK_ACCOUNT');
/**
 * The spread has to come first, so that the `success` below replaces the generated one and can
 * carry `loadType` in `meta`.
 */
export const GET_BANK_LIST = {
  ...requestActions<unknown, string>()('GET_BANK_LIST'),
  /** "loadmore" puts the page behind the names that are there. */
  success: createAction('GET_BANK_LIST_SUCCESS', (page?: BankPage, loadType?: string) => ({
    payload: page,
    meta: { loadType },
  })),
};
