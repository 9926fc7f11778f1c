import type { ProductListItem } from '../../../services/types/product';

/** What a card says of the stock; `count` follows it in bold. */
export function stockText(product: ProductListItem, jasaActive: boolean) {
  const { product_type, stock, always_ready_stock, status } = product;
  if (jasaActive && product_type === 2) {
    return { text: status?.name === 'Aktif' ? 'Tersedia' : 'Tidak Tersedia' };
  }
  if (jasaActive && status?.name === 'Tidak Aktif') return { text: String(stock ?? '') };
  if (always_ready_stock) return { text: 'Stok selalu tersedia' };
  return stock === 0 ? { text: 'Stok Habis' } : { text: 'Tersisa ', count: stock };
}
