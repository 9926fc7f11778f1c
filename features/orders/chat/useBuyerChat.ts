import { useNav } from '../../../core/navigation/navigation';
import { analyticsLog } from '../../../core/reporting/analytics';
import type { TransactionOrder } from '../../../services/types/order';
import type { OrderHost } from '../flows.types';
import { roomWith } from '../unbuilt';

/** Opens the chat with an order's buyer. */
export function useBuyerChat({ name }: OrderHost): (order: TransactionOrder) => void {
  const nav = useNav();
  return ({ users = {}, buyer_name, product_detail, status }) => {
    const buyer = { id: users._id, ...roomWith(users._id) };
    if (name === 'list') {
      nav.navigate('inbox-chat', {
        item: { ...buyer, title: buyer_name, product: { ...product_detail } },
      });
      return;
    }
    nav.navigate('inbox-chat', { item: { ...buyer, title: users.profile?.name } });
    analyticsLog(`chat_pembeli_${status?.slug?.replaceAll('-', '_') ?? ''}`);
    analyticsLog('detail_transaksi_chat_buyer');
  };
}
