import { onSignOut } from '../../../core/session/onSignOut';
import { useViewStore, viewStore } from '../../../core/state/viewStore';
import type { BuyerVoucher } from '../../../services/types/offline';

/** The vouchers that codes are looked up in: the first list that came since the sign-in. */
const known = viewStore<{ vouchers: readonly BuyerVoucher[] }>({ vouchers: [] });
onSignOut(() => known.set({ vouchers: [] }));

export const useKnownVouchers = () => useViewStore(known, ({ vouchers }) => vouchers);

export function keepVouchers(vouchers: readonly BuyerVoucher[] = []) {
  if (known.get().vouchers.length === 0) known.set({ vouchers });
}

/** Those whose code contains the text; a shorter text finds them all. */
export function withCode(vouchers: readonly BuyerVoucher[], text: string) {
  if (!isCode(text)) return vouchers;
  const wanted = text.toLowerCase();
  return vouchers.filter(({ voucher_code }) => voucher_code?.toLowerCase().includes(wanted));
}

export const isCode = (text: string) => text.length > 4;
