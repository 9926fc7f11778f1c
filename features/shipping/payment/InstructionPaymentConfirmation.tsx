/*
 * Lists a payment's instructions as collapsible blocks under one heading, each given the account
 * number for its text, and draws nothing for a QRIS payment.
 */
import type { PaymentShipmentDetail } from '../../../services/types/shipping';
import { CollapsiblePayment } from './CollapsiblePayment';
import { ListPayment } from './ListPayment';
import { CODE_QRIS } from './codes';

/** The bank's own words. A QRIS code explains itself. */
export function InstructionPaymentConfirmation({ payment }: { payment: PaymentShipmentDetail }) {
  const { info_bank = {}, bank_account } = payment;
  // A missing code isn't a QRIS code, so the heading still shows for it.
  if (CODE_QRIS.includes(info_bank.productCode ?? '')) return null;
  return (
    <>
      <ListPayment isHeader label="Cara Pembayaran" />
      {info_bank.instructions?.map(({ type, text }, index) => (
        <CollapsiblePayment key={index} title={type} data={text} virtualAccount={bank_account} />
      ))}
    </>
  );
}
