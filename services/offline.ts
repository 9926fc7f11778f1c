/*
 * Makes the cashier's requests: listing, creating, finishing and cancelling counter sales,
 * checking their payment, and finding a buyer and the vouchers. Cancelling and the two voucher
 * calls go through `apiClient`, the others through `api`.
 */
import { api, apiClient, type Answer } from './http/api';
import { bearer, PAGED } from './http/headers';
import { path } from './http/path';
import type { Paginator } from './http/reply';
import type {
  BuyerVoucher,
  CreatedOfflineOrder,
  OfflineBuyer,
  OfflineOrderDetail,
  OfflineOrderList,
  OfflineOrderRequest,
  PromoCheckResult,
  QrisChannel,
} from './types/offline';
import type { Id, Query } from './types/shared';

/**
 * Only for plain strings: inside `path` it would count as one value and its slashes would become
 * `%2F`. That is why the calls with an invoice in the address spell it out.
 */
const ORDERS = '/seller/order-offline';
/**
 * Takes the place of the usual platform "mobile" in the voucher calls.
 */
const COUNTER = { headers: { platform: 'offline' } };

/** The cashier: sales over the counter. */
export const OFFLINE = {
  // Without a token `bearer` gives an empty object, so the spread adds no header.
  getOrderOffline: (params: Query, token?: string): Answer<OfflineOrderList> =>
    api.get(ORDERS, { ...bearer(token), params }),
  getDetailOffline: (invoice: Id, token?: string): Answer<OfflineOrderDetail> =>
    api.get(path`/seller/order-offline/${invoice}`, bearer(token)),
  getPaymentMethod: (): Answer<{ qris?: QrisChannel[] }> => api.get('/payment/list'),
  createOrderOffline: (body: OfflineOrderRequest): Answer<CreatedOfflineOrder> =>
    api.post(ORDERS, body),
  checkPaymentOrderOffline: (invoice: Id): Answer<{ verified?: boolean }> =>
    api.get(path`/seller/order-offline/check-payment/${invoice}`),
  finishOrderOffline: (invoice: Id): Answer<{ order_offline_status?: unknown }> =>
    api.put(path`/seller/order-offline/finish-order/${invoice}`),
  // The invoice travels in the body here, so it needs no escaping by `path`.
  cancelOrder: (body: { invoice_id: Id; password: string }, token?: string): Answer =>
    apiClient.put(`${ORDERS}/cancel-order`, body, bearer(token)),

  /** Answers with the address of the report, without its scheme. */
  downloadCSV: (params: Query): Answer<string> => api.get(`${ORDERS}/download/csv`, { params }),

  getUserPhone: (params: Query): Answer<{ buyers?: OfflineBuyer[]; paginator?: Paginator }> =>
    api.get(`${ORDERS}/buyer/find-buyer-data`, { ...PAGED, params }),
  getVoucher: (params: Query): Answer<{ data?: BuyerVoucher[] }> =>
    apiClient.get(`${ORDERS}/buyer/voucher`, { ...COUNTER, params }),
  checkVoucher: (body: {
    buyer_user_id: Id;
    products: OfflineOrderRequest['product_items'];
    voucher_code: string;
  }): Answer<PromoCheckResult> => apiClient.post(`${ORDERS}/buyer/check-promo`, body, COUNTER),
};
