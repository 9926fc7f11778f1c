import type { Outcome } from '../../core/state/outcome';
import type { SellerBankAccount } from '../../services/types/bank';
import type { PayoutAccount } from './types';

/**
 * Where income goes: to a changed account already while the change waits for the admins. Until they
 * have looked, the marketplace's word on its validity is about the one before.
 */
export function destination({ changes, ...stored }: SellerBankAccount): PayoutAccount {
  const changed = Object.entries(changes?.new_data ?? {}).filter(([, value]) => value);
  const isWaiting = changed.length > 0;
  const account = { ...stored, ...Object.fromEntries(changed) };
  const { account_name, account_number, bank_name, bank_code, is_valid } = account;
  const about = { account_name, account_number, bank_name, bank_code, not_have: !account_number };
  return { ...about, isWaiting, is_valid: isWaiting ? undefined : is_valid };
}

/** Whether the marketplace says that there is no account: any other refusal says nothing about it. */
export const lacksAccount = (outcome: Outcome) =>
  outcome.end === 'refused' && [400, 404].includes(Number(outcome.code));

/** What the seller has to know of the account; nothing when all is well. */
export function warningOf({ is_valid, isWaiting }: PayoutAccount) {
  if (isWaiting) return 'Rekening ini sedang diperiksa oleh Admin Vorna UMKM.';
  if (is_valid !== false) return undefined;
  return 'Rekening Anda salah. Silakan ubah nomor rekening Anda untuk melanjutkan proses penarikan dana pendapatan.';
}
