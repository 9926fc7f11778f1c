import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector, type AppState } from '../../../core/state/appState';
import { createNsfpHandlers } from './nsfpHandlers';

/** What can be done with the numbers of one list, whose sheets `NsfpSheets` shows. */
export function useNsfpHandlers() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<AppState>();
  const [handlers] = useState(() => createNsfpHandlers(dispatch, getState));
  useOnLeave(handlers.leave);
  return handlers;
}

/** Runs when numbers came, went, or changed their state, from whichever list. */
export function useOnNumbersChanged(run: () => void) {
  useOnDone('addNsfp', run);
  useOnDone('deleteNsfp', run);
  useOnDone('cancelNsfp', run);
}

function useOnDone(name: 'addNsfp' | 'deleteNsfp' | 'cancelNsfp', run: () => void) {
  const isDone = useAppSelector(({ tax }) => tax[name].isSuccess);
  const wasDone = useRef(isDone);
  const event = useEffectEvent(run);
  useEffect(() => {
    if (isDone && !wasDone.current) event();
    wasDone.current = isDone;
  }, [isDone]);
}
