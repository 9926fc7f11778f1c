import type { TrxTermPayment } from '../../../components/orders/ModalTrxTerm';
import { viewStore } from '../../../core/state/viewStore';
import { rejectReason } from '../../../foundation/constants/orders';
import type { TransactionOrder } from '../../../services/types/order';
import type { ConfirmKind } from '../flows.types';

const INITIAL = {
  sheet: undefined as 'terms' | 'confirm' | undefined,
  kind: 'approve' as ConfirmKind,
  order: {} as TransactionOrder,
  terms: 'KKI' as TrxTermPayment,
  /** From the press until the answer is there: no second one counts. */
  isSending: false,
  /** The walkthrough points at the confirmation. */
  isHinted: false,
  /** Both stay for the next order. */
  reason: rejectReason[0],
  note: '',
};

/** The order that the seller is deciding on, and how. */
export const createDecision = () => viewStore(INITIAL);

export type DecisionFlow = ReturnType<typeof createDecision>;
export type DecisionState = typeof INITIAL;
