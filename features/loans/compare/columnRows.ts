import { interestName, isShariaLender } from '../../../components/loans/lenderTints';
import { rupiah } from '../../../foundation/money';
import type { Financer, LoanSimulation } from '../../../services/types/loan';

/** A figure that hasn't come is no figure of nothing. */
export const amountOf = (value: number | null | undefined) =>
  value === undefined || value === null ? '-' : rupiah(value);

type ColumnRow = {
  label: string;
  amount: string;
  note?: string;
  /** Explains the row behind an icon. */
  information?: string;
};

/** What one lender would give and take. */
export function columnRows(lender: Financer, simulation: readonly LoanSimulation[]): ColumnRow[] {
  const slug = lender.slug?.toLowerCase();
  const figures = simulation.find(({ financier }) => financier?.toLowerCase() === slug);
  const { estimated_value_approved: approved, interest } = figures ?? {};
  const isSharia = isShariaLender(lender);
  const share = approved?.max_percent;
  return [
    {
      label: 'Pinjaman Diterima',
      amount: amountOf(approved?.amount),
      note: share ? `Max ${share}% dari nilai invoice` : undefined,
    },
    {
      label: interestName(isSharia),
      amount: amountOf(interest?.amount),
      note: isSharia ? interest?.notes?.replace('Bunga', 'Bagi hasil') : interest?.notes,
      information: lender.interest ?? '-',
    },
    { label: 'Biaya Admin', amount: amountOf(figures?.admin_fee) },
    { label: 'Total yang harus dikembalikan', amount: amountOf(figures?.value_repayment) },
    { label: 'Pendapatan Penjual', amount: amountOf(figures?.collect_fee) },
  ];
}
