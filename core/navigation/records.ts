import type { AvailableLoan } from '../../services/types/loan';
import type { TransactionOrder } from '../../services/types/order';
import type { RouteKey, RouteParams } from './params';

type Params<Key extends RouteKey> = NonNullable<RouteParams[Key]>;

type Entry<Given> = {
  id: (params: Given) => string | number | undefined;
  /** What tells of the way to the screen, not of its record: it stays when another one comes. */
  keeps?: readonly (keyof Given)[];
  /** A message about another record opens on top: what the seller has typed would be lost. */
  isForm?: boolean;
};

type Invoice = string | undefined;
type RecordForm = { action?: string; id?: string; item?: { _id?: string } };

const byId = { id: ({ id }: { id?: string }) => id };
const byInvoice = { id: ({ invoice_number }: { invoice_number?: Invoice }) => invoice_number };
const byOrder = { id: ({ detail }: { detail?: TransactionOrder }) => detail?.invoice_number };
const byLoan = {
  id: ({ order, detail }: { order?: AvailableLoan; detail?: TransactionOrder }) =>
    (order ?? detail)?.invoice_number,
};
const byLink = { id: ({ link }: { link?: string }) => link };
const byToken = { id: ({ token }: { token?: string }) => token };
const form = { id: ({ id, item }: RecordForm) => item?._id ?? id, isForm: true };

/** By what the record of a screen is known: another one makes it another screen. */
const RECORDS: { [Key in RouteKey]?: Entry<Params<Key>> } = {
  activate: byToken,
  reset: byToken,
  addProduct: { ...byId, isForm: true },
  detail: byId,
  detailReview: { id: ({ productId }) => productId },
  detailTransaction: { id: ({ transaction_id }) => transaction_id, keeps: ['type', 'callback'] },
  statusTransaction: byId,
  deliveryStatus: byOrder,
  detailChange: byOrder,
  formAwb: { ...byOrder, keeps: ['callback'] },
  sendBill: byOrder,
  'form-bulk-transaction': { id: ({ type }) => type, keeps: ['callback'] },
  'payment-confirmation': { ...byInvoice, keeps: ['from'] },
  'esign-detail': byInvoice,
  loanApply: byLoan,
  'loan-compare': byLoan,
  'loan-compare-detail': byLoan,
  'loan-detail': byInvoice,
  'transaction-fee-detail': byId,
  detailTransactionKasir: byInvoice,
  previewStrukKasir: { id: ({ invoiceNumber }) => invoiceNumber },
  'payment-qr': byInvoice,
  'inbox-chat': { id: ({ item }) => item?.roomId ?? item?.id },
  formCompanyShareHolder: form,
  formCompanySdm: form,
  formJobExp: form,
  formTools: form,
  formBalance: form,
  formSPT: form,
  formDoc: form,
  documentForm: { id: ({ document_type, item }) => document_type ?? item?.type, isForm: true },
  previewDocument: byLink,
  previewSDM: byLink,
  previewJob: byLink,
  previewSPT: byLink,
  'screen-file-viewer': { id: ({ params }) => params },
};

type Held = object | undefined;
type AnyEntry = Entry<Record<string, unknown>>;

const entryOf = (screen: string) =>
  (RECORDS as unknown as Record<string, AnyEntry | undefined>)[screen];

/** Whether a screen has another record with these parameters than with those before them. */
export function isTurned(screen: string, before: Held, after: Held, keepsForm: boolean) {
  const { id, isForm } = entryOf(screen) ?? {};
  if (!id || (isForm && keepsForm)) return false;
  // A link brings its numbers as texts.
  const [former, next] = [before, after].map((params) => String(id({ ...params }) ?? ''));
  return former !== next;
}

export const isForm = (screen: string) => entryOf(screen)?.isForm === true;

/** What an open screen has once it is handed more. Of another record nothing is left. */
export function withMore(screen: string, held: Held, more: object): object {
  const all = { ...held, ...more };
  if (!isTurned(screen, held, all, false)) return all;
  const { keeps = [] } = entryOf(screen) ?? {};
  const kept = Object.entries({ ...held }).filter(([name]) => keeps.includes(name));
  return { ...Object.fromEntries(kept), ...more };
}
