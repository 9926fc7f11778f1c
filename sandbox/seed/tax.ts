import { daysAgo, daysAhead } from '../clock.ts';
import type { Trade } from './account.types.ts';
import type { NsfpRecord, Sertel } from './types.ts';

/** Serial numbers: some used by orders that carry a tax invoice, five still free. */
export function tax(trade?: Trade): { nsfp: NsfpRecord[]; sertel: Sertel } {
  if (!trade) return { nsfp: [], sertel: {} };
  const states = ['created', 'created', 'created', 'canceled', 'pending_canceled', 'failed'];
  const used = trade.orders
    .filter(({ is_tax_invoice_exists }) => is_tax_invoice_exists)
    .slice(0, states.length)
    .map((order, index): NsfpRecord => {
      const canceled = states[index] === 'canceled';
      return {
        ...nsfp(index + 1, states[index] ?? 'created'),
        error_message: states[index] === 'failed' ? 'NPWP pembeli tidak ditemukan' : undefined,
        efaktur: {
          invoice_number: order.invoice_number,
          transaction_date: order.createdAt,
          invoice_date: order.updatedAt,
          cancellation_reason: canceled ? ['Kesalahan Alamat'] : undefined,
        },
      };
    });
  const free = [21, 22, 23, 24, 25].map((count) => nsfp(count, 'available'));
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
  };
}

const nsfp = (count: number, status: string): NsfpRecord => ({
  _id: `nsfp-${count}`,
  serial_number: `00${24_000_000_000 + count}`,
  status,
});
