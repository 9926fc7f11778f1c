/*
 * Shows the headers and the search fields. Headers is static and varies the title's length, the
 * right-hand button and the border. Searches keeps two texts apart: one typed into a controlled
 * field, the other reported by a field that is given a debounce and no value.
 */
import { useState } from 'react';
import { NavSearch } from '../../../components/featureModal';
import {
  FormTextSearch,
  FormTextSearchLoan,
  HeaderComponent,
  InputTextSearch,
} from '../../../components/form';
import { Header } from '../../../components/headers/Header';
import { Text } from '../../../components/primitive';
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

export function Searches() {
  // Controls the first field. Clearing it, by the close button or by typing, makes the text empty
  // and brings up the error "Isi dahulu"; one character removes it again.
  const [text, setText] = useState('Beras');
  // Holds what the second field last passed on, printed in quotes below it so that an empty report
  // is visible too, as is the effect of the debounce of 350.
  const [reported, setReported] = useState('');
  return (
    <Group title="InputTextSearch, FormTextSearch, FormTextSearchLoan">
      <InputTextSearch
        value={text}
        onChangeText={setText}
        onClosePress={() => setText('')}
        placeholder="Cari produk"
        errorMessage={text === '' ? 'Isi dahulu' : ''}
      />
      <InputTextSearch isLoading debounce={350} onChangeText={setReported} placeholder="Cari" />
      <Text h5>{`Dicari: "${reported}"`}</Text>
      <FormTextSearch bordered placeholder="Cari kategori" />
      <FormTextSearch isSearchPressed placeholder="Buka pencarian" />
      <FormTextSearchLoan placeholder="Cari pinjaman" />
    </Group>
  );
}
