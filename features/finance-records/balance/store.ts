/*
 * Ties the balance sheets to the shared register: where their slice lives, which field holds the
 * rows, and which service call belongs to each kind of action. The screen gets the resulting
 * `balanceSheets` object and calls no service itself.
 */
import {
  approvalListActions,
  EMPTY_APPROVAL_LIST,
  type ApprovalList,
} from '../../../core/state/approvalList';
import { createRegister, writeActions } from '../../../core/state/register';
import { FINANCES } from '../../../services/finances';
import type {
  BalanceSheet,
  BalanceSheetBody,
  BalanceSheets,
} from '../../../services/types/companyRecords';

type BalanceState = ApprovalList<'listBalance', BalanceSheet>;

/**
 * Adds the slice's key to the type of the whole state, which is what lets `slice` below read
 * `state.financeBalance`. The reducer has to be mounted under this same key.
 */
declare module '../../../core/state/appState' {
  interface AppState {
    financeBalance: BalanceState;
  }
}

const initial: BalanceState = { ...EMPTY_APPROVAL_LIST, loadType: undefined };

export const balanceSheets = createRegister({
  initial,
  slice: (state) => state.financeBalance,
  field: 'listBalance',
  list: {
    actions: approvalListActions<BalanceSheets>()('GET_BALANCE_SHEET_LIST'),
    call: FINANCES.getBalanceSheetList,
    // The rows lie one level down in the answer, under `balance_sheets`.
    rows: (data) => data.balance_sheets,
  },
  create: {
    actions: writeActions('POST_BALANCE_SHEET'),
    call: (body: BalanceSheetBody) => FINANCES.postBalanceSheet(body),
  },
  update: { actions: writeActions('PUT_BALANCE_SHEET'), call: FINANCES.putBalanceSheet },
  remove: {
    actions: writeActions('DELETE_BALANCE_SHEET'),
    call: FINANCES.deleteBalanceSheet,
  },
});
