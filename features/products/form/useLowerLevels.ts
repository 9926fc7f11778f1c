import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch } from '../../../core/state/appState';
import type { Outcome } from '../../../core/state/send';
import { categoryChildReset, categoryGrandReset, getChild, getGrand } from '../actions';
import { idsOf, type CategoryPath } from './categories';

/**
 * Loads what lies below the first two levels, as a third one must be chosen where there is any. The
 * picker fills the same lists and empties them as it closes, so that this screen may load them only
 * while it shows.
 */
export function useLowerLevels(path: CategoryPath, report: (outcome: Outcome) => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { parent, child } = idsOf(path);
  const load = useEffectEvent(async (request: ReturnType<typeof getChild>) =>
    report(await dispatch(request)),
  );
  useEffect(() => {
    if (!isFocused) return;
    if (parent) void load(getChild({}, parent));
    else dispatch(categoryChildReset());
  }, [dispatch, isFocused, parent]);
  useEffect(() => {
    if (!isFocused) return;
    if (child) void load(getGrand({}, child));
    else dispatch(categoryGrandReset());
  }, [dispatch, isFocused, child]);
}
