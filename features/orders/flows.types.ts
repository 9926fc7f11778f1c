import type { PayoutAccount } from '../../components/payout/types';
import type { Failure } from '../../core/state/outcome';
import type { TaxDocumentKind, TransactionOrder } from '../../services/types/order';
import type { Id } from '../../services/types/shared';

/** A screen that shows orders, and so hosts flows. */
export type ScreenOfOrders = {
  name: 'list' | 'detail';
  /**
   * Follows each action. The list loads its orders and the summary; the detail its order with
   * history and payment, and calls its opener.
   */
  reload: () => void;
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
export type DocumentKind = TaxFileKind | 'delivery_document';

/** Documents that may have a signed copy. */
export type SignedKind = 'purchase_order' | 'invoice' | 'bast';

export type DeliverySheet = 'proof' | 'receipt' | 'tracking';

/*
 * Each flow is a hook `useX(host)` in a folder of its own. What it returns holds the actions that a
 * screen starts, each with its order, and `sheets`: the properties of its view `XSheets`, which the
 * screen renders once beside its page. A flow keeps its order until another one opens it, sends
 * each action once, shows how it ended and then calls `host.reload`.
 */

export type Decision<Sheets = object> = {
  /** "Terima Pesanan", after the terms of a card's fee where they apply. */
  validateAcceptOrder: (order: TransactionOrder) => void;
  openModal: (kind: ConfirmKind, order: TransactionOrder) => void;
  /** The walkthrough's second step: "Terima Pesanan?", which sends nothing. */
  showConfirmHint: (order: TransactionOrder) => void;
  sheets: Sheets;
};

export type Finishing<Sheets = object> = {
  /** "Selesaikan Pekerjaan" of a service order. */
  start: (order: TransactionOrder) => void;
  sheets: Sheets;
};

export type Billing<Sheets = object> = {
  /** Asks for a file and sends it: of this kind, or without one the bill or the delivery note. */
  fileSelect: (order: TransactionOrder, kind?: DocumentKind) => void;
  /** Asks for the tax invoice and its date. */
  uploadTax: (order: TransactionOrder, kind: TaxKind) => void;
  deleteDocumentTax: (order: TransactionOrder, kind: TaxFileKind) => void;
  /** Loads the automatic tax invoice, to revise it. */
  getTaxInvoice: (invoice: Id) => void;
  cancelTaxInvoice: (order: TransactionOrder) => void;
  sheets: Sheets;
};

export type Delivery<Sheets = object> = {
  open: (sheet: DeliverySheet, order: TransactionOrder) => void;
  sheets: Sheets;
};

/** What the seller can do about the bank account that income is paid to. */
export type AccountAction = 'add' | 'update' | 'change';

export type PayoutHelp<Sheets = object> = {
  /** Undefined until it has loaded. */
  account: PayoutAccount | undefined;
  /** Opens the sheet for it, after a pause in ms where another one leaves first. */
  openAccount: (action: AccountAction, pause?: number) => void;
  /** The income couldn't be paid out: adds or changes the account, or calls customer service. */
  handleOnPress: (order: TransactionOrder) => void;
  sheets: Sheets;
};
