import { NavSearch } from '../../../components/featureModal';
import { HeaderComponent, HeaderSearch } from '../../../components/form';
import { Header } from '../../../components/headers/Header';
import { IconBell, IconFavInActive } from '../../../foundation/icons';
import { Group } from '../Group';

const NAV = { canGoBack: () => true, goBack: () => {} };
const LONG =
  'Detail Pesanan yang Namanya Jauh Lebih Panjang daripada Lebar Layar Ponsel Penjual Ini';

export function Headers() {
  return (
    <Group title="HeaderComponent, Header, NavSearch, HeaderSearch">
      <HeaderComponent nav={NAV} title="Detail Pesanan" />
      <HeaderComponent nav={NAV} title={LONG} rightButton sideTitleText="Simpan" />
      <HeaderComponent
        title="Tanpa garis"
        borderless
        rightButton
        Icon={<IconBell />}
        sideTitleText="Notifikasi"
      />
      <Header title="Jadwal Operasional" buttonIcon={<IconBell />} iconLabel="Notifikasi" />
      <NavSearch title="Pinjaman Saya" />
      <HeaderSearch
        nav={NAV}
        title="Pilih Produk"
        placeholder="Cari nama produk"
        Icon={<IconFavInActive />}
        iconLabel="Favorit"
      />
    </Group>
  );
}
