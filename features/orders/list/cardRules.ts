import { isTaxed } from '../../../components/orders/billOf';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { analyticsLog } from '../../../core/reporting/analytics';
import { getEfakturStatus } from '../../../foundation/efaktur';
import { isOwnCourier, isServiceType } from '../../../foundation/orderShipping';
import { STEP, NEW_ORDER } from '../../../foundation/orderStatus';
import type { TransactionOrder } from '../../../services/types/order';
import type { OrderActionCallbacks } from './callbacks.types';

type Button = { label: string; isPrimary: boolean; onPress: () => void };
type MenuEntry = { name: string; onPress: () => void };

export type OrderButtonConfig = {
  buttonConfig: Button[];
  /** The menu after the buttons. */
  tripleDots: { visible: boolean; config: MenuEntry[] };
};

type Case = OrderActionCallbacks & {
  order: TransactionOrder;
  isEFaktur: boolean;
  isEFakturCanceled: boolean;
};

type OrderActionRule = (one: Case) => Button[];

/** The outcome of an order's automatic tax invoice, where lists carry it. */
export const efakturOf = ({ shipment }: TransactionOrder) =>
  getEfakturStatus(shipment?.efaktur, shipment?.order_shipment_status_log);

/** The buttons that the order's card offers; one without a label is left out. */
export function getButtonItem(
  order: TransactionOrder,
  callbacks: OrderActionCallbacks,
): OrderButtonConfig {
  const { isEFaktur, isEFakturCanceled = false } = efakturOf(order);
  const buttons = RULES[order.status_id ?? 0]?.({
    ...callbacks,
    order,
    isEFaktur,
    isEFakturCanceled,
  });
  const config = order.status_id === STEP.BILLED && isEFaktur ? billedMenu(order, callbacks) : [];
  return {
    buttonConfig: buttons?.filter(({ label }) => label !== '') ?? [],
    tripleDots: { visible: config.length > 0, config },
  };
}

/** For its automatic tax invoice. */
function billedMenu(order: TransactionOrder, { action }: OrderActionCallbacks): MenuEntry[] {
  const revise = () => action.getTaxInvoice(order.invoice_number);
  const cancel = () => action.handleTaxCancel(order);
  return [
    ...(FEATURE_FLAG.EFAKTUR_REVISION ? [{ name: 'Revisi Faktur Pajak', onPress: revise }] : []),
    ...(FEATURE_FLAG.EFAKTUR_CANCEL ? [{ name: 'Batalkan Faktur', onPress: cancel }] : []),
  ];
}

const main = (label: string, onPress: () => void) => ({ label, isPrimary: true, onPress });
const other = (label: string, onPress: () => void) => ({ label, isPrimary: false, onPress });

const chat: OrderActionRule = ({ order, action, data }) => [
  other('Chat Pembeli', () => action.onSubmitChat(order, data.type)),
];

const sendOrFinish: OrderActionRule = ({ order, action, func, data }) => {
  const label = getSendOrderButtonName(order);
  if (!isServiceType(order)) {
    return [main(label, () => action.handleShipment(order, data.type))];
  }
  const finish = () => {
    func.setShowModalJasa(true);
    func.setInvoiceJasa(order.invoice_number);
  };
  return [other(label, finish)];
};

const bill: OrderActionRule = ({ order, action, data, isEFaktur }) => [
  isTaxed(order, !data.isNonPkp)
    ? main('Unggah Faktur Pajak', () => action.handleReUploadTax(order, isEFaktur))
    : main('Kirim Tagihan', () => action.handleUploadPpn('direct', order.invoice_number, order)),
];

const paid: OrderActionRule = ({ order, action, func, data, isEFaktur, isEFakturCanceled }) => {
  // Their income waits for nothing: neither for a bill nor for a tax invoice.
  if (!isTaxed(order, !data.isNonPkp)) return [];
  const { detailTransaction: detail } = data;
  const isOwed = order.files?.ppn === '';
  const label = getDisbursementButtonName(detail, order, isEFaktur, isEFakturCanceled);
  const press = () => {
    if (detail?.disbursement_status) {
      action.handleOnPress(order);
      func.setSelectedItem(order);
    } else if (isOwed) {
      analyticsLog('unggah_faktur_pajak_list');
      action.handleReUploadTax(order, isEFaktur);
    } else {
      action.getTaxInvoice(order.invoice_number);
    }
  };
  const cancel = other('Batalkan Faktur', () => action.handleTaxCancel(order));
  return [
    { label, isPrimary: isOwed, onPress: press },
    ...(isEFaktur && FEATURE_FLAG.EFAKTUR_CANCEL ? [cancel] : []),
  ];
};

/** A bill without a tax invoice goes at once, any other with its document. */
const billAs =
  (bill: string, taxInvoice: string): OrderActionRule =>
  ({ order, action, data }) => {
    const [label, mode] = isTaxed(order, !data.isNonPkp)
      ? ([taxInvoice, 'send-file'] as const)
      : ([bill, 'direct'] as const);
    return [main(label, () => action.handleUploadPpn(mode, order.invoice_number, order))];
  };

const changeAsked: OrderActionRule = ({ order, action }) => {
  const ask = (kind: 'approve-change' | 'reject-change') => () =>
    action.openModal(kind, order.invoice_number, order.sales_order_number);
  return [
    other('Tolak Perubahan', ask('reject-change')),
    main('Terima Perubahan', ask('approve-change')),
  ];
};

