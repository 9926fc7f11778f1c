import type { OrderChange } from '../../../components/orders/changeOrder';
import { hasMovedOn, isAt } from '../../../components/orders/doneChecks';
import type { ConfirmKind } from '../flows.types';
import type { DecisionState } from './flow';

export const OTHER_REASON = 'Alasan Lainnya';

type Answered = Pick<DecisionState, 'reason' | 'note'>;

export const isChange = (kind: ConfirmKind) => kind.endsWith('-change');

/** To a new order. */
export function orderAnswer(kind: ConfirmKind, { reason, note }: Answered) {
  if (kind === 'approve') return { process: true };
  const reject_reason = reason?.value === OTHER_REASON ? note : (reason?.value ?? '');
  return { process: false, reject_reason };
}

/** To the buyer's wish for a change. */
export const changeAnswer = (kind: ConfirmKind, { note }: Answered) =>
  kind === 'approve-change' ? { approve: true } : { approve: false, reject_reason: note };

/** What messages call each, and how the order shows it. */
export const ANSWERS: Record<ConfirmKind, Pick<OrderChange, 'part' | 'done' | 'isDone'>> = {
  approve: { done: 'diterima', isDone: hasMovedOn },
  reject: { done: 'ditolak', isDone: isAt(10) },
  'approve-change': { part: 'Perubahan', done: 'diterima', isDone: isAt(31) },
  'reject-change': { part: 'Perubahan', done: 'ditolak', isDone: isAt(32) },
};
