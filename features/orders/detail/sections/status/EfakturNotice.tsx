/*
 * Warns that the automatic tax invoice failed or was canceled, and stays silent unless the order
 * is received or in prepaid billing.
 */
import { ButtonOrderComplete } from '../../../../../components/badges/ButtonOrderComplete';
import type { OrderViewProps } from '../../view.types';

const RECEIVED = 7;

/** The marketplace couldn't make the tax invoice, or it was canceled: the seller uploads one. */
export function EfakturNotice({ order, facts }: OrderViewProps) {
  const { isEFaktur, isEFakturSuccess, isEFakturCanceled, eFakturMessage = '' } = facts;
  const isDue = order.status?.id === RECEIVED || facts.isPrepaidBilling;
  // Success ends here, so an order still marked isEFaktur below is one whose invoice failed.
  // Cancellation is therefore looked for only where isEFaktur is off.
  if (!isDue || (isEFaktur && isEFakturSuccess)) return null;
  if (isEFaktur) {
    return (
      <ButtonOrderComplete
        title="E-Faktur Otomatis Gagal Dibuat"
        label={`${eFakturMessage}. Silakan unggah faktur pajak secara mandiri.`}
      />
    );
  }
  if (!isEFakturCanceled) return null;
  return <ButtonOrderComplete title="E-Faktur Dibatalkan" label={`Alasan: ${eFakturMessage}`} />;
}
