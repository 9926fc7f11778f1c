/*
 * Builds the tax records of an account out of its trade. Each plan in USED that has an order
 * yields a serial number, which tellOrder is called with so that the order and the list go
 * together; the free numbers are appended after them. Both kinds come from the same small maker at
 * the end, so the count passed to it has to differ between them.
 */
import { daysAgo, daysAhead } from '../clock.ts';
import { type Nsfp, tellOrder } from '../efaktur.ts';
import type { Trade } from './account.types.ts';
import type { PlanName } from './plans.ts';
import type { Sertel } from './types.ts';

type Tax = {
  nsfp: Nsfp[];
  sertel: Sertel;
  /** Buyers have to agree to a cancellation, and get a voucher for it. */
  asksBuyers: boolean;
};

/** The orders whose tax invoice the marketplace made. The others' came from the seller. */
const USED: Partial<Record<PlanName, string>> = {
  billed: 'created',
  inBalance: 'created',
  inBalanceCompany: 'created',
  paidOutTempo: 'canceled',
  inPayout: 'pending_canceled',
  balanceFailed: 'failed',
};

/** Serial numbers: some used by orders that carry a tax invoice, five still free. */
export function tax(trade?: Trade): Tax {
  // A seller without a trade still has asksBuyers true; just the numbers and the sertel are empty.
  if (!trade) return { nsfp: [], sertel: {}, asksBuyers: true };
  const used = Object.entries(USED).flatMap(([plan, status], index): Nsfp[] => {
    // A plan without an order is skipped, but its index is spent, so the other numbers don't
    // shift: without inBalance, billed keeps nsfp-1 and inBalanceCompany keeps nsfp-3.
    const order = trade.orders.find((one) => one.plan === plan);
    if (!order) return [];
    const record: Nsfp = {
      ...nsfp(index + 1, status, order.updatedAt),
      error_message: status === 'failed' ? 'NPWP pembeli tidak ditemukan' : undefined,
      efaktur: {
        invoice_number: order.invoice_number,
        transaction_date: order.createdAt,
        invoice_date: order.updatedAt,
        cancellation_reason: status === 'canceled' ? ['Kesalahan Alamat'] : undefined,
      },
    };
    tellOrder(order, record);
    return [record];
  });
  // Counting from 21 leaves these ids clear of the used ones, which can't go beyond 6 with the six
  // plans above.
  const free = [21, 22, 23, 24, 25].map((count) => nsfp(count, 'available', daysAgo(90)));
  return {
    nsfp: [...used, ...free],
    sertel: {
      is_active: true,
      status_efaktur: 'APPROVED',
      revoke_data: false,
      upload_at: daysAgo(300),
      valid_to: daysAhead(430),
      expired: 430,
      subject_company_name: 'PT MAJU JAYA SENTOSA - 2024',
      npwp: '012345678901000',
      signer: 'Budi Santoso',
      signatory_position: 'Direktur',
      signing_location: 'Jakarta Selatan',
      signatory_type: 'PRIBADI',
    },
    asksBuyers: true,
  };
}

/**
 * Count 1 gives the id nsfp-1 and the serial number 0024000000001.
 */
const nsfp = (count: number, status: string, updated_at: string): Nsfp => ({
  _id: `nsfp-${count}`,
  serial_number: `00${24_000_000_000 + count}`,
  status,
  updated_at,
});
