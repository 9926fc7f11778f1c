/*
 * Turns the message of a refused order action into text for the seller. A missing courier is
 * checked first, then the order's status, and an empty message gives a general sentence.
 */
import type { TransactionOrder } from '../../../services/types/order';

const TAX_INVOICE_ASKED = 35;

/** Why an order action failed, as the seller may read it. */
export function failureText(message: string, order?: TransactionOrder): string {
  // The match is case-sensitive and wins even for an order at status 35.
  if (message.includes('courier does not exist')) {
    return 'Mohon maaf terdapat kendala Kurir kosong silakan hubungi Customer Service Kami';
  }
  if (order?.status?.id === TAX_INVOICE_ASKED) {
    return 'Terjadi kendala dalam proses unggah dokumen melalui mobile. Silahkan mengakses website untuk melanjutkan proses unggah dokumen.';
  }
  return message || 'Terjadi kendala dalam memproses pesanan. Mohon untuk menghubungi Admin.';
}
