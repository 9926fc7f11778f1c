import type { PayoutAccount } from '../../../components/payout/types';
import type { OrderStatus, TransactionOrder } from '../../../services/types/order';
import type { Id } from '../../../services/types/shared';
import type { OrderFacts } from '../facts';
import type {
  ConfirmKind,
  DeliverySheet,
  DocumentKind,
  SignedKind,
  TaxFileKind,
  TaxKind,
} from '../flows.types';

/** All that a section or footer of the order detail can start. It concerns the order on screen. */
export type OrderOperations = {
  /** Loads all of it; again after an action; again with the seller's profile. */
  onFetchAPI: () => void;
  callbackFunction: () => void;
  onFetchData: () => void;

  validateAcceptOrder: () => void;
  openModal: (kind: ConfirmKind) => void;
  showConfirmHint: () => void;
  /** Sends the order, or finishes a service order. */
  handleSendOrder: () => void;

  /** Asks for a file of this kind; without one for the delivery note, or the bill in status 35. */
  fileSelect: (kind?: DocumentKind) => void;
  uploadTax: (kind: TaxKind) => void;
  deleteDocumentTax: (kind: TaxFileKind) => void;
  getTaxInvoice: (invoice: Id) => void;
  cancelTaxInvoice: () => void;
  /** Opens the signed copy when there is one; with `template` always the marketplace's page. */
  getDocument: (kind: SignedKind, template?: boolean) => void;
  goToTemplateDeliveryDoc: () => void;
  goToPreviewDeliveryDoc: () => void;

  openDelivery: (sheet: DeliverySheet) => void;
  /** Helps with an income that couldn't be paid out. */
  handleOnPress: () => void;
  openBuyerChat: () => void;
};

export type DetailFacts = OrderFacts & {
  /** The status of its payout, when the detail was opened from there. */
  statusFundDisburs?: OrderStatus;
  /** The seller's bank account; undefined until it has loaded. */
  payoutAccount?: PayoutAccount;
  /** Addresses without a scheme. */
  signedCopies: Partial<Record<SignedKind, string>>;
};

/** What every section and footer of the order detail gets. */
export type OrderViewProps = {
  order: TransactionOrder;
  facts: DetailFacts;
  operations: OrderOperations;
};
