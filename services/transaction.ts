import type { Form } from '../platform/files/form';
import { api, sendForm, type Answer } from './http/api';
import { WEB } from './http/headers';
import { orderPath, path } from './http/path';
import type { BankAccountCheck, PasswordCheck, PayoutChannel } from './types/bank';
import type { SellerTrxFeeDetail, SellerTrxFees } from './types/fee';
import type {
  TaxDocumentKind,
  TransactionList,
  TransactionLog,
  TransactionOrder,
  TransactionSummary,
} from './types/order';
import type { PaymentInformation } from './types/payment';
import type { Id, Query } from './types/shared';
import type {
  CourierPerson,
  OrderAnswer,
  OrderSending,
  ShippingHistoryEntry,
  SubscriptionSending,
} from './types/shipment';

const ACCEPTS_FORM = { headers: { Accept: 'multipart/form-data' } };

/** Orders go by their invoice number. Mind its place: first for the two `putSendOrder`, else last. */
export const TRANSACTION = {
  getTransactionSummary: (): Answer<TransactionSummary> =>
    api.get('/seller/transaction/orders/summary', WEB),
  getTransactionList: (params?: Query): Answer<TransactionList> =>
    api.get('/seller/transaction/orders', { ...WEB, params }),
  getTransactionDetail: (invoice: Id, type?: number | string): Answer<TransactionOrder> =>
    api.get(orderPath(invoice), {
      ...WEB,
      params: type ? { type } : undefined,
    }),
  getPaymentInfo: (invoice: Id): Answer<PaymentInformation> =>
    api.get(path`/payment/information/${invoice}`, WEB),
  getTransactionLogs: (invoice: Id): Answer<TransactionLog[]> =>
    api.get(path`/seller/transaction/orders/logs/${invoice}`, WEB),
  getShippingHistory: (invoice: Id): Answer<ShippingHistoryEntry[]> =>
    api.get(orderPath(invoice, 'shipping-history')),
  getDownloadPdf: (invoice: Id): Answer<{ url?: string }> =>
    api.get(path`/seller/transaction/orders/sj/export-pdf/${invoice}`),
  getFileTransactionInvoice: (invoice: Id): Answer =>
    api.get('/buyer/generate_invoice', { params: { invoice_number: invoice } }),

  postTransactionProcessSeller: (invoice: Id): Answer =>
    api.post(path`/seller/fulfillment/orders/${invoice}/process-seller`),
  postTransactionUpdateStatus: (body: OrderAnswer, invoice: Id): Answer =>
    api.put(orderPath(invoice, 'process'), body),
  /** Answers how many orders failed and how many didn't. */
  putBulkProcessOrder: (body: {
    invoice_number: Id[];
  }): Answer<{ failed?: number; success?: number }> =>
    api.put('/seller/transaction/orders/bulk-process-order', body, {
      headers: { Accept: 'application/json' },
    }),
  putChangeApproval: (body: { approve: boolean; reject_reason?: string }, invoice: Id): Answer =>
    api.put(path`/payment/invoice-revision-approval/${invoice}`, body),
  putSendOrder: (invoice: Id, body: OrderSending): Answer =>
    api.put(orderPath(invoice, 'send-order'), body, WEB),
  // The marketplace spells it "subcription".
  putSendOrderShippingSubs: (invoice: Id, body: SubscriptionSending): Answer =>
    api.put(orderPath(invoice, 'send-order-shipping-subcription'), body),
  putChangeAwb: (body: { shipping_awb: string }, invoice: Id): Answer =>
    api.put(orderPath(invoice, 'change-awb'), body, ACCEPTS_FORM),
  putDeliverySent: (body: CourierPerson, invoice: Id): Answer =>
    api.put(orderPath(invoice, 'delivery-sent'), body),
  putDeliveryReceived: (form: Form, invoice: Id): Answer =>
    sendForm('put', orderPath(invoice, 'delivery-received'), form, ACCEPTS_FORM),
  patchDeliveryDocument: (form: Form, invoice: Id): Answer =>
    sendForm('patch', orderPath(invoice, 'delivery-document'), form, ACCEPTS_FORM),
  patchSendFileJasa: (form: Form, invoice: Id): Answer =>
    sendForm('patch', path`/seller/transaction/service-orders/${invoice}/order-finish`, form, WEB),

  /** An empty form sends the bill without an attachment; Android can't send a form without parts. */
  patchSendInvoice: (form: Form, invoice: Id): Answer =>
    form.length > 0
      ? sendForm('post', path`/payment/send-invoice/${invoice}`, form)
      : api.post(path`/payment/send-invoice/${invoice}`, {}),
  uploadTaxPrepaid: (form: Form, invoice: Id): Answer =>
    sendForm('post', path`/disbursement/tax-invoice-prepaid/${invoice}`, form),
  deleteTaxPrepaid: (invoice: Id): Answer =>
    api.delete(path`/disbursement/delete-tax-invoice-prepaid/${invoice}`),
  patchTaxDocument: (form: Form, invoice: Id): Answer =>
    sendForm('patch', orderPath(invoice, 'upload-tax-document'), form),
  deleteTaxDocument: (kind: TaxDocumentKind, invoice: Id): Answer =>
    api.delete(path`/seller/transaction/orders/${invoice}/delete-tax-document/${kind}`),

  getTransactionFeeList: (params?: Query): Answer<SellerTrxFees> =>
    api.get('/seller/trx-fee', { params }),
  getTransactionFeeDetail: (feeInvoice: Id): Answer<SellerTrxFeeDetail> =>
    api.get(path`/seller/trx-fee/${feeInvoice}`),
  getXenditBankAccount: (): Answer<PayoutChannel[]> => api.get('/payout/channel'),
  postCheckBankAccount: (body: {
    account_number: string;
    channel_code?: string;
  }): Answer<BankAccountCheck> => api.post('/payout/validator-bank', body),
  postValidationPassword: (body: { password: string }): Answer<PasswordCheck> =>
    api.post('/check-password', body),
  putSellerBankAccount: (body: unknown): Answer => api.put('/seller/bank-account', body),
  putUpdateSellerFlagging: (body: { flagging: string }): Answer =>
    api.put('/seller/profile/flagging', body),
};
