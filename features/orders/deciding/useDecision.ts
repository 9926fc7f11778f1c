import { useState } from 'react';
import type { TrxTermPayment } from '../../../components/orders/ModalTrxTerm';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useUserFlagging } from '../../../core/session/profile';
import type { TransactionOrder } from '../../../services/types/order';
import type { Decision, OrderHost } from '../flows.types';
import type { DecisionSheetsProps } from './DecisionSheets';
import { createDecision } from './flow';
import { termsOf } from './terms';

/** Accepts and rejects new orders, and answers what buyers want changed. */
export function useDecision(host: OrderHost): Decision<DecisionSheetsProps> {
  const { checkFlag } = useUserFlagging();
  const [flow] = useState(createDecision);

  useOnLeave(() => flow.set({ sheet: undefined, isHinted: false }));

  const openModal: Decision['openModal'] = (kind, order) =>
    flow.set({ sheet: 'confirm', kind, order, isSending: false, isHinted: false });

  const openTerms = (terms: TrxTermPayment, order: TransactionOrder) =>
    flow.set({ sheet: 'terms', terms, order, isSending: false });

  return {
    openModal,
    validateAcceptOrder(order) {
      const terms = termsOf(order.payment_info?.payment_method, order);
      if (terms && !checkFlag(terms.flag)) return openTerms(terms.kind, order);
      openModal('approve', order);
      if (host.name === 'detail') analyticsLog('detail_transaksi_terima_pesanan');
    },
    showConfirmHint(order) {
      openModal('approve', order);
      flow.set({ isHinted: true });
    },
    sheets: { flow, host },
  };
}
