import { useState } from 'react';
import { shownScreen, useNav } from '../../../core/navigation/navigation';
import { analyticsLog } from '../../../core/reporting/analytics';
import { selectSeller } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { oneAtATime } from '../../../core/state/oneAtATime';
import type { TransactionOrder } from '../../../services/types/order';
import { firestoreGetList, isShowAttachProduct, uid } from '../../chat/actions';
import type { OrderHost } from '../flows.types';

/** Opens the chat with an order's buyer: the room of the two, or a new one. */
export function useBuyerChat({ name }: OrderHost) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const sellerId = useAppSelector((state) => selectSeller(state)?._id) ?? '';
  const [isOpening, setOpening] = useState(false);

  async function findRoom(buyerId = '') {
    setOpening(true);
    const roomId = await dispatch(firestoreGetList(sellerId, buyerId));
    setOpening(false);
    return { id: buyerId, roomId: roomId || uid('private:room'), isNew: !roomId };
  }

  async function open({ users = {}, buyer_name, product_detail, status }: TransactionOrder) {
    dispatch(isShowAttachProduct(true));
    const screen = shownScreen()?.key;
    const room = await findRoom(users._id);
    // A push message may have led the seller away meanwhile.
    if (shownScreen()?.key !== screen) return;
    if (name === 'list') {
      const product = { ...product_detail };
      nav.navigate('inbox-chat', { item: { ...room, title: buyer_name, product } });
      return;
    }
    nav.navigate('inbox-chat', { item: { ...room, title: users.profile?.name } });
    analyticsLog(`chat_pembeli_${status?.slug?.replaceAll('-', '_') ?? ''}`);
    analyticsLog('detail_transaksi_chat_buyer');
  }

  return {
    open: (order: TransactionOrder) => void oneAtATime('buyerChat', true, () => open(order)),
    isOpening,
  };
}
