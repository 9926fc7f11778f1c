/*
 * Shows the seller's orders in a few chosen statuses and lets one switch the host name under which
 * the shared sending logic runs. One list feeds it all: the cards get the current name and the
 * `sending` object, and a finished action or a return to this screen refreshes that same list. The
 * sheets that sending needs are drawn beside the list, and the tracking modal follows the order
 * kept in `tracked`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ButtonMain } from '../../../components/basic';
import { ListPage } from '../../../components/page/ListPage';
import { ModalTrackAwb } from '../../../components/shipping/ModalTrackAwb';
import { useOnReturn } from '../../../core/navigation/useOnFocus';
import { useList } from '../../../core/state/useList';
import { SendingSheets } from '../../../features/orders/sending/SendingSheets';
import type { SendingHost } from '../../../features/orders/sending/types';
import { useSending } from '../../../features/orders/sending/useSending';
import { TRANSACTION } from '../../../services/transaction';
import type { TransactionOrder } from '../../../services/types/order';
import { OrderCard } from './OrderCard';

const SHOWN = [5, 6, 37, 38];
/**
 * Typed by `SendingHost`, so a name that the sending code doesn't know fails to compile.
 */
const HOSTS: SendingHost['name'][] = ['list', 'detail'];

/**
 * Sends, pays, tracks and cancels the seller's own orders, as the order list or as the order detail
 * does, without either of them.
 */
export function ShippingGallery() {
  const [name, setName] = useState(HOSTS[0] ?? 'list');
  // Undefined means that the tracking modal is closed, so no separate flag can disagree with the
  // order it shows.
  const [tracked, setTracked] = useState<TransactionOrder>();
  const orders = useList({
    load: TRANSACTION.getTransactionList,
    query: { type: 1, limit: 50 },
    // Statuses are picked from the answer, not by the query, so a full page of 50 may show fewer
    // rows. An order without a status counts as 0 and drops out.
    rows: (data) => data.orders?.filter(({ status_id = 0 }) => SHOWN.includes(status_id)),
  });
  useOnReturn(orders.onRefresh);
  const sending = useSending({ name, reload: orders.onRefresh });
  return (
    <>
      <ListPage
        title="Pengiriman"
        {...orders}
        // A test looks for an order without scrolling to it.
        initialNumToRender={50}
        keyExtractor={(order) => String(order.invoice_number)}
        renderItem={({ item }) => (
          <OrderCard
            order={item}
            host={name}
            sending={sending}
            onTrack={setTracked}
            reload={orders.onRefresh}
          />
        )}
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
      <SendingSheets {...sending.sheets} />
      <ModalTrackAwb
        visible={tracked !== undefined}
        detailTransaction={tracked}
        onClose={() => setTracked(undefined)}
      />
    </>
  );
}
