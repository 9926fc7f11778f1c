import { useState } from 'react';
import { useStore } from 'react-redux';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, type AppState } from '../../../core/state/appState';
import { useTrigger } from '../../../core/state/useTrigger';
import { createNsfpHandlers } from './nsfpHandlers';

/** What can be done with the numbers of one list, whose sheets `NsfpSheets` shows. */
export function useNsfpHandlers() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<AppState>();
  const [handlers] = useState(() => createNsfpHandlers(dispatch, getState));
  useOnLeave(handlers.leave);
  return handlers;
}

const whenDone =
  (name: 'addNsfp' | 'deleteNsfp' | 'cancelNsfp') =>
  ({ tax }: AppState) =>
    tax[name].isSuccess ? name : '';

const isAdded = whenDone('addNsfp');
const isDeleted = whenDone('deleteNsfp');
const isCanceled = whenDone('cancelNsfp');

/** Runs when numbers came, went, or changed their state, from whichever list. */
export function useOnNumbersChanged(run: () => void) {
  useTrigger(isAdded, run);
  useTrigger(isDeleted, run);
  useTrigger(isCanceled, run);
}
