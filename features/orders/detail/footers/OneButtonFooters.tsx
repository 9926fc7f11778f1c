import { ButtonSendBill } from '../../../../components/orders/ButtonSendBill';
import { IconPaperClip } from '../../../../foundation/icons';
import { STEP } from '../../../../foundation/orderStatus';
import { useColors } from '../../../../foundation/theme';
import { DeliveryHint } from '../../delivery/DeliveryHints';
import type { OrderViewProps } from '../useOrderDetail';
import { FooterButton } from './FooterButton';

/** "Kirim Tagihan" or "Unggah Faktur Pajak". */
export function BillFooter({ order, facts, operations }: OrderViewProps) {
  return (
    <ButtonSendBill
      invoice_number={order.invoice_number}
      onSuccess={operations.callbackFunction}
      uploadTax={() => operations.uploadTax(facts.taxType)}
    />
  );
}

export function DeliveryNoteFooter({ operations }: OrderViewProps) {
  const { secondary } = useColors();
  return (
    <FooterButton
      inverse
      title="Unggah Surat Jalan"
      iconLeft={<IconPaperClip width={20} height={20} color={secondary} />}
      onPress={() => operations.fileSelect()}
    />
  );
}

/** Proves the delivery by the seller's own courier, or follows any other. */
export function DeliveryFooter({ order, facts, operations }: OrderViewProps) {
  if (!facts.isOwnDelivery) {
    const track = () => operations.openDelivery('tracking');
    return <FooterButton inverse title="Lacak" isLoad={false} onPress={track} />;
  }
  const [sheet, title] =
    order.status?.id === STEP.READY
      ? (['proof', 'Upload Bukti Kirim'] as const)
      : (['receipt', 'Upload Bukti Penerimaan'] as const);
  return (
    <DeliveryHint name={sheet}>
      <FooterButton title={title} onPress={() => operations.openDelivery(sheet)} />
    </DeliveryHint>
  );
}
