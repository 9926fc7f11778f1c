import { useEffect, useEffectEvent } from 'react';
import { selectUser } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import type { UserData } from '../../../services/types/user';
import { selectLastNotification, selectTerms } from '../selectors';

/** Whether the seller has agreed to the terms; a status that can't be loaded holds nobody up. */
export function useHasAgreed(): boolean {
  const { isLoading, isSuccess, isError, data } = useAppSelector(selectTerms);
  return !isLoading && (isError || (isSuccess && data.is_tnc_agree === true));
}

type Records = {
  user: UserData;
  notification: unknown;
  /** The seller has just signed in. */
  isNewSession: boolean;
};

/** Calls `decide` each time one of the records arrives that the prompts depend on. */
export function useSettledTerms(decide: (records: Records) => void) {
  const user = useAppSelector(selectUser);
  const notification = useAppSelector(selectLastNotification);
  const isNewSession = useAppSelector((state) => state.login.isModalSLANewUser);
  const hasAgreed = useHasAgreed();
  const run = useEffectEvent(decide);
  useEffect(() => {
    if (hasAgreed) run({ user, notification, isNewSession });
  }, [hasAgreed, user, notification, isNewSession]);
}
