import { useState } from 'react';
import { hasFailed, type Outcome } from '../../core/state/outcome';
import { DONE, FAILED, IDLE } from '../../core/state/requestState';
import { useChange } from '../../core/state/useChange';
import { changeOrder, type OrderChange } from './changeOrder';

const NOTHING = { ...IDLE, message: '' };

/**
 * `changeOrder` for one view, and its state for the view's dialogs: it loads until the true end. What
 * is held back or unsure is none of the ends that they show.
 */
export function useOrderChange() {
  const { isBusy, change } = useChange();
  const [end, setEnd] = useState(NOTHING);
  return {
    state: { ...end, isLoading: isBusy },
    async change<Data>(asked: OrderChange<Data>): Promise<Outcome<Data>> {
      setEnd(NOTHING);
      const outcome = await changeOrder(asked, change);
      if (outcome.end === 'outdated' || outcome.isAway) return outcome;
      if (outcome.ok) setEnd({ ...DONE, message: '' });
      else if (hasFailed(outcome)) setEnd({ ...FAILED, message: outcome.message });
      return outcome;
    },
  };
}
