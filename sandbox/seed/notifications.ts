/*
 * Makes up the notices that an account starts with, from its trade. Notices of the first orders
 * come first, followed by fixed ones about promotions, stock, curation and maintenance. The two
 * groups are joined as they are, not sorted by time. An account without a trade gets an empty
 * list.
 */
import { daysAgo } from '../clock.ts';
import { drawn } from '../files.ts';
import type { Trade } from './account.types.ts';
import type { NotificationItem } from './types.ts';

/** Where a notice of an order leads: the app opens this address of the sellers' site itself. */
export const orderPage = (invoice: string) => `https://seller.umkm.example/order/${invoice}`;

export function notifications(trade?: Trade): NotificationItem[] {
  if (!trade) return [];
  const updates: NotificationItem[] = [
    {
      label: 'promo',
      title: 'Gratis Ongkir untuk Pembeli Baru',
      description: 'Ikuti program gratis ongkir dan jangkau lebih banyak pembeli bulan ini.',
      banner: drawn('banner-gratis-ongkir.png'),
      url: 'https://seller.umkm.example/promo/gratis-ongkir',
      hasRead: false,
    },
    {
      label: 'product',
      title: 'Stok Produk Hampir Habis',
      description: 'Stok Kemeja Batik Lengan Panjang tinggal 3. Segera perbarui stok Anda.',
      payload: { product_id: 'product-kemeja-batik' },
      hasRead: false,
    },
    {
      label: 'kurasi',
      title: 'Produk Lolos Kurasi',
      description: 'Tas Anyaman Pandan kini tampil di halaman produk pilihan.',
      hasRead: true,
    },
    {
      type: 'info',
      label: 'info',
      title: 'Pemeliharaan Sistem',
      description: 'Sistem akan dipelihara pada hari Minggu pukul 01.00 sampai 03.00 WIB.',
      hasRead: true,
    },
  ];
  // Takes the first six orders as they are listed, or fewer if there aren't as many. Status 5
  // alone gets the call to send and counts as read; any other status is announced as a new order.
  const news = trade.orders.slice(0, 6).map((order): NotificationItem => ({
    id: `order-${order.invoice_number}`,
    type: 'transaction',
    label: 'info',
    title: order.status_id === 5 ? 'Segera Kirim Pesanan' : 'Pesanan Baru',
    description: `${order.sales_order_number} dari ${order.buyer_name}`,
    createdAt: order.createdAt,
    hasRead: order.status_id === 5,
    url: orderPage(order.invoice_number),
  }));
  // The item is spread last so that its own values win: the maintenance notice keeps type 'info',
  // and the promotion keeps its url instead of null. The fixed notices are 1, 4, 7 and 10 days
  // old.
  return [
    ...news,
    ...updates.map((item, index) => ({
      id: `update-${index + 1}`,
      type: 'update',
      createdAt: daysAgo(index * 3 + 1),
      url: null,
      ...item,
    })),
  ];
}
