/*
 * Describes for each kind of decision what it takes to carry it out: words for the messages, the
 * statuses that the order is answered from, a check for the answer having taken effect, and the
 * request. The requests are functions that return thunks, so nothing is sent until a caller
 * dispatches one.
 */
import type { DoneCheck, OrderChange } from '../../../components/orders/changeOrder';
import { isAt } from '../../../components/orders/doneChecks';
import type { Thunk } from '../../../core/state/appState';
import type { Outcome } from '../../../core/state/send';
import { NEW_ORDER, STEP } from '../../../foundation/orderStatus';
import type { Id } from '../../../services/types/shared';
import { postTransactionUpdateStatus, putChangeApproval } from '../actions';
import type { ConfirmKind } from '../flows.types';
import type { DecisionState } from './useDecision';

/**
 * Compared with the value of the picked reason, both here and where the form decides on its text
 * field, so it has to match that entry of the list exactly.
 */
export const OTHER_REASON = 'Alasan Lainnya';

/** What messages call an answer, how the order shows it, and its request. */
type Answer = Pick<OrderChange, 'part' | 'done'> & {
  from: readonly number[];
  isDone?: DoneCheck;
  /** The last words of its events. */
  event?: string;
  request: (
    invoice: Id,
    written: Pick<DecisionState, 'reason' | 'note'>,
  ) => Thunk<Promise<Outcome>>;
};

/** To a new order, and to the buyer's wish for a change. */
export const ANSWERS: Record<ConfirmKind, Answer> = {
  approve: {
    done: 'diterima',
    from: NEW_ORDER,
    event: 'terima_pesanan',
    request: (invoice) => postTransactionUpdateStatus({ process: true }, invoice),
  },
  reject: {
    done: 'ditolak',
    from: NEW_ORDER,
    isDone: isAt(STEP.REJECTED),
    event: 'tolak_pesanan',
    request(invoice, { reason, note }) {
      // 'Stok Habis' is sent as it is, even if a note was written; 'Alasan Lainnya' with the note
      // 'Gudang tutup' sends 'Gudang tutup'. With no reason picked the text is empty.
      const reject_reason = reason?.value === OTHER_REASON ? note : (reason?.value ?? '');
      return postTransactionUpdateStatus({ process: false, reject_reason }, invoice);
    },
  },
  'approve-change': {
    part: 'Perubahan',
    done: 'diterima',
    from: [STEP.CHANGE_ASKED],
    isDone: isAt(STEP.CHANGE_ACCEPTED),
    request: (invoice) => putChangeApproval({ approve: true }, invoice),
  },
  'reject-change': {
    part: 'Perubahan',
    done: 'ditolak',
    from: [STEP.CHANGE_ASKED],
    isDone: isAt(STEP.CHANGE_REFUSED),
    // This refusal offers no list of reasons, so the note alone is sent.
    request: (invoice, { note }) =>
      putChangeApproval({ approve: false, reject_reason: note }, invoice),
  },
};
