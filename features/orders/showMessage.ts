import type { Outcome } from '../../core/state/outcome';
import { showClosable } from '../../foundation/notices';
import { wait } from '../../foundation/wait';
import type { TransactionOrder } from '../../services/types/order';
import type { OrderHost } from './flows.types';

/**
 * Says how an order action ended, until the seller has read it. The marketplace's plain "Success"
 * gets the words of the screen.
 */
export function showMessage(message: string, success = message) {
  const isPlain = message === 'Success' || message === 'success';
  showClosable(isPlain ? success : message);
}

const AFTER_RELOAD = 100;

/**
 * Follows a change of an order: the screen loads again if it may show it, and the seller reads
 * how it ended, unless he has left and read it elsewhere.
 */
export async function conclude(
  host: OrderHost,
  order: TransactionOrder,
  outcome: Outcome,
  done: string,
) {
  if (outcome.ok) host.reload(order);
  if (outcome.end === 'outdated' || outcome.isAway) return;
  if (!outcome.ok) return host.fail(outcome, order);
  await wait(AFTER_RELOAD);
  showMessage(done);
}
