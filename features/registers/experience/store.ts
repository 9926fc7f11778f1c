/*
 * Defines the store of the job list: its state, and the calls that load, add, change and remove a
 * job. `createRegister` ties each set of actions to a call of `SETTINGS`, and the list screen
 * takes the result as its `register`.
 */
import {
  approvalListActions,
  EMPTY_APPROVAL_LIST,
  type ApprovalList,
} from '../../../core/state/approvalList';
import { createRegister, writeActions } from '../../../core/state/register';
import type { Form } from '../../../platform/files/form';
import { SETTINGS } from '../../../services/settings';
import type { WorkExperience, WorkExperiences } from '../../../services/types/companyRecords';

type ExperienceState = ApprovalList<'listJobExp', WorkExperience>;

declare module '../../../core/state/appState' {
  interface AppState {
    jobExp: ExperienceState;
  }
}

/** An empty record in place of the list says that nothing has loaded yet. */
const NOT_LOADED = {} as WorkExperience[];
/**
 * Until a list has loaded, `listJobExp` is a plain object behind an array type: it has no `length`
 * or `map`, so readers must allow for that.
 */
const initial: ExperienceState = { ...EMPTY_APPROVAL_LIST, listJobExp: NOT_LOADED };

export const experience = createRegister({
  initial,
  slice: (state) => state.jobExp,
  field: 'listJobExp',
  list: {
    actions: approvalListActions<WorkExperiences>()('GET_JOB_EXP_LIST'),
    call: SETTINGS.getJobExpList,
    rows: (data) => data.work_experiences,
  },
  create: {
    actions: writeActions('POST_JOB_EXP'),
    // A new job goes out as a `Form`, unlike a machine, which goes out as a plain body.
    call: (form: Form) => SETTINGS.postJobExp(form),
  },
  update: { actions: writeActions('PATCH_JOB_EXP'), call: SETTINGS.patchJobExp },
  remove: { actions: writeActions('DELETE_JOB_EXP'), call: SETTINGS.deleteJobExp },
});
