/*
 * Chooses what stands at the head of a payment confirmation: a QRIS cover with its time limit if
 * the bank's product code is listed in CODE_QRIS, otherwise a still picture.
 */
import { Image } from 'react-native';
import { CoverQrisPayment } from '../../../components/shipping/CoverQrisPayment';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import type { PaymentShipmentDetail } from '../../../services/types/shipping';
import { CODE_QRIS } from './codes';

export function HeaderPaymentConfirmation({ payment }: { payment: PaymentShipmentDetail }) {
  const { info_bank, url, expired_at } = payment;
  // Bank data may be missing; the lookup then runs with an empty text instead of undefined.
  if (CODE_QRIS.includes(info_bank?.productCode ?? '')) {
    return <CoverQrisPayment qris={url} limit={expired_at} />;
  }
  return (
    <Image
      source={{ uri: IMAGE_OSS.EmptyTransaction }}
      style={{ height: 120, margin: 16 }}
      resizeMode="contain"
    />
  );
}
