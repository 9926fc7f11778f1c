import { rupiah } from '../../../foundation/money';
import type { TransactionOrder } from '../../../services/types/order';

/** An order's amounts read "-" where there is none, those of its shipping "Rp0". */
export const amountOf = (amount: number | null | undefined) => (amount ? rupiah(amount) : '-');

/** "Transfer Bank", and the days of credit in a line of their own. */
export function paymentMethodOf({ payment_info, payment_type, payment_term }: TransactionOrder) {
  const method = payment_info?.bank_name || '-';
  return payment_type === 'postpaid' ? `${method},\nTempo ${payment_term ?? ''} Hari` : method;
}

/** The texts that are there, with this one between them. */
export const joined = (between: string, ...texts: (string | undefined)[]) =>
  texts.filter(Boolean).join(between);

export const listed = (...names: (string | undefined)[]) => joined(', ', ...names);
