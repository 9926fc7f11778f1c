import { useState } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch, useAppSelector, type AppState } from '../../../core/state/appState';
import { VALID } from '../../../foundation/form/validationResult';
import { checkNib, dropNibCheck, NETWORK_FAILURE } from '../actions';
import { fromRegister } from '../form/sources';
import type { Wizard } from './useCompletionForm';

/** The failure that an earlier run of the app has left unanswered. */
const leftFailure = ({ complete }: AppState) =>
  complete.isError && !complete.nib ? complete.message : '';

/** Looks the licence number up in the business register and takes over what that knows. */
export function useNibCheck({ form, change, amend }: Wizard) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const [failure, setFailure] = useState(() => leftFailure(store.getState()));

  async function handleCheckNib() {
    const outcome = await dispatch(checkNib({ nib: form.nib.value }));
    if (outcome.ok) {
      change('accepted', true);
      for (const [name, value] of fromRegister(store.getState().complete.data)) {
        change(name, value);
        // A company without an address there is asked for it on the next page.
        if (name === 'address') amend(name, VALID);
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
    closeFailure: () => {
      setFailure('');
      change('accepted', false);
    },
  };
}
