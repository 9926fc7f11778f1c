import { getErrorMessage } from '../../foundation/errors';
import { PROFILE } from '../../services/profile';
import { fetchRemoteValue } from '../flags/remoteFlags';
import { useAppSelector, type AppState, type Thunk } from '../state/appState';
import { useSendService } from '../state/useSendService';
import { dispatcher, SET_INFO_USER_DATA, type InfoUserState } from './actions';
import { selectSeller, selectToken } from './selectors';

/** Tells whether the session that begins a request still runs when its answer comes. */
function sessionCheck(getState: () => AppState) {
  const token = selectToken(getState());
  return () => selectToken(getState()) === token;
}

/** Loads the signed-in user. One request at a time. */
export function getProfile(): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (getState().core.isLoading) return;
    // An answer that comes after the sign-out belongs to nobody who is here now.
    const isCurrent = sessionCheck(getState);
    dispatch(dispatcher.profile());
    if (!getState().core.auth) {
      dispatch(dispatcher.profileFailure({}));
      return;
    }
    try {
      const { data: reply } = await PROFILE.getProfile();
      if (!isCurrent()) return;
      // An answer without a profile must not take away the one that is there.
      if (reply.meta?.success && reply.data) dispatch(dispatcher.profileSuccess(reply.data));
      else dispatch(dispatcher.profileFailure({ message: reply.meta?.message, errors: {} }));
    } catch (error) {
      if (isCurrent())
        dispatch(dispatcher.profileFailure({ message: getErrorMessage(error), errors: {} }));
    }
  };
}

/** Loads the list of sellers who may offer services. */
export function fetchWhitelistServices(key: string): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    const isCurrent = sessionCheck(getState);
    dispatch(dispatcher.getWhitelist());
    try {
      const { text } = await fetchRemoteValue(key, '[]', { timeoutMs: 3000, maxAgeSec: 0 });
      const list: unknown = JSON.parse(text);
      if (!Array.isArray(list)) throw new Error('The whitelist is no list');
      if (isCurrent()) dispatch(dispatcher.getWhitelistSuccess(list.map(String)));
    } catch (error) {
      if (isCurrent()) dispatch(dispatcher.getWhitelistFailure(getErrorMessage(error)));
    }
  };
}

export const changeCount = dispatcher.changeCount;
export const saveDraft = dispatcher.saveToDraft;
export const loginStat = dispatcher.setLoginStatus;
export const setCompleted = dispatcher.setCompleteData;
export const setLogoutSuccess = dispatcher.logoutSuccess;
export const changeStatusModal = dispatcher.changeStatusModal;
export const setIsNewUser = dispatcher.setIsNewUser;
export const setWalkthroughCore = (key?: string, value?: number | boolean) =>
  dispatcher.setWalkthroughCore({ key, value });
export const setInfoUserData = (key: keyof InfoUserState, value: boolean) =>
  SET_INFO_USER_DATA({ key, value });

/** Marks a walkthrough or notice as seen at the server; it reaches `userData` with the next profile. */
export function usePutProfileFlagging() {
  const { state, service, reset } = useSendService();
  return {
    putProfileFlagging: state,
    putProfileFlaggingService: (body: { flagging: string }) =>
      service(() => PROFILE.putProfileFlagging(body)),
    putProfileFlaggingReset: reset,
  };
}

export function useUserFlagging() {
  const flagging = useAppSelector((state) => selectSeller(state)?.flagging);
  return { checkFlag: (name: string) => Boolean(flagging?.includes(name)) };
}
