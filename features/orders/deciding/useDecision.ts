import { useState } from 'react';
import type { TrxTermPayment } from '../../../components/orders/ModalTrxTerm';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useUserFlagging } from '../../../core/session/profile';
import { viewStore } from '../../../core/state/viewStore';
import { rejectReason } from '../../../foundation/constants/orders';
import { isServiceType } from '../../../foundation/orderShipping';
import type { TransactionOrder } from '../../../services/types/order';
import { factsOf } from '../facts';
import type { ConfirmKind, OrderHost, ScreenOfOrders } from '../flows.types';
import { termsOf } from './terms';

const INITIAL = {
  sheet: undefined as 'terms' | 'confirm' | undefined,
  kind: 'approve' as ConfirmKind,
  order: {} as TransactionOrder,
  terms: 'KKI' as TrxTermPayment,
  /** From the press until the answer is there: no second one counts. */
  isSending: false,
  /** The walkthrough points at the confirmation. */
  isHinted: false,
  /** Both stay as long as it is the same order, for another try. */
  reason: rejectReason[0],
  note: '',
};

const createDecision = () => viewStore(INITIAL);

export type DecisionFlow = ReturnType<typeof createDecision>;
export type DecisionState = typeof INITIAL;

/** The list goes by the order's kind, the detail by its products. */
export const isService = (order: TransactionOrder, host: ScreenOfOrders) =>
  host.name === 'list' ? isServiceType(order) : factsOf(order).isServiceOrder;

/** Accepts and rejects new orders, and answers what buyers want changed. */
export function useDecision(host: OrderHost) {
  const { checkFlag } = useUserFlagging();
  const [flow] = useState(createDecision);
  useOnLeave(() => flow.set({ sheet: undefined, isHinted: false }));

  const open = (order: TransactionOrder, asked: Partial<DecisionState>) => {
    const isOther = order.invoice_number !== flow.get().order.invoice_number;
    flow.set({ ...(isOther && INITIAL), order, isSending: false, isHinted: false, ...asked });
  };
  const openModal = (kind: ConfirmKind, order: TransactionOrder) =>
    open(order, { sheet: 'confirm', kind });

  return {
    openModal,
    /** "Terima Pesanan", after the terms of a card's fee where they apply. */
    validateAcceptOrder(order: TransactionOrder) {
      const terms = termsOf(order.payment_info?.payment_method, order);
      if (terms && !checkFlag(terms.flag)) {
        return open(order, { sheet: 'terms', terms: terms.kind });
      }
      openModal('approve', order);
      if (host.name === 'detail') analyticsLog('detail_transaksi_terima_pesanan');
    },
    /** The walkthrough's second step: "Terima Pesanan?", which sends nothing. */
    showConfirmHint(order: TransactionOrder) {
      open(order, { sheet: 'confirm', kind: 'approve', isHinted: true });
    },
    sheets: { flow, host },
  };
}
