/*
 * Defines the store of the shareholders: the list with its changes, and the single record that the
 * form loads. `createRegister` supplies the common part, and `more` adds the cases for that record
 * and for clearing the data. `getShareHolder` sends the request whose success lands in `data`,
 * while the form reads the reply from the outcome it gets back.
 */
import { createAction } from '@reduxjs/toolkit';
import {
  approvalListActions,
  EMPTY_APPROVAL_LIST,
  type ApprovalList,
} from '../../../core/state/approvalList';
import { isRefusedUnlessPending } from '../../../core/state/refusals';
import { createRegister, writeActions } from '../../../core/state/register';
import { send, WHOLE_REPLY } from '../../../core/state/send';
import { GET_SHARE_HOLDER, PUT_SHARE_HOLDER } from '../../../core/state/sharedActions';
import { IDLE_TRIGGER, triggerCases } from '../../../core/state/triggerRecord';
import { COMPANY } from '../../../services/company';
import type {
  Shareholder,
  ShareholderBody,
  Shareholders,
} from '../../../services/types/companyRecords';
import type { Id } from '../../../services/types/shared';

type ShareholderState = ApprovalList<'listShareHolder', Shareholder> & {
  /** The record that the form has loaded. */
  data: Shareholder;
};

declare module '../../../core/state/appState' {
  interface AppState {
    CompanyShareHolder: ShareholderState;
  }
}

/**
 * Clears the rows and the record, and is sent when the list screen closes. The register's own
 * `reset` is a separate action, which the form sends after a load.
 */
export const SHARE_HOLDER_RESET_DATA = createAction('SHARE_HOLDER_RESET_DATA');

const initial: ShareholderState = {
  ...EMPTY_APPROVAL_LIST,
  isLoadingPullDown: false,
  listShareHolder: [],
  data: {},
};

export const shareholders = createRegister({
  initial,
  slice: (state) => state.CompanyShareHolder,
  field: 'listShareHolder',
  list: {
    actions: approvalListActions<Shareholders>()('GET_SHARE_HOLDER_LIST'),
    // Each `COMPANY` call here takes undefined first, which is why the register's arguments are
    // passed on through small functions.
    call: (query) => COMPANY.getShareHolderList(undefined, query),
    rows: (data) => data.shareholders,
    pulls: { flag: 'isLoadingPullDown', isAlone: true },
  },
  create: {
    actions: writeActions('POST_SHARE_HOLDER'),
    call: (body: ShareholderBody) => COMPANY.postShareHolder(undefined, body),
  },
  update: {
    actions: PUT_SHARE_HOLDER,
    call: (body, id) => COMPANY.putShareHolder(undefined, body, id),
  },
  remove: {
    actions: writeActions('DELETE_SHARE_HOLDER'),
    call: (id) => COMPANY.deleteShareHolder(undefined, id),
  },
  reset: createAction('SHARE_HOLDER_RESET'),
  more: (on) => {
    on.addCase(SHARE_HOLDER_RESET_DATA, (state) => {
      // Later sources win in `Object.assign`, so the fresh values stand over anything of the same
      // name in `IDLE_TRIGGER`.
      Object.assign(state, IDLE_TRIGGER, { data: {}, listShareHolder: [], rowsTab: undefined });
    });
    triggerCases(on, (state) => state, [GET_SHARE_HOLDER]);
    // Redux Toolkit wants every `addCase` before the first `addMatcher`, so this comes last. A
    // matcher runs in addition to a case for the same action, so both can act on one success.
    on.addMatcher(GET_SHARE_HOLDER.success.match, (state, { payload }) => {
      state.data = payload.data ?? {};
    });
  },
});

/**
 * `refused` follows the spread so that it takes precedence over a setting of that name in
 * `WHOLE_REPLY`.
 */
export const getShareHolder = (id: Id) =>
  send(GET_SHARE_HOLDER, () => COMPANY.getShareHolder(undefined, id), {
    ...WHOLE_REPLY,
    refused: isRefusedUnlessPending,
  });
