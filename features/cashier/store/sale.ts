import type { Thunk } from '../../../core/state/appState';
import { lacksSuccess, neverRefused } from '../../../core/state/refusals';
import { send, type Outcome } from '../../../core/state/send';
import { getErrorMessage } from '../../../foundation/errors';
import type { ApiResponse } from '../../../services/http/reply';
import { OFFLINE } from '../../../services/offline';
import type {
  CreatedOfflineOrder,
  OfflineOrderRequest,
  QrisChannel,
} from '../../../services/types/offline';
import * as KASIR from './actionTypes';
import { sendWithCallbacks, type SetBusy } from './sendWithCallbacks';

/** Loads the channel of QRIS payments into `konfirmasi`. */
export const getPaymentMethod = (): Thunk<Promise<Outcome<{ qris?: QrisChannel[] }>>> =>
  send(KASIR.GET_GATEWAY_REGISTRY, OFFLINE.getPaymentMethod, {
    refused: lacksSuccess,
    success: ({ data }) => (Array.isArray(data?.qris) ? (data.qris[0] ?? {}) : undefined),
    failure: (_message, cause) => getErrorMessage(cause),
  });

/** The channel's codes, loaded where they aren't known yet; without them `failure` says why. */
export const findQrisChannel =
  (): Thunk<Promise<{ productCode: string; gatewayRegistery: string; failure: string }>> =>
  async (dispatch, getState) => {
    const isKnown = Boolean(getState().konfirmasi.productCode);
    const outcome = isKnown ? undefined : await dispatch(getPaymentMethod());
    const { productCode, gatewayRegistery } = getState().konfirmasi;
    const failure = outcome?.ok === false ? outcome.message : 'Pembayaran QRIS belum tersedia';
    return { productCode, gatewayRegistery, failure };
  };

// Screens await the outcome of these; who follows by callbacks gives them.

/** Stores a sale; `useCreateSale` says what follows. */
export const createOrderOffline = (
  body: OfflineOrderRequest,
  onCreated?: (message: string | undefined, reply: ApiResponse<CreatedOfflineOrder>) => void,
  setBusy?: SetBusy,
) =>
  sendWithCallbacks({
    actions: KASIR.CREATE_ORDER_OFFLINE,
    call: () => OFFLINE.createOrderOffline(body),
    // Another sale may begin while the answer to this one is still on its way.
    once: JSON.stringify(body),
    refused: lacksSuccess,
    keepsRefusals: true,
    onSuccess: (reply) => {
      onCreated?.(reply.meta?.message, reply);
      return reply;
    },
    setBusy,
  });

/** Asks whether a QRIS payment has arrived. */
export const checkPaymentOrderOffline = (
  invoice_number: string,
  onChecked?: (verified: boolean | undefined) => void,
  setBusy?: SetBusy,
) =>
  sendWithCallbacks({
    actions: KASIR.GET_STATUS_PAYMENT_ORDER_OFFLINE,
    call: () => OFFLINE.checkPaymentOrderOffline(invoice_number),
    once: invoice_number,
    refused: neverRefused,
    onSuccess: ({ data }) => {
      onChecked?.(data?.verified);
      return data?.verified;
    },
    setBusy,
  });

/** `onDone` is called with the server's message: "Success" for a finished sale. */
export const finishOrderOffline = (
  invoice_number: string,
  onDone?: (message: string | undefined) => void,
  setBusy?: SetBusy,
) =>
  sendWithCallbacks({
    actions: KASIR.FINISH_ORDER_OFFLINE,
    call: () => OFFLINE.finishOrderOffline(invoice_number),
    once: invoice_number,
    refused: lacksSuccess,
    onSuccess: ({ meta, data }) => {
      onDone?.(meta?.message);
      return data?.order_offline_status;
    },
    setBusy,
  });

/** Cancels a sale with the seller's password. */
export const cancelOrderOffline =
  (
    body: { invoice_id: string; password: string },
    onDone?: (result: 'Success' | 'Failed') => void,
  ): Thunk<Promise<Outcome>> =>
  async (dispatch) => {
    const outcome = await dispatch(
      sendWithCallbacks({
        actions: KASIR.CANCEL_ORDER_OFFLINE,
        call: () => OFFLINE.cancelOrder(body),
        once: body.invoice_id,
        refused: lacksSuccess,
        onSuccess: ({ data }) => {
          onDone?.('Success');
          return data;
        },
      }),
    );
    if (!outcome.ok && outcome.end !== 'outdated') onDone?.('Failed');
    return outcome;
  };
