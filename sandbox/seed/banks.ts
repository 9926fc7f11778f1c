/*
 * Serves the payout pages of the sandbox with fixed data and one small check. The channels and the
 * income notices are constants, while the account check derives its answer from the number it is
 * given and keeps nothing between calls.
 */
import type { BankAccountCheck, PayoutChannel, SellerIncomeInfo } from './types.ts';

export const CHANNELS: PayoutChannel[] = [
  { channel_name: 'Bank Nusantara', channel_code: 'ID_NUSANTARA' },
  { channel_name: 'Bank Cakrawala', channel_code: 'ID_CAKRAWALA' },
  { channel_name: 'Bank Samudra Raya', channel_code: 'ID_SAMUDRA' },
  { channel_name: 'Bank Amanah Syariah', channel_code: 'ID_AMANAH' },
  { channel_name: 'Bank Pembangunan Jawa', channel_code: 'ID_BPJAWA' },
];

/** The banks know every number of ten digits and more, and take their time over this one. */
const SLOW_NUMBER = '9999999999';

/**
 * The holder is not looked up but echoed in capitals. '1234567890' gives COMPLETED and found;
 * '12345' gives COMPLETED, not found, with an empty name. SLOW_NUMBER has ten digits, so it is
 * PENDING and found at once.
 */
export function checkAccount(number: string, holder: string): BankAccountCheck {
  const found = /^\d{10,}$/.test(number);
  return {
    status: number === SLOW_NUMBER ? 'PENDING' : 'COMPLETED',
    bank_account_number: number,
    result: { is_found: found, account_holder_name: found ? holder.toUpperCase() : '' },
  };
}

export const INCOME_INFO: SellerIncomeInfo = {
  info: [
    { isActive: true, note: 'Penarikan saldo diproses pada hari kerja, maksimal 2x24 jam.' },
    { isActive: false, note: 'Penarikan saldo libur selama cuti bersama.' },
  ],
  promo: [
    {
      isActive: true,
      title: 'Gratis biaya penarikan',
      note: 'Berlaku untuk semua bank bulan ini.',
    },
  ],
};
