/*
 * Describes the one object through which the rules for an order card's buttons reach the screen.
 * The functions under action start something for an order or invoice, those under func set what a
 * modal is about and open it, and data holds facts that the rules read. The rules can so be
 * written without knowing the flows behind them.
 */
import type { TransactionOrder } from '../../../services/types/order';
import type { PayoutOutcome } from '../../../services/types/orderParts';
import type { Id } from '../../../services/types/shared';

/**
 * Accepts true alone, so a button can open a modal through it but not close one.
 */
type Open = (isOpen: true) => void;

/** What the buttons of an order card can start, and what their rules have to know. */
export type OrderActionCallbacks = {
  action: {
    handleShipment: (order: TransactionOrder, type?: unknown) => void;
    /** "direct" sends the bill alone, "send-file" asks for its document. */
    handleUploadPpn: (mode: 'direct' | 'send-file', invoice: Id, order: TransactionOrder) => void;
    handleReUploadTax: (order: TransactionOrder, isEFaktur?: boolean) => void;
    getTaxInvoice: (invoice: Id) => void;
    handleTaxCancel: (order: TransactionOrder) => void;
    openModal: (
      kind: 'approve-change' | 'reject-change',
      invoice: string | undefined,
      salesOrder: string | undefined,
    ) => void;
    onSubmitChat: (order: TransactionOrder, type?: unknown) => void;
    handleOnPress: (order: TransactionOrder) => void;
  };
  func: {
    setShowModalJasa: Open;
    setInvoiceJasa: (invoice: string | undefined) => void;
    setSelectedItem: (order: TransactionOrder) => void;
    /**
     * An order may lack its invoice number, so undefined has to be accepted.
     */
    setSelectedInvoice: (invoice: string | undefined) => void;
    setModalDeliveryProof: Open;
    setModalDeliveryReceipt: Open;
    setModalTrackAwb: Open;
  };
  data: {
    /**
     * Both the order and its payout outcome can be absent, and the outcome can also be null, so a
     * rule has to allow for each case.
     */
    detailTransaction?: { disbursement_status?: PayoutOutcome | null };
    isNonPkp: boolean;
    type?: unknown;
    isShippingSubscription: boolean;
  };
};
