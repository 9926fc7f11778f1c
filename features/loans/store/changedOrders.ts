import { ask } from '../../../core/state/send';
import { FINANCES } from '../../../services/finances';
import { inEnvelope } from '../../../services/http/bareReply';
import type { Id } from '../../../services/types/shared';

/** How many of these orders' applications have moved on; nothing when the answer says neither. */
export async function countChangedOrders(invoices: Id[]): Promise<number | undefined> {
  const outcome = await ask(() => inEnvelope(FINANCES.getPoStatusChanged(invoices)));
  const entries = outcome.ok ? outcome.reply.data : undefined;
  if (!Array.isArray(entries)) return undefined;
  return entries.filter((entry) => entry.status === 'changed').length;
}
