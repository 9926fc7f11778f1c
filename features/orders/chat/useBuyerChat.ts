/*
 * Looks up the room that the seller and an order's buyer share, then navigates to the chat with
 * it, or with a new room id if none was found. Each opening begins a lookup under a guard; leaving
 * the screen or calling cancel ends it, so that a late answer is dropped. Meanwhile isOpening lets
 * the host show that it waits.
 */
import { useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { analyticsLog } from '../../../core/reporting/analytics';
import { selectSeller } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { loadGuard } from '../../../core/state/loadGuard';
import type { TransactionOrder } from '../../../services/types/order';
import { firestoreGetList, isShowAttachProduct, newRoomId } from '../../chat/actions';
import type { OrderHost } from '../flows.types';

/** Opens the chat with an order's buyer: the room of the two, or a new one. */
export function useBuyerChat({ name }: OrderHost) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const sellerId = useAppSelector((state) => selectSeller(state)?._id) ?? '';
  const [isOpening, setOpening] = useState(false);
  // Passing loadGuard itself makes React call it on the first render and keep the result, so open
  // and cancel share one guard across renders.
  const [lookups] = useState(loadGuard);

  /** A room that is found later opens no more. */
  const cancel = () => {
    lookups.end();
    setOpening(false);
  };
  useOnLeave(cancel);

  async function open({ users = {}, buyer_name, product_detail, status }: TransactionOrder) {
    const isWanted = lookups.begin();
    setOpening(true);
    dispatch(isShowAttachProduct(true));
    const { _id: id = '', profile } = users;
    const roomId = await dispatch(firestoreGetList(sellerId, id));
    // Without this the chat would open over whatever the seller has moved on to. After a cancel
    // isOpening has already been reset there.
    if (!isWanted()) return;
    setOpening(false);
    const room = { id, roomId: roomId || newRoomId(id), isNew: !roomId };
    if (name === 'list') {
      const product = { ...product_detail };
      nav.navigate('inbox-chat', { item: { ...room, title: buyer_name, product } });
      return;
    }
    nav.navigate('inbox-chat', { item: { ...room, title: profile?.name } });
    // A slug 'siap-dikirim' is logged as 'chat_pembeli_siap_dikirim'; without a status only the
    // prefix is left. The list has returned above and logs neither event.
    analyticsLog(`chat_pembeli_${status?.slug?.replaceAll('-', '_') ?? ''}`);
    analyticsLog('detail_transaksi_chat_buyer');
  }

  return {
    open: (order: TransactionOrder) => void open(order),
    isOpening,
    cancel,
  };
}
