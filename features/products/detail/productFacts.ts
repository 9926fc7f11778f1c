import type { ProductDetail } from '../../../services/types/product';

export const EMPTY_STOCK = 'Kosong';

export function stockOf({ always_ready_stock, stock }: ProductDetail): string {
  if (always_ready_stock) return 'Stok selalu tersedia';
  return stock === 0 ? EMPTY_STOCK : `${stock ?? 0} Tersisa`;
}

/** What a courier counts: the parcel's weight, or what its size counts as when that is more. */
export function weightOf({ weight = 0, weight_volume, weight_unit }: ProductDetail): string {
  const volume = Number(weight_volume);
  const counted = volume >= Number(weight) ? volume.toFixed(2) : weight;
  return `${counted} ${weight_unit ?? ''}`;
}

export const sizeOf = ({ length = 0, width = 0, height = 0 }: ProductDetail) =>
  `${length}x${width}x${height}cm`;
