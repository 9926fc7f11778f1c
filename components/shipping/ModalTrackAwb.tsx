/*
 * Shows the courier's tracking of one parcel: its details, both addresses and the steps so far.
 * The sheet only picks the invoice and tracking id out of the order; the part inside makes the
 * request when opened and uses the same function again for a retry and for pulling the history
 * down. Fields that haven't come are written as a dash, so a partial answer still fills the sheet.
 */
import { ScrollView, View } from 'react-native';
import { useOnOpen } from '../../core/navigation/useOnFocus';
import { useGetService } from '../../core/state/useGetService';
import { formatDate } from '../../foundation/dates';
import { makeStyles, outlined, useColors, useRoom } from '../../foundation/theme';
import { RefreshControl } from '../../platform/views/RefreshControl';
import { SHIPPING } from '../../services/shipping';
import type { TransactionOrder } from '../../services/types/order';
import type { ShipmentTracking } from '../../services/types/shipping';
import { WrapperLoadList } from '../list/WrapperLoadList';
import { Sheet } from '../sheets/Sheet';
import { ListAddressShipment } from './ListAddressShipment';
import { ListHistoryAwb } from './ListHistoryAwb';
import { ListInfoShipment } from './ListInfoShipment';

type ModalTrackAwbProps = {
  visible: boolean;
  detailTransaction?: TransactionOrder;
  onClose: () => void;
};

/** Where a sent parcel is. Each opening asks the courier again. */
export function ModalTrackAwb({ visible, detailTransaction = {}, onClose }: ModalTrackAwbProps) {
  const { height } = useRoom();
  // Both values form the key of Tracking. Another order or another tracking id mounts it anew, so
  // the answer for the earlier parcel can't stay on screen under the new one. Without an order
  // both are undefined, which still makes a valid key.
  const { invoice_number, shipment } = detailTransaction;
  return (
    <Sheet
      visible={visible}
      title="Lacak"
      onClose={onClose}
      onSwipe={null}
      style={{ minHeight: height / 2 }}
    >
      <Tracking
        key={`${invoice_number} ${shipment?.tracking_id}`}
        invoice={invoice_number}
        trackingId={shipment?.tracking_id}
      />
    </Sheet>
  );
}

type TrackingProps = { invoice?: string; trackingId?: string | number };

function Tracking({ invoice, trackingId }: TrackingProps) {
  const styles = useStyles();
  const { state, load: track } = useGetService(SHIPPING.getShipmentTrackAwb);
  // The id may come as a number, but is sent as text: 12345 becomes '12345'. An empty id or 0 is
  // sent as undefined.
  const tracking_id = trackingId ? String(trackingId) : undefined;
  // The promise is dropped on purpose, as the result is read from state. One function for opening,
  // retry and refresh keeps their parameters the same.
  const load = () => void track(invoice, { tracking_id, new: true });
  useOnOpen(load);

  const tracking: ShipmentTracking = state.data;
  // Runs on each render, also before the first answer, so state.data must already be an object
  // then; its fields may all be absent.
  const { origin, destination } = tracking;
  return (
    <WrapperLoadList state={state} onErrorPress={load}>
      <ListInfoShipment label="Kurir" value={tracking.courier_name || '-'} />
      <ListInfoShipment label="Layanan" value={tracking.courier_method || '-'} />
      <ListInfoShipment
        label="Nomor Resi"
        value={tracking.awb || '-'}
        withCopy={Boolean(tracking.awb)}
      />
      <ListInfoShipment label="Tanggal Dikirim" value={timeOf(tracking.send_date)} />
      <ListInfoShipment label="Tanggal Sampai" value={timeOf(tracking.delivered_date)} />
      <View style={styles.line} />
      <View style={styles.ends}>
        <ListAddressShipment
          label="Pengirim"
          value={origin?.contact_name || '-'}
          description={origin?.address || '-'}
        />
        <ListAddressShipment
          label="Penerima"
          value={destination?.contact_name || '-'}
          description={destination?.address || '-'}
        />
      </View>
      <History steps={tracking.history ?? []} isLoading={state.isLoading} onRefresh={load} />
    </WrapperLoadList>
  );
}

/**
 * An empty result from formatDate also becomes a dash, because the test is || and not ??.
 */
const timeOf = (moment?: string) => formatDate(moment, 'DD MMM YYYY HH:mm:ss') || '-';

type HistoryProps = {
  steps: NonNullable<ShipmentTracking['history']>;
  isLoading: boolean;
  onRefresh: () => void;
};

/**
 * Scrolls on its own within a quarter of the window height, so a height of 800 gives it at most
 * 200 and a long history doesn't push the sheet down. As it lies inside another scrolling area,
 * nestedScrollEnabled is needed for it to scroll on Android.
 */
function History({ steps, isLoading, onRefresh }: HistoryProps) {
  const { secondary } = useColors();
  const styles = useStyles();
  const { height } = useRoom();
  return (
    <View style={styles.history}>
      <ScrollView
        style={{ maxHeight: height / 4 }}
        contentContainerStyle={styles.steps}
        nestedScrollEnabled
        refreshControl={
          <RefreshControl refreshing={isLoading} onRefresh={onRefresh} tintColor={secondary} />
        }
      >
        {steps.length === 0 && (
          <ListHistoryAwb
            empty
            end
            title="Belum Dapat Dilacak"
            description="Paket belum dapat dilacak atau belum dijemput kurir. Silakan coba kembali atau Anda bisa melakukan pelacakan di luar Vorna menggunakan no resi yang tertera."
          />
        )}
        {steps.map(({ note, updated_at }, index) => {
          // The zone is both passed to formatDate and written after the time. It is added only
          // when there is a time, so a missing date gives '-' and not a lone ' WIB'.
          const time = formatDate(updated_at, 'DD MMMM YYYY HH:mm', 'WIB');
          // Steps keep the order in which they arrive: the first is marked active and the last
          // ends the line. A single step is both.
          return (
            <ListHistoryAwb
              key={index}
              active={index === 0}
              end={index === steps.length - 1}
              title={note || '-'}
              description={time ? `${time} WIB` : '-'}
            />
          );
        })}
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  line: { height: 1, marginVertical: 12, backgroundColor: c.border },
  ends: { gap: 16 },
  history: { ...outlined(c), marginTop: 16, borderRadius: 8 },
  steps: { padding: 12 },
}));
