import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { sendPage } from '../../core/state/pagedList';
import { isRefusedUnlessPending, neverRefused } from '../../core/state/refusals';
import { REPLY_OR_FAILURE, send, type Outcome, type SendActions } from '../../core/state/send';
import type { PaginateType } from '../../foundation/constants/paging';
import type { Answer } from '../../services/http/api';
import type { ApiResponse } from '../../services/http/reply';
import { MASTER } from '../../services/master';
import { PROFILE } from '../../services/profile';
import type { MasterQuery } from '../../services/types/master';
import type { NibSubmissionBody } from '../../services/types/nib';
import * as NIB from './actionTypes';
import { selectIsSendingNib, selectKbli, selectRegions } from './selectors';

const submissions = loadGuard();
const regions = loadGuard();
const classes = loadGuard();

/** Loads the seller's application for a business licence. */
export const getRegisterNib = () =>
  send(NIB.GET_REGISTER_NIB_STATUS, PROFILE.getRegisterNib, {
    ...REPLY_OR_FAILURE,
    refused: neverRefused,
    isLatest: submissions.begin(),
  });

export const getRegisterNibReset = NIB.GET_REGISTER_NIB_STATUS.reset;

/** Loads a page of the villages and wards of the country. */
export const getRegisterNibAddress = (query: MasterQuery, type?: PaginateType) =>
  sendPage(NIB.GET_REGISTER_NIB_ADDRESS_STATUS, {
    call: MASTER.getRegisterNibAddress,
    query,
    field: 'nibAddress',
    held: (state) => selectRegions(state).data,
    guard: regions,
    type,
  });

/** Loads a page of the business classification. */
export const getRegisterNibKbli = (query: MasterQuery, type?: PaginateType) =>
  sendPage(NIB.GET_REGISTER_NIB_KBLI_STATUS, {
    call: MASTER.getRegisterNibKbli,
    query,
    field: 'nibKbli',
    held: (state) => selectKbli(state).data,
    guard: classes,
    type,
  });

export const postRegisterNib = (body: NibSubmissionBody) =>
  sendApplication(NIB.POST_REGISTER_NIB_STATUS, () => PROFILE.postRegisterNib(body));

/** Sends a refused application again. */
export const updateRegisterNib = (body: NibSubmissionBody) =>
  sendApplication(NIB.UPDATE_REGISTER_NIB_STATUS, () => PROFILE.patchRegisterNib(body));

/** It counts as sent when the application has loaded again, or failed to: the detail is next. */
function sendApplication(
  actions: SendActions<ApiResponse>,
  call: () => Answer,
): Thunk<Promise<Outcome>> {
  return (dispatch) => {
    const callAndReload = async () => {
      const answer = await call();
      if (!isRefusedUnlessPending(answer.data?.meta ?? {})) await dispatch(getRegisterNib());
      return answer;
    };
    const options = { ...REPLY_OR_FAILURE, refused: isRefusedUnlessPending, once: true } as const;
    return dispatch(send(actions, callAndReload, options));
  };
}

export const postRegisterNibReset = NIB.POST_REGISTER_NIB_STATUS.reset;
export const updateRegisterNibReset = NIB.UPDATE_REGISTER_NIB_STATUS.reset;

/** Forgets how the last sending ended. One under way goes on, and keeps a second one from starting. */
export const resetSending = (): Thunk => (dispatch, getState) => {
  if (selectIsSendingNib(getState())) return;
  dispatch(postRegisterNibReset());
  dispatch(updateRegisterNibReset());
};
