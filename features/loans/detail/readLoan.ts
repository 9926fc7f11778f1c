/*
 * Turns a loan's record into the texts and label-value rows of its detail page. `sidesOf` first
 * settles whether the loan is against an invoice or a purchase order and brings both shapes into
 * one form; `readLoan` then fills the rows from that form without asking again which kind it is.
 * The sum to repay is the one value that may come from a separate, newer answer.
 */
import { formatDate } from '../../../foundation/dates';
import { rupiah } from '../../../foundation/money';
import { asText, capitalizeFirstLetter } from '../../../foundation/text';
import type {
  InvoiceLoanDetail,
  LoanHistoryEntry,
  LoanRepayment,
  PoLoanDetail,
} from '../../../services/types/loanDetail';

export type Row = readonly [label: string, value: string];

/**
 * A code that isn't listed here is shown as it came, so a new stage appears under its raw code
 * until it gets an entry.
 */
const STAGES: Readonly<Record<string, string>> = {
  diproses_financier: 'Pengajuan Diproses',
  approved_financier: 'Pengajuan Disetujui',
  lunas: 'Lunas',
  dicairkan: 'Dicairkan',
  diterima: 'Diterima',
};

/** What a loan's history calls a stage. */
export const historyStatus = (code: string) => STAGES[code] ?? code;

/** A purchase order's loan has the lender's side of it in a record of its own. */
function sidesOf(summary: InvoiceLoanDetail | PoLoanDetail, type: number | string | undefined) {
  // A link may not tell the kind.
  if (Number(type) === 1 || 'po_financing' in summary) {
    // Order and loan are two objects here: prices, bank and documents come from the outer record,
    // approved sum, fees and due date from `po_financing`. If that is missing, an empty object
    // stands in, so the rows remain but lack its values.
    const order: PoLoanDetail = summary;
    const loan = order.po_financing ?? {};
    const status = capitalizeFirstLetter(loan.status_financing ?? '');
    const numbers: Row[] = [
      ['Nomor Pinjaman', loan.loan_no ?? ''],
      ['Nomor Akad', loan.external_loan_no ?? ''],
      ['Status Pinjaman', status],
    ];
    return { order, loan, numbers, history: order.status_histories };
  }
  // An invoice's loan is one flat record that plays both parts, hence it is returned as `order`
  // and as `loan`.
  const loan: InvoiceLoanDetail = summary;
  // With the desc 'Pinjaman dicairkan' and the label 'Dicairkan' the row reads 'Pinjaman dicairkan
  // (Dicairkan)'. Without a desc it shows '-', even if there is a label.
  const { desc, label = '' } = loan.status ?? {};
  const numbers: Row[] = [
    ['Nomor Pinjaman', `#${loan.finance_number || '-'}`],
    ['Nomor Akad', loan.loan_no || '-'],
    ['Status Pinjaman', desc ? `${desc} (${label})` : '-'],
  ];
  return { order: loan, loan, numbers, history: loan.histories };
}

/** The loan as its screen shows it. */
export function readLoan(
  summary: InvoiceLoanDetail | PoLoanDetail,
  type: number | string | undefined,
  repayment: LoanRepayment | undefined,
) {
  const { order, loan, numbers, history } = sidesOf(summary, type);
  const { bank } = order;
  // The match is case-sensitive and looks at the outer record's lender: 'Amanah Syariah' gives the
  // profit-sharing label, 'Dana Cakrawala' the interest label.
  const isSharia = asText(order.vendor_name).includes('Syariah');
  const amounts: Row[] = [
    ['Nilai Invoice', rupiah(order.price_total)],
    ['Pendapatan Penjual', rupiah(order.price_subtotal_seller)],
    ['Pinjaman Disetujui', rupiah(loan.value_approved)],
    ['Denda/Penalty', rupiah(loan.penalty)],
    [isSharia ? 'Bagi Hasil/Profit Sharing' : 'Bunga/Interest', rupiah(loan.interest)],
    ['Biaya penagihan', rupiah(loan.collect_fee)],
    ['Biaya Admin/Provisi', rupiah(loan.admin_fee)],
  ];
  // `toRepay` takes the separately asked sum only if it is a number other than zero: 1234567 wins,
  // while a missing sum, 0 or a text that isn't a number falls back to the loan's
  // `value_repayment`. Proofs and `docs_date` are paired by index, so both lists must keep the
  // same order.
  return {
    number: order.finance_number || order.invoice_number,
    invoice: order.invoice_number,
    numbers: [
      ...numbers,
      ['Tenggat Waktu', formatDate(loan.due_date, 'YYYY-MM-DD') || '-'],
    ] as Row[],
    amounts,
    toRepay: rupiah(
      Number(repayment?.value_repayment) ? repayment?.value_repayment : loan.value_repayment,
    ),
    paidOut: rupiah(order.paid_to_seller),
    bank: [
      ['Nama Bank', bank?.name || '-'],
      ['Nama Rekening', bank?.account_name || '-'],
      ['Cabang', bank?.branch || '-'],
      ['No. Rekening', bank?.account_number || '-'],
    ] as Row[],
    parties: [
      ['Penjual', order.seller_name || order.seller?.name || ''],
      ['Pemberi Pinjaman', loan.vendor_name ?? ''],
      ['Pembeli', order.buyer_name || order.buyer?.name || ''],
    ] as Row[],
    proofs: (order.docs ?? []).map((uri, index) => ({
      uri,
      date: formatDate(order.docs_date?.[index], 'DD MMMM YYYY, HH:mm'),
    })),
    history: (history ?? []).map(readStage),
  };
}

/** The notes say why a loan was refused. */
const readStage = ({ created_at, status, notes }: LoanHistoryEntry) => ({
  time: formatDate(created_at, 'DD MMMM YYYY, HH:mm'),
  stage: status ? historyStatus(status) : notes || '-',
  notes: status ? notes : undefined,
});
