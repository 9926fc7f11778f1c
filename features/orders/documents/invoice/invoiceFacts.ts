/*
 * Derives the facts an invoice shows, such as its title, order number and payee, from its type and
 * payment, as plain functions without state.
 */
import { stepName } from '../../../../foundation/orderSteps';
import type { PaymentInformation } from '../../../../services/types/payment';

export const TYPES = {
  PROFORMA: 'proforma',
  PAY_INSTRUCTION: 'pay_instruction',
  PAY_SERVICES: 'pay_services',
} as const;

/** One of `TYPES`; any other, or none, is the general invoice. */
export type InvoiceType = string | undefined;

const TITLES: Readonly<Record<string, string>> = {
  [TYPES.PROFORMA]: 'Proforma Invoice',
  [TYPES.PAY_INSTRUCTION]: 'Intruksi Pembayaran',
};

/**
 * A missing type and one without an entry, such as PAY_SERVICES, both end as "Invoice".
 */
export const titleOf = (type: InvoiceType = '') => TITLES[type] ?? 'Invoice';

export const statusOf = ({ status }: PaymentInformation) => stepName('invoice', status);

export const numberOf = (payment: PaymentInformation, type: InvoiceType) =>
  type === TYPES.PAY_SERVICES
    ? { label: 'Sales Order Number', value: payment.sales_order_number }
    : { label: 'No. Purchase Order', value: payment.purchase_order_number };

/** Whose account the buyer pays to, and through whom. */
export function receiverOf({ payment_info, buyer }: PaymentInformation) {
  // With || an empty gateway falls back to 'mps' just as a missing one does.
  const gateway = payment_info?.payment_gateway || 'mps';
  // A group buyer pays under the company's name, any other under the profile's. The name is used
  // for one gateway only; otherwise owner ends in a space, which the tests expect.
  const payer = buyer?.buyer?.type === 'group' ? buyer.buyer.name : buyer?.profile?.name;
  return {
    owner: `VornaUMKM ${gateway === 'xendit' ? (payer ?? '') : ''}`,
    biller: gateway === 'mps' ? 'Dravik' : gateway.charAt(0).toUpperCase() + gateway.slice(1),
  };
}
