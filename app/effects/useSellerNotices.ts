/*
 * Copies the seller's suspension into the store whenever it changes, and settles the mark of the
 * SLA notice each time the app goes to the background.
 */
import { useEffect, useEffectEvent } from 'react';
import { setInfoUserData } from '../../core/session/profile';
import { selectIsSuspended } from '../../core/session/selectors';
import { setModalSLAStatusNewUser } from '../../core/session/signIn';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { appState } from '../../platform/app/appState';

/** Keeps the marks that several screens' notices depend on. */
export function useSellerNotices() {
  const dispatch = useAppDispatch();
  const isSuspended = useAppSelector(selectIsSuspended);
  const isDue = useAppSelector(({ login }) => login.isModalSLA && !login.isModalSLANewUser);

  useEffect(() => {
    dispatch(setInfoUserData('hasSuspendUser', isSuspended));
  }, [dispatch, isSuspended]);

  // An effect event reads the `isDue` of the latest render, so the listener below can be added
  // once and still not dispatch an old value.
  const leave = useEffectEvent(() => dispatch(setModalSLAStatusNewUser(isDue)));
  useEffect(
    () =>
      appState.onChange((activity) => {
        if (activity === 'background') leave();
      }),
    [],
  );
}
