import { useState } from 'react';
import { viewStore } from '../../../core/state/viewStore';
import type { PickedDocument } from '../../../platform/files/files';
import type { TransactionOrder } from '../../../services/types/order';
import type { OrderHost } from '../flows.types';

export const INITIAL = {
  isOpen: false,
  order: {} as TransactionOrder,
  note: '',
  documents: [] as readonly PickedDocument[],
  isSending: false,
};

const createFinishing = () => viewStore(INITIAL);
export type FinishingFlow = ReturnType<typeof createFinishing>;

/** Finishes service orders with a note and files. */
export function useFinishing(host: OrderHost) {
  const [flow] = useState(createFinishing);
  return {
    /** "Selesaikan Pekerjaan" of a service order. */
    start(order: TransactionOrder) {
      const isSame = flow.get().order.invoice_number === order.invoice_number;
      // What was written for another order never reaches this one.
      flow.set({ ...(!isSame && INITIAL), order, isOpen: true });
    },
    sheets: { flow, host },
  };
}
