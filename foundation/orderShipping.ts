import { DIFF_STATUS } from './constants/finance';
import { self_shipment } from './constants/orders';

type PriceDifference = {
  status: '' | (typeof DIFF_STATUS)[keyof typeof DIFF_STATUS];
  nominal: number | '';
  description: string;
  containerColor: string;
  textColor: string;
};

const badge = (
  status: PriceDifference['status'],
  nominal: PriceDifference['nominal'],
  description = '',
  containerColor = '',
  textColor = '',
): PriceDifference => ({ status, nominal, description, containerColor, textColor });

/** How a subscription courier's price compares with what the buyer paid for shipping. */
export function getShipsubsDiffStatus(difference: number | null | undefined): PriceDifference {
  if (difference === 0) return badge('', 0, 'Harga Sama', '#E7E8E9', '#444B55');
  const nominal = Number(difference);
  if (nominal > 0) return badge(DIFF_STATUS.INCOME, nominal, 'Lebih Untung', '#DDF2E4', '#25974C');
  if (nominal < 0) return badge(DIFF_STATUS.LOSS, nominal, 'Kurang Bayar', '#FDE5E4', '#EE3124');
  return badge('', '');
}

/** The buyer's choice, and the seller's when a subscription courier delivers the order. */
type Shipment = {
  shipping_agency?: string | null;
  shipping_agency_name?: string | null;
  shipping_method_name?: string | null;
  shipping_agency_name_seller?: string | null;
  shipping_method_name_seller?: string | null;
  shipping_method_seller?: string | null;
};

export function getCourierName(shipment: Shipment | null | undefined): string {
  if (!shipment) return '';
  const agency = shipment.shipping_agency_name ?? '';
  const sellerAgency = shipment.shipping_agency_name_seller;
  if (sellerAgency) {
    return `${agency} - ${sellerAgency} (${shipment.shipping_method_name_seller ?? '-'})`;
  }
  return shipment.shipping_method_name ? `${agency} (${shipment.shipping_method_name})` : agency;
}

/** The order is for work: it is finished, not shipped. */
export const isServiceType = (order: { product_type?: string | number | null }) =>
  order.product_type === 'Jasa';

type Shipped = { shipment?: Shipment | null } | null | undefined;

/** The buyer left the delivery to the seller. */
export const isOwnCourier = (order: Shipped) =>
  self_shipment.includes(order?.shipment?.shipping_agency ?? '');

/** The buyer comes for the order: no courier has part in it. */
export const isCollected = (order: Shipped) => order?.shipment?.shipping_agency === 'pickup';

/** The seller is to deliver it, and does so by subscription. */
export const checkShippingSubscriptionOrder = (order: Shipped) =>
  isOwnCourier(order) && Boolean(order?.shipment?.shipping_method_seller);

export function getAttentionPickup(): string[] {
  return [
    'Penjemputan pesanan setelah pukul 12.00 berpotensi tidak dijemput pada hari yang sama.',
    'Pastikan nomor kontak dan Alamat penjemputan pesanan sudah sesuai.',
    'Pastikan pesanan sudah dikemas dengan baik.',
    'Tidak perlu memberikan ongkos kirim kepada kurir jika \nalamat tidak berubah.',
  ];
}
