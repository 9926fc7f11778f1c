import { useState } from 'react';
import { View } from 'react-native';
import { ButtonMain } from '../../../components/basic';
import { ListPage } from '../../../components/page/ListPage';
import { useOnReturn } from '../../../core/navigation/useOnFocus';
import { useList } from '../../../core/state/useList';
import type { SendingHost } from '../../../features/orders/sending/types';
import { TRANSACTION } from '../../../services/transaction';
import { OrderCard } from './OrderCard';

const SHOWN = [5, 6, 37, 38];
const HOSTS: SendingHost['name'][] = ['list', 'detail'];

/**
 * Sends, pays, tracks and cancels the seller's own orders, as the order list or as the order detail
 * does, without either of them.
 */
export function ShippingGallery() {
  const [name, setName] = useState(HOSTS[0] ?? 'list');
  const orders = useList({
    load: TRANSACTION.getTransactionList,
    query: { type: 1, limit: 50 },
    rows: (data) => data.orders?.filter(({ status_id = 0 }) => SHOWN.includes(status_id)),
  });
  useOnReturn(orders.onRefresh);
  return (
    <ListPage
      title="Pengiriman"
      {...orders}
      // A test looks for an order without scrolling to it.
      initialNumToRender={50}
      keyExtractor={(order) => String(order.invoice_number)}
      renderItem={({ item }) => <OrderCard order={item} host={name} />}
    >
      <View style={{ flexDirection: 'row', gap: 12, padding: 16, paddingBottom: 0 }}>
        {HOSTS.map((host) => (
          <ButtonMain
            key={host}
            title={host}
            inverse={host !== name}
            onPress={() => setName(host)}
          />
        ))}
      </View>
    </ListPage>
  );
}
