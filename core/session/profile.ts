/*
 * Gives screens the actions and hooks for the signed-in user's record. The two loaders are thunks
 * that dispatch a start and then a success or a failure, which the core reducer stores. The rest
 * are short names for actions, and hooks for the marks of what the seller has seen.
 */
import { getErrorMessage } from '../../foundation/errors';
import type { ApiResponse } from '../../services/http/reply';
import { PROFILE } from '../../services/profile';
import type { UserData } from '../../services/types/user';
import { fetchRemoteValue } from '../flags/remoteFlags';
import { useAppSelector, type Thunk } from '../state/appState';
import { useNamedChange } from '../state/namedRequests';
import { lacksSuccess } from '../state/refusals';
import { send } from '../state/send';
import { sessionCheck } from '../state/sessionCheck';
import { dispatcher, SET_INFO_USER_DATA, type InfoUserState } from './actions';
import { selectSeller } from './selectors';

const GET_PROFILE = {
  start: dispatcher.profile,
  success: dispatcher.profileSuccess,
  failure: dispatcher.profileFailure,
};

/** Loads the signed-in user. One request at a time. */
export function getProfile(): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    // `auth` is set by a sign-in or by `loginStat` and is null after a sign-out; without it no
    // request is sent.
    if (getState().core.auth) {
      await dispatch(
        send(GET_PROFILE, () => PROFILE.getProfile(), {
          once: true,
          refused: lacksSuccess,
          // An answer without a profile must not take away the one that is there.
          success: ({ data }: ApiResponse<UserData>) => data ?? undefined,
          failure: (message: string) => ({ message, errors: {} }),
        }),
      );
    } else {
      // Start and failure are still dispatched, so that a screen waiting for the load sees it end.
      // The empty payload gives the message ''.
      dispatch(dispatcher.profile());
      dispatch(dispatcher.profileFailure({}));
    }
  };
}

/** Loads the list of sellers who may offer services. */
export function fetchWhitelistServices(key: string): Thunk<Promise<void>> {
  return async (dispatch) => {
    // Taken before the first wait, so that an answer for a session that has ended meanwhile
    // changes nothing.
    const isCurrent = sessionCheck();
    dispatch(dispatcher.getWhitelist());
    try {
      // The fallback '[]' parses to an empty list, which means that everybody may offer services.
      const { text } = await fetchRemoteValue(key, '[]', { timeoutMs: 3000, maxAgeSec: 0 });
      const list: unknown = JSON.parse(text);
      // Valid JSON of another shape, such as `{}`, lands in the `catch` below just like text that
      // can't be parsed.
      if (!Array.isArray(list)) throw new Error('The whitelist is no list');
      // Entries become strings: `[12, "ab"]` is stored as `["12", "ab"]`.
      if (isCurrent()) dispatch(dispatcher.getWhitelistSuccess(list.map(String)));
    } catch (error) {
      if (isCurrent()) dispatch(dispatcher.getWhitelistFailure(getErrorMessage(error)));
    }
  };
}

export const changeCount = dispatcher.changeCount;
/**
 * Replaces the whole draft rather than merging into it, so pass the fields that are to be kept as
 * well.
 */
export const saveDraft = dispatcher.saveToDraft;
/**
 * Sets `auth` along with the login status, and so decides whether `getProfile` sends its request.
 */
export const loginStat = dispatcher.setLoginStatus;
export const setCompleted = dispatcher.setCompleteData;
export const setLogoutSuccess = dispatcher.logoutSuccess;
export const changeStatusModal = dispatcher.changeStatusModal;
export const approvalSeen = dispatcher.approvalSeen;
export const setIsNewUser = dispatcher.setIsNewUser;
/**
 * A value left out is stored as false.
 */
export const setWalkthroughCore = (key?: string, value?: number | boolean) =>
  dispatcher.setWalkthroughCore({ key, value });
export const setInfoUserData = (key: keyof InfoUserState, value: boolean) =>
  SET_INFO_USER_DATA({ key, value });

/** Marks a walkthrough or notice as seen at the server; it reaches `userData` with the next profile. */
export const usePutProfileFlagging = () =>
  useNamedChange('putProfileFlagging', PROFILE.putProfileFlagging, ({ flagging }) => flagging);

/**
 * Until a profile with marks has been loaded, `checkFlag` answers false for any name.
 */
export function useUserFlagging() {
  const flagging = useAppSelector((state) => selectSeller(state)?.flagging);
  return { checkFlag: (name: string) => Boolean(flagging?.includes(name)) };
}