const taxInvoiceAsked: OrderActionRule = ({ order, action, data, isEFaktur }) => {
  const { invoice_number } = order;
  const isThere = isEFaktur && Boolean(order.files?.ppn);
  const again = () => {
    if (data.isNonPkp) {
      return main('Kirim Ulang Tagihan', () =>
        action.handleUploadPpn('send-file', invoice_number, order),
      );
    }
    return isThere && FEATURE_FLAG.EFAKTUR
      ? main('Revisi Faktur Pajak', () => action.getTaxInvoice(invoice_number))
      : main('Unggah Ulang Faktur Pajak', () => action.handleReUploadTax(order));
  };
  const cancel = other('Batalkan Faktur', () => action.handleTaxCancel(order));
  return [again(), ...(isThere ? [cancel] : [])];
};

const ready: OrderActionRule = ({ order, func }) => {
  const prove = () => {
    func.setSelectedInvoice(order.invoice_number);
    func.setModalDeliveryProof(true);
  };
  return [main('Upload Bukti Kirim', prove)];
};

/** The seller proves a delivery of its own; that of any courier can be followed. */
const onTheWay: OrderActionRule = ({ order, func, data }) => {
  const isOwn = isOwnCourier(order) && !data.isShippingSubscription;
  const press = () => {
    func.setSelectedItem(order);
    (isOwn ? func.setModalDeliveryReceipt : func.setModalTrackAwb)(true);
  };
  return [main(isOwn ? 'Upload Bukti Penerimaan' : 'Lacak', press)];
};

/** By the order's status. New orders have none: their card shows "Tolak" and "Terima" itself. */
const RULES: Readonly<Record<number, OrderActionRule>> = {
  [STEP.IN_PROCESS]: sendOrFinish,
  [STEP.RECEIVED]: bill,
  [STEP.REJECTED]: chat,
  [STEP.BILLED]: chat,
  [STEP.SETTLED]: chat,
  [STEP.PAID]: paid,
  [STEP.AWAITS_PAYMENT]: chat,
  [STEP.BILL_REFUSED]: billAs('Kirim Ulang Tagihan', 'Unggah Ulang Faktur Pajak'),
  [STEP.CHANGE_ASKED]: changeAsked,
  [STEP.CHANGE_ACCEPTED]: billAs('Kirim Tagihan', 'Unggah Faktur Pajak'),
  [STEP.CHANGE_REFUSED]: billAs('Kirim Tagihan', 'Unggah Faktur Pajak'),
  [STEP.TAX_INVOICE_ASKED]: taxInvoiceAsked,
  [STEP.READY]: ready,
  [STEP.ON_THE_WAY]: onTheWay,
};

export function getSendOrderButtonName(order: TransactionOrder | null | undefined): string {
  if (!order) return '';
  if (isServiceType(order)) return 'Selesaikan Pekerjaan';
  const isPaying = order.shipment?.is_inprogress_payment_shipping_seller;
  return isPaying ? 'Bayar Pengiriman' : 'Kirim Pesanan';
}

/** What the seller can do about income that couldn't be paid out. */
export const PAYOUT_HELP: Readonly<Record<string, string>> = {
  WRONG_BANK_ACCOUNT: 'Ubah Rekening',
  GENERAL_ERROR: 'Hubungi CS',
};

export function getDisbursementButtonName(
  detailTransaction: OrderActionCallbacks['data']['detailTransaction'],
  order: TransactionOrder,
  isEFaktur: boolean,
  isEFakturCanceled: boolean,
): string {
  const upload = order.files?.ppn === '' ? 'Unggah Faktur Pajak' : '';
  if (isEFaktur || isEFakturCanceled) {
    return upload || (isEFaktur && FEATURE_FLAG.EFAKTUR_REVISION ? 'Revisi Faktur Pajak' : '');
  }
  const problem = detailTransaction?.disbursement_status;
  return problem ? (PAYOUT_HELP[problem.code ?? ''] ?? '') : upload;
}

const ENDED = ['done', 'canceled-automatic', 'canceled'];
const WAITING = [STEP.SENT, STEP.EXPIRED, STEP.WAITS_FOR_PICKUP, STEP.WORK_CHECKED, STEP.UNNAMED];

/** Whether the card has an action area at all. */
export function getButtonDisplay(order: TransactionOrder, isEFaktur: boolean): boolean {
  const { status_id = 0, payment_type, files } = order;
  const slug = order.status?.slug ?? '';
  const isSettled = payment_type === 'prepaid' && Boolean(files?.ppn);
  return !(
    (slug === 'payment-verified' && payment_type === 'postpaid') ||
    ENDED.includes(slug) ||
    WAITING.includes(status_id) ||
    (status_id === STEP.READY && !isOwnCourier(order)) ||
    (status_id === STEP.ON_THE_WAY && Boolean(files?.delivery_received)) ||
    (status_id === STEP.PAID && isSettled && !(isEFaktur && FEATURE_FLAG.EFAKTUR_CANCEL))
  );
}

/** Whether the card counts down to the order's automatic cancellation. */
export const getShowBadge = ({ cancel_by_system, status }: TransactionOrder): boolean =>
  Boolean(cancel_by_system) && NEW_ORDER.includes(status?.id ?? 0);
