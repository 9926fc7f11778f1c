import type { SellerBankAccount } from '../../services/types/bank';

/** Money goes to a changed account already while the change waits for the admins. */
export function destination(account: SellerBankAccount): SellerBankAccount {
  const changed = Object.entries(account.changes?.new_data ?? {}).filter(([, value]) => value);
  return { ...account, ...Object.fromEntries(changed) };
}
