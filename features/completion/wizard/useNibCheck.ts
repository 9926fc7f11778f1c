import { useState } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch, useAppSelector, type AppState } from '../../../core/state/appState';
import { useLatest } from '../../../core/state/useLatest';
import { checkNib, dropNibCheck, NETWORK_FAILURE } from '../actions';
import { fromRegister } from '../form/sources';
import type { Wizard } from './useCompletionForm';

/** The failure that an earlier run of the app has left unanswered. */
const leftFailure = ({ complete }: AppState) =>
  complete.isError && !complete.nib ? complete.message : '';

/** Looks the licence number up in the business register and takes over what that knows. */
export function useNibCheck({ form, change }: Wizard) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const latest = useLatest(form);
  const [failure, setFailure] = useState(() => leftFailure(store.getState()));

  async function handleCheckNib() {
    const former = new Map(fromRegister(store.getState().complete.data));
    const outcome = await dispatch(checkNib({ nib: form.nib.value }));
    if (outcome.ok) {
      change('accepted', true);
      const shown = latest();
      for (const [name, value] of fromRegister(store.getState().complete.data)) {
        // What the last check has filled in gives way to this one's, what the seller has given doesn't.
        const given = shown[name].value;
        if (!given || given === former.get(name)) change(name, value);
      }
    } else if (outcome.end !== 'outdated') {
      // A server that breaks down says nothing of the number, whatever its words.
      setFailure(outcome.end === 'unanswered' ? NETWORK_FAILURE : outcome.message);
    }
  }

  return {
    isChecking: useAppSelector((state) => state.complete.isLoading),
    handleCheckNib: () => void handleCheckNib(),
    /** The seller says that there is no licence: he fills in himself what the register knows. */
    dropCheck: () => dispatch(dropNibCheck()),
    failure,
    /** The seller fills in himself what the register doesn't say. */
    closeFailure: () => {
      if (failure) change('accepted', true);
      setFailure('');
      // The next run of the app doesn't say it again.
      dispatch(dropNibCheck());
    },
  };
}
