/*
 * Turns the simulated figures of one lender into the five labelled rows of its column. The
 * lender's slug is compared with each financier regardless of case, and the first match counts.
 * Without a match the amounts are undefined, which the column shows as dashes.
 */
import { interestName, isShariaLender } from '../../../components/loans/lenderTints';
import { rupiahIfKnown } from '../../../foundation/money';
import { asText } from '../../../foundation/text';
import type { Financer, LoanSimulation } from '../../../services/types/loan';

type ColumnRow = {
  label: string;
  amount: string;
  note?: string;
  /** Explains the row behind an icon. */
  information?: string;
};

/** What one lender would give and take. */
export function columnRows(lender: Financer, simulation: readonly LoanSimulation[]): ColumnRow[] {
  const slug = asText(lender.slug).toLowerCase();
  const figures = simulation.find(({ financier }) => asText(financier).toLowerCase() === slug);
  const { estimated_value_approved: approved, interest } = figures ?? {};
  // Decides both label and wording: the first "Bunga" in a sharia lender's notes becomes "Bagi
  // hasil".
  const isSharia = isShariaLender(lender);
  // A share of 80 gives "Max 80% dari nilai invoice"; a missing or zero share gives no note.
  const share = approved?.max_percent;
  return [
    {
      label: 'Pinjaman Diterima',
      amount: rupiahIfKnown(approved?.amount),
      note: share ? `Max ${share}% dari nilai invoice` : undefined,
    },
    {
      label: interestName(isSharia),
      amount: rupiahIfKnown(interest?.amount),
      note: isSharia ? asText(interest?.notes).replace('Bunga', 'Bagi hasil') : interest?.notes,
      information: lender.interest ?? '-',
    },
    { label: 'Biaya Admin', amount: rupiahIfKnown(figures?.admin_fee) },
    { label: 'Total yang harus dikembalikan', amount: rupiahIfKnown(figures?.value_repayment) },
    { label: 'Pendapatan Penjual', amount: rupiahIfKnown(figures?.collect_fee) },
  ];
}
