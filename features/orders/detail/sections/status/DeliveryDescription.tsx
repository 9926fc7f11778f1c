/*
 * Tells the seller the next step for a delivery or a service job, picking one of four texts by
 * status, order type and courier. The branches run from the special to the general and the last
 * one catches the rest, so their order matters. The template link is built once and placed in each
 * text about goods.
 */
import { Text } from 'react-native';
import { TextLink } from '../../../../../components/base/TextLink';
import { FEATURE_FLAG } from '../../../../../core/flags/featureFlag';
import { STEP } from '../../../../../foundation/orderStatus';
import { makeStyles, openSans } from '../../../../../foundation/theme';
import type { OrderViewProps } from '../../useOrderDetail';

/** The statuses in which the seller is told how to go on with the delivery. */
export const DELIVERY_DESC_STATUS: readonly number[] = [
  STEP.IN_PROCESS,
  STEP.READY,
  STEP.ON_THE_WAY,
];

/** What the seller does next for the delivery, or for the work of a service order. */
export function DeliveryDescription({ order, facts, operations }: OrderViewProps) {
  const styles = useStyles();
  // With the flag off this is false, which React draws as nothing, so the sentences simply end
  // without a link.
  const template = FEATURE_FLAG.DELIVERY_DOCUMENT && (
    <TextLink style={styles.link} onPress={operations.goToTemplateDeliveryDoc}>
      Unduh Template Di Sini
    </TextLink>
  );
  // Has to come before the next check, which takes every order in process and would tell a service
  // seller to ship goods.
  if (order.status?.id === STEP.IN_PROCESS && facts.isServiceOrder) {
    return (
      <Text style={styles.text}>
        Segera kerjakan jasa yang diminta oleh buyer, ajukan review apabila pekerjaan sudah selesai.
        Upload bukti pekerjaan untuk diperiksa oleh Pembeli.
      </Text>
    );
  }
  if (order.status?.id === STEP.IN_PROCESS) {
    return (
      <Text style={styles.text}>
        Segera kirimkan barang dengan melampirkan scan{' '}
        <Text style={styles.bold}>Dokumen Surat Jalan</Text> untuk memastikan pesanan sampai sebelum
        permintaan diterima selambatnya oleh pembeli. {template}
      </Text>
    );
  }
  // Only a seller who delivers by himself uploads the proof; with another courier a ready order
  // falls through to the last text. The words before the link depend on the template too, so they
  // don't stand there alone.
  if (order.status?.id === STEP.READY && facts.isOwnDelivery) {
    return (
      <Text style={styles.text}>
        Lakukan Upload Bukti Pengiriman agar status berubah menjadi status Dalam Pengiriman.{' '}
        {template && <>Template Surat Jalan {template}</>}
      </Text>
    );
  }
  // Reached by orders on the way and by ready ones with another courier.
  return (
    <Text style={styles.text}>
      Lampirkan surat jalan sendiri atau menggunakan template. {template}
    </Text>
  );
}

const useStyles = makeStyles((c, text) => ({
  text: { ...text.regular12, lineHeight: 18 },
  bold: { fontFamily: openSans.bold },
  link: { fontFamily: openSans.bold, color: c.secondary },
}));
