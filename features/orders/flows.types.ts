import type { Failure } from '../../core/state/outcome';
import type { TaxDocumentKind, TransactionOrder } from '../../services/types/order';

/** A screen that shows orders, and so hosts flows. */
export type ScreenOfOrders = {
  name: 'list' | 'detail';
  /**
   * Follows each action. The list loads its orders and the summary; the detail its order with
   * history and payment, and calls its opener. Until then nothing can be done with the order that
   * has changed.
   */
  reload: (changed?: TransactionOrder) => void;
};

export type OrderHost = ScreenOfOrders & {
  /** Says why an action was refused: on the list in a snackbar, on the detail in a dialog. */
  fail: (failure: Failure, order: TransactionOrder) => void;
};

/** What the seller can be asked to confirm. */
export type ConfirmKind = 'approve' | 'reject' | 'approve-change' | 'reject-change';

/** "ppn_prepaid" is the tax invoice of an order that the buyer has paid already. */
export type TaxKind = 'ppn' | 'ppn_prepaid';
export type TaxFileKind = TaxDocumentKind | 'ppn_prepaid';
export type DocumentKind = TaxDocumentKind | 'delivery_document';

export type DeliverySheet = 'proof' | 'receipt' | 'tracking';
