import { showToastAlert } from '../../../components/notices/ToastAlert';
import type { Outcome } from '../../../core/state/outcome';

/** Shows how a change has ended, unless the seller had left and read it already. */
export function showOutcome(outcome: Outcome, done: string) {
  if (outcome.end === 'outdated' || outcome.isAway) return;
  showToastAlert({ success: outcome.ok, message: outcome.ok ? done : outcome.message });
}
