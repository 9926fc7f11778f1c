/*
 * Shows the order, loan and business number cards and the product carousel with fixed sample
 * records. The records share one timestamp and one long product name, so changing either affects
 * several cards.
 */
import { View } from 'react-native';
import { CarouselImageProduct } from '../../../components/featureModal';
import { CardLoanAvailable, CardNib, CardOffline } from '../../../components/form';
import { Group } from '../Group';

/**
 * Carries its own offset, so it marks the same instant on any device: 14:35 at +07:00 is 07:35
 * UTC.
 */
const NOW = '2026-03-02T14:35:00+07:00';
const NAME = 'Kursi Kantor Ergonomis Bahan Jaring dengan Sandaran Kepala dan Roda Karet';

/**
 * The amounts agree: 2 × 750_000 gives the price_total of 1_500_000.
 */
const SALE = {
  order_number: 'VK-260302-0001',
  order_date: NOW,
  status_id: 'Menunggu Pembayaran',
  payment_method: 'QRIS',
  price_total: 1_500_000,
  product: { name: NAME, quantity: 2, price_sub_total: 750_000, more_product: 3 },
};
/**
 * Drawn twice, once by default and once with type "apply-loan". Five vendors are given, so the
 * card has to deal with a longer row of icons.
 */
const LOAN = {
  vso: 'VSO-260302-0001',
  created_at: NOW,
  payment_remaining: 12,
  product: { name: NAME, quantity: 2, unit: ' Pcs', price_per_item: 750_000 },
  product_other_total: 3,
  users: { profile: { name: 'Sari Dewi' }, buyer: { name: 'PT Pembeli Maju' } },
  vendors: [{ icon: 'a' }, { icon: 'b' }, { icon: 'c' }, { icon: 'd' }, { icon: 'e' }],
};
const NIB = {
  status: 'NIB Sudah Disahkan',
  nomor_pengajuan: 'NIB-0001',
  createdAt: NOW,
  nama: ' Sari Dewi',
  nomor_induk: '3171234567890001',
  telp: '6281234567890',
};
const PICTURE = 'files.umkm.example/seed/product-tas-pandan.png';
/**
 * A video comes first, followed by the same picture twice, so asset_ref is not unique in this
 * list.
 */
const MEDIA = [
  { type: 'video', asset_ref: 'a' },
  { type: 'image', asset_ref: PICTURE },
  { type: 'image', asset_ref: PICTURE },
];

export function Cards() {
  return (
    <Group title="Cards">
      <CardNib data={NIB} />
      <CardOffline data={SALE} />
      <CardLoanAvailable data={LOAN} />
      <CardLoanAvailable type="apply-loan" data={LOAN} />
      <View style={{ marginHorizontal: -16 }}>
        <CarouselImageProduct data={MEDIA} />
      </View>
    </Group>
  );
}
