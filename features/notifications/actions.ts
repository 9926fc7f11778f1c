/*
 * Holds the thunks that load notices, count the unread ones and mark them as read. They hand their
 * calls to the shared helpers, which dispatch the actions; marking a single notice dispatches none
 * and just returns whether it worked.
 */
import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { sendPage } from '../../core/state/pagedList';
import { lacksSuccess } from '../../core/state/refusals';
import { ask, send, TEXT_ONLY, type Outcome } from '../../core/state/send';
import { NOTIFICATION } from '../../services/notification';
import type { Id } from '../../services/types/shared';
import { NOTIF_STATE } from './actionTypes';

type ListQuery = { page?: number | null; limit?: number; type: string };

/**
 * Each list has its own guard, so that loading one does not interfere with a load of the other.
 */
const transactions = loadGuard();
const updates = loadGuard();

/**
 * 'init' and 'RESET' come to the same: both are passed on as 'RESET'.
 */
type ListKind = 'init' | 'load-more' | 'RESET' | 'SHOWN';

/**
 * Loads a page of one of the two lists; "load-more" puts it behind those that are there, "SHOWN" loads
 * all pages up to it.
 */
export function getAllNotificationCenter(params: ListQuery, kind: ListKind) {
  // Whatever is not 'update' goes to the list of transactions.
  const isUpdate = params.type === 'update';
  return sendPage(
    {
      start: NOTIF_STATE.GET_NOTIF,
      success: isUpdate ? NOTIF_STATE.GET_NOTIF_UPDATE : NOTIF_STATE.GET_NOTIF_TRANSACTION,
      failure: ({ message = '' }) => NOTIF_STATE.GET_NOTIF_FAILURE(message),
    },
    {
      call: NOTIFICATION.getNotificationCenter,
      query: params,
      field: 'docs',
      held: ({ notificationCenter }) =>
        isUpdate
          ? notificationCenter.update.updateNotif
          : notificationCenter.transaction.transactionNotif,
      guard: isUpdate ? updates : transactions,
      type: kind === 'load-more' ? undefined : kind === 'SHOWN' ? kind : 'RESET',
    },
  );
}

/**
 * Lists and counts show it after their next load. The seller gets no message, whether it worked or
 * not.
 */
export const getMarkReadNotification =
  (id: Id): Thunk<Promise<boolean>> =>
  async () =>
    (await ask(() => NOTIFICATION.getMarkReadNotifCenter(id))).ok;

export const getCountUnreadNotif = () =>
  send(NOTIF_STATE.MARK_COUNT_UNREAD_NOTIF, () => NOTIFICATION.getCountUnreadNotif(), {
    refused: lacksSuccess,
    // Turns null into undefined, so that the action never carries null.
    success: ({ data }) => data ?? undefined,
    failure: TEXT_ONLY.failure,
  });

export function markReadAllNotification(): Thunk<Promise<Outcome>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      send(NOTIF_STATE.MARK_READ_ALL_NOTIF, () => NOTIFICATION.markReadAllNotif(), {
        ...TEXT_ONLY,
        once: true,
      }),
    );
    // Counts are fetched anew only after a success. The caller gets the outcome of the marking,
    // even if this count fails.
    if (outcome.ok) await dispatch(getCountUnreadNotif());
    return outcome;
  };
}
