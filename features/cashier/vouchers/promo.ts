import { toDate } from '../../../foundation/dates';
import type { BuyerVoucher, PromoCheckResult } from '../../../services/types/offline';

/** What an applied voucher takes off. */
export const discountOf = ({ data }: PromoCheckResult) =>
  data?.discount_applied || data?.discount_max || 0;

/** The total less the discount; nothing where the sale is too small for the voucher. */
export function reducedTotal(total: number, promo: PromoCheckResult | undefined) {
  if (!promo || total < (promo.data?.minimum_transaction ?? 0)) return undefined;
  return Math.max(0, Math.floor(total - discountOf(promo)));
}

const MINUTE = 60_000;

/** How long a voucher is still valid; '' where that is over or unknown. */
export function getRemain(end_time: BuyerVoucher['end_time']): string {
  const minutes = Math.floor(((toDate(end_time)?.getTime() ?? 0) - Date.now()) / MINUTE);
  if (minutes < 0) return '';
  const hours = Math.floor(minutes / 60);
  const [day, hour, minute] = [Math.floor(hours / 24), hours % 24, minutes % 60];
  return `Berlaku hingga ${day} hari lagi/${hour} jam lagi/${minute} menit lagi`;
}
