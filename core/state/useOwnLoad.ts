import { useState } from 'react';
import { useAppDispatch, type Thunk } from './appState';
import type { Outcome } from './outcome';

/** How a view's own load goes, where several requests share one set of flags in the store. */
export type OwnLoad = { isLoading: boolean; failure?: string; load: () => void };

/** Loads what the store keeps, and tells this view how it ended. */
export function useOwnLoad<Args extends unknown[]>(
  request: (...args: Args) => Thunk<Promise<Outcome>>,
) {
  const dispatch = useAppDispatch();
  const [ended, setEnded] = useState<Outcome>();

  async function load(...args: Args) {
    setEnded(undefined);
    const outcome = await dispatch(request(...args));
    if (outcome.end !== 'outdated') setEnded(outcome);
  }
  return {
    isLoading: !ended,
    failure: ended?.ok === false ? ended.message : undefined,
    load: (...args: Args) => void load(...args),
  };
}
