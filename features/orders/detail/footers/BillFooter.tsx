/*
 * Passes the order's invoice number to the shared bill button, and adds the order's tax type when
 * a tax invoice is uploaded.
 */
import { ButtonSendBill } from '../../../../components/orders/ButtonSendBill';
import type { OrderViewProps } from '../view.types';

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
