/*
 * Three footers for billing, the delivery note and the delivery. They hold no state: a tap passes
 * the order on to flows.billing or flows.delivery. The two built on FooterButton get their busy
 * state from the order in the store, not from the order in their props.
 */
import { ButtonSendBill } from '../../../../components/orders/ButtonSendBill';
import { IconPaperClip } from '../../../../foundation/icons';
import { STEP } from '../../../../foundation/orderStatus';
import { useColors } from '../../../../foundation/theme';
import { DeliveryHint } from '../../delivery/DeliveryHints';
import type { OrderViewProps } from '../useOrderDetail';
import { FooterButton } from './FooterButton';

/** "Kirim Tagihan" or "Unggah Faktur Pajak". */
export function BillFooter({ order, facts, operations, flows }: OrderViewProps) {
  return (
    <ButtonSendBill
      invoice_number={order.invoice_number}
      onSuccess={operations.callbackFunction}
      uploadTax={() => flows.billing.uploadTax(order, facts.taxType)}
    />
  );
}

export function DeliveryNoteFooter({ order, flows }: OrderViewProps) {
  const { secondary } = useColors();
  return (
    <FooterButton
      inverse
      title="Unggah Surat Jalan"
      iconLeft={<IconPaperClip width={20} height={20} color={secondary} />}
      onPress={() => flows.billing.fileSelect(order)}
    />
  );
}

/** Proves the delivery by the seller's own courier, or follows any other. */
export function DeliveryFooter({ order, facts, flows }: OrderViewProps) {
  if (!facts.isOwnDelivery) {
    const track = () => flows.delivery.open('tracking', order);
    // isLoad={false} replaces FooterButton's own busy state, so tracking stays possible while the
    // order is being changed.
    return <FooterButton inverse title="Lacak" isLoad={false} onPress={track} />;
  }
  // One name serves both the hint and the sheet to open: READY gives 'proof', another status
  // 'receipt'. With "as const" it keeps its literal type instead of widening to string.
  const [sheet, title] =
    order.status?.id === STEP.READY
      ? (['proof', 'Upload Bukti Kirim'] as const)
      : (['receipt', 'Upload Bukti Penerimaan'] as const);
  return (
    <DeliveryHint name={sheet}>
      <FooterButton title={title} onPress={() => flows.delivery.open(sheet, order)} />
    </DeliveryHint>
  );
}
