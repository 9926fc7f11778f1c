import { NavSearch } from '../../../components/featureModal';
import { HeaderComponent } from '../../../components/form';
import { Header } from '../../../components/headers/Header';
import { IconBell } from '../../../foundation/icons';
import { Group } from '../Group';

const NAV = { canGoBack: () => true, goBack: () => {} };
const LONG =
  'Detail Pesanan yang Namanya Jauh Lebih Panjang daripada Lebar Layar Ponsel Penjual Ini';

export function Headers() {
  return (
    <Group title="HeaderComponent, Header, NavSearch">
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
    </Group>
  );
}
