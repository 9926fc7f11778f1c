import { showToastAlert } from '../../../components/notices/ToastAlert';
import type { Outcome } from '../../../core/state/outcome';

/** Tells how a change has ended, unless the seller had left and was told already. */
export function tell(outcome: Outcome, done: string) {
  if (outcome.isOutdated || outcome.isAway) return;
  showToastAlert({ success: outcome.ok, message: outcome.ok ? done : outcome.message });
}
