/*
 * Connects the staff register to the app's state and to the company service. From this one
 * description `createRegister` gets the calls for listing, adding, changing and removing, each
 * with its own actions, and the screens use the result as a single object.
 */
import { createAction } from '@reduxjs/toolkit';
import {
  approvalListActions,
  EMPTY_APPROVAL_LIST,
  type ApprovalList,
} from '../../../core/state/approvalList';
import { createRegister, writeActions } from '../../../core/state/register';
import type { Form } from '../../../platform/files/form';
import { COMPANY } from '../../../services/company';
import type { HumanResource, HumanResources } from '../../../services/types/companyRecords';

type StaffState = ApprovalList<'listSdm', HumanResource>;

/**
 * Merges the slice's type into AppState, so that `state.companySdm` below is typed without the
 * core having to know this register.
 */
declare module '../../../core/state/appState' {
  interface AppState {
    companySdm: StaffState;
  }
}

const initial: StaffState = { ...EMPTY_APPROVAL_LIST, listSdm: [] };

export const staff = createRegister({
  initial,
  // Has to point at the same key that is declared on AppState above.
  slice: (state) => state.companySdm,
  field: 'listSdm',
  list: {
    actions: approvalListActions<HumanResources>()('GET_SDM_LIST'),
    call: (query) => COMPANY.getSdmList(undefined, query),
    rows: (data) => data.human_resources,
    newestFirst: { sort: 'createdAt_desc' },
  },
  create: {
    actions: writeActions('POST_SDM'),
    call: (form: Form) => COMPANY.postSdm(undefined, form),
  },
  update: {
    actions: writeActions('PATCH_SDM'),
    call: (form, id) => COMPANY.patchSdm(undefined, form, id),
  },
  remove: {
    actions: writeActions('DELETE_SDM'),
    call: (id) => COMPANY.deleteSdm(undefined, id),
  },
  // Refusals are shown in the marketplace's own words, such as 'Data ganda'.
  failureText: (message) => message,
  reset: createAction('RESET_SDM'),
});
