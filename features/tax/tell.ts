import type { Outcome } from '../../core/state/send';
import type { Callback } from './types';

type Told<Data> = { message?: string; data?: Data };

/** Tells the screen how its request has ended; `read` picks what a success brings. */
export function tell<Reply, Data>(
  callback: Callback<Data> | undefined,
  outcome: Outcome<Reply>,
  read: (data: Reply | undefined) => Told<Data>,
) {
  if (outcome.ok) callback?.({ success: true, ...read(outcome.reply.data) });
  else if (!outcome.isOutdated) callback?.({ success: false, message: outcome.message });
}
