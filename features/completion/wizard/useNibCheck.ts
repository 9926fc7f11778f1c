import { useState } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch, useAppSelector, type AppState } from '../../../core/state/appState';
import { checkNib, NETWORK_FAILURE } from '../actions';
import { fromRegister } from '../form/sources';
import type { Change } from './useCompletionForm';

/** The failure that an earlier run of the app has left unanswered. */
const leftFailure = ({ complete }: AppState) =>
  complete.isError && !complete.nib ? complete.message : '';

/** Looks the licence number up in the business register and takes over what that knows. */
export function useNibCheck(nib: string, edit: (change: Change) => void) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const [failure, setFailure] = useState(() => leftFailure(store.getState()));

  async function handleCheckNib() {
    const outcome = await dispatch(checkNib({ nib }));
    if (outcome.ok) {
      const { data } = store.getState().complete;
      edit((form) => fromRegister({ ...form, accepted: true }, data));
    } else if (!outcome.isOutdated) {
      // A server that breaks down says nothing of the number, whatever its words.
      setFailure(Number(outcome.code) >= 500 ? NETWORK_FAILURE : outcome.message);
    }
  }

  return {
    isChecking: useAppSelector((state) => state.complete.isLoading),
    handleCheckNib: () => void handleCheckNib(),
    failure,
    closeFailure: () => {
      setFailure('');
      edit((form) => ({ ...form, accepted: false }));
    },
  };
}
