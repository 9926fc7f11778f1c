import { FINANCER_TYPE } from '../../foundation/constants/finance';
import { asText, capitalizeFirstLetter } from '../../foundation/text';
import type { InvoiceFinancingLoan, PoFinancingLoan } from '../../services/types/loan';

export type MyLoan = InvoiceFinancingLoan | PoFinancingLoan;

/** The states of a loan against an invoice, by the badge's look. The marketplace words them so. */
export const statusFinance = {
  success: ['Diterima', 'Sudah dilakukan', 'Lunas'],
  waring: ['Diproses'],
  danger: ['Ditolak'],
} as const;

/** Those of a loan against a purchase order. */
export const statusPoFinance = ['diterima', 'dicairkan', 'lunas'];

type Look = 'success' | 'warning' | 'error';

const LOOKS: [readonly string[], Look][] = [
  [statusFinance.success, 'success'],
  [statusFinance.waring, 'warning'],
  [statusFinance.danger, 'error'],
];

const poLabel = (loan: MyLoan) => ('status' in loan && loan.status?.label) || '';
const isPoLabel = (label: string) => statusPoFinance.includes(label);

type Badge = { label: string; look?: Look };

/** The badge of a loan; one against a purchase order has none in a state that nobody knows. */
export function loanBadge(loan: MyLoan, isPo: boolean): Badge | undefined {
  if (isPo) {
    const label = poLabel(loan);
    return isPoLabel(label) ? { label: capitalizeFirstLetter(label), look: 'success' } : undefined;
  }
  const label = 'bank_status' in loan && loan.bank_status?.label;
  return label ? { label, look: LOOKS.find(([labels]) => labels.includes(label))?.[1] } : undefined;
}

const OVER = ['lunas', 'ditolak', 'sudah dilakukan'];

/** Behind the term, how long until the loan is due. Nobody waits for one that is paid back or refused. */
export function countdown(loan: MyLoan): string {
  const label = ('bank_status' in loan && loan.bank_status?.label) || poLabel(loan);
  if (OVER.includes(asText(label).toLowerCase())) return '';
  const { remaining_day: days = 0 } = loan;
  return days < 0 ? ` (Terlambat ${-days} Hari)` : ` (${days} Hari lagi)`;
}

/** Told by the lender's code, else by its name. */
export function isShariaLoan(loan: MyLoan): boolean {
  const mark = isPoLabel(poLabel(loan))
    ? 'financier_code' in loan && loan.financier_code
    : loan.bank_name;
  return asText(mark).includes(FINANCER_TYPE.SHARIA);
}
