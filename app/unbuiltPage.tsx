import { EmptyList } from '../components/list/EmptyList';
import { Page } from '../components/page/Page';
import { IlustrationProcess } from '../foundation/illustrations';

/** What the menus call the pages that they lead to. */
const TITLES: Record<string, string> = {
  'tab Transaksi': 'Transaksi',
  addProduct: 'Tambah Produk',
  managementFee: 'Biaya Transaksi',
};

/** The page in place of one that isn't built yet. */
export function unbuiltPage(name: string) {
  return function Unbuilt() {
    return (
      <Page title={TITLES[name] ?? 'Vorna UMKM'} contentStyle={{ justifyContent: 'center' }}>
        <EmptyList
          picture={IlustrationProcess}
          title="Segera hadir"
          description="Halaman ini sedang kami siapkan."
        />
      </Page>
    );
  };
}
