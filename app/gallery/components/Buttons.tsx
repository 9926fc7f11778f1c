/*
 * Lays out the button components in their states: plain, inverse, disabled, loading, with icons
 * and with badges. Most are static and have no handler. Two pieces of state make the rest respond:
 * the selected options of the multiple choice, and the name of the menu entry last pressed, which
 * is printed below the menu's row.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  ButtonCard,
  ButtonDescription,
  ButtonDropdown,
  ButtonIcon,
  ButtonListCheck,
  ButtonMain,
  ButtonMainLine,
  ButtonPayment,
  ButtonText,
} from '../../../components/basic';
import { ButtonHorizontal } from '../../../components/form';
import { IconBell, IconFile, IconKebab } from '../../../foundation/icons';
import { Group } from '../Group';

/**
 * Longer than a phone is wide, to show how a label wraps or is cut, with an icon on the left and
 * on the right.
 */
const LONG = 'Terima Pesanan dan Kirim Sekarang Juga ke Pembeli di Luar Kota';
/**
 * Without the const assertion 'row' and 'center' would widen to string, and the style prop would
 * refuse the object.
 */
const ROW = { flexDirection: 'row', alignItems: 'center', gap: 24 } as const;

export function Buttons() {
  // The selection is a list of objects with a value, and option 1 is selected from the start. A
  // press toggles by value: from [1], pressing 2 gives [1, 2], and pressing 1 then gives [2]. The
  // updater receives the current list, so quick presses in a row do not overwrite each other.
  // Newly selected items go to the end, in order of pressing.
  const [chosen, setChosen] = useState<{ value: string }[]>([{ value: '1' }]);
  // Empty until a menu entry is pressed, and while it is empty no result line is drawn.
  const [pressed, setPressed] = useState('');
  // The names serve as labels and also as the result, so the text that appears below the row tells
  // which entry's handler ran.
  const menu = ['Unduh Laporan', 'Riwayat Laporan'].map((name) => ({
    name,
    // Stores the name closed over by this entry; pressing the same entry twice leaves the state
    // unchanged.
    onPress: () => setPressed(name),
  }));
  return (
    <>
      <Group title="ButtonMain">
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <ButtonMain inverse title="Batal" />
          <ButtonMain title="Terima Pesanan" />
        </View>
        <ButtonMain title={LONG} iconLeft={<IconFile color="#FFFFFF" />} />
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <ButtonMain title="Disabled" disabled />
          <ButtonMain title="Disabled" disabled inverse />
        </View>
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <ButtonMain title="Memuat" isLoad />
          <ButtonMain title="Memuat" isLoad inverse />
        </View>
      </Group>
      <Group title="ButtonMainLine">
        <ButtonMainLine title="Tutup" customLogo={<IconFile />} />
        <ButtonMainLine title={LONG} iconRight={<IconFile />} />
        <ButtonMainLine title="Disabled" disabled />
      </Group>
      <Group title="ButtonIcon">
        <View style={ROW}>
          <ButtonIcon icon={<IconBell />} label="Notifikasi" showBadge counter={9} />
          <ButtonIcon icon={<IconBell />} label="Notifikasi" showBadge counter={100} />
          <ButtonIcon icon={<IconBell />} label="Notifikasi" miniBadge />
          <ButtonIcon icon={<IconBell />} label="Notifikasi" disabled />
          <ButtonIcon icon={<IconBell />} label="Notifikasi" isLoading />
        </View>
      </Group>
      <Group title="ButtonText, ButtonDropdown, ButtonCard">
        <View style={ROW}>
          <ButtonText title="Lihat Detail" />
          <ButtonDropdown icon={<IconKebab />} menu={menu} />
          <ButtonCard title="Galeri" />
        </View>
        {pressed !== '' && <ButtonText title={pressed} />}
      </Group>
      <Group title="ButtonDescription, ButtonListCheck, ButtonPayment">
        {['1', '2'].map((value) => (
          <ButtonDescription
            key={value}
            multiple
            value={value}
            title={`Pilihan ${value}`}
            description="Keterangan pilihan"
            selectedItem={chosen}
            onPress={() =>
              setChosen((now) =>
                now.some((item) => item.value === value)
                  ? now.filter((item) => item.value !== value)
                  : [...now, { value }],
              )
            }
          />
        ))}
        <ButtonDescription title="Satu pilihan" selectedItem semiBold />
        <ButtonListCheck title="Jakarta" active />
        <ButtonPayment title="Transfer Bank" active />
      </Group>
      <Group title="ButtonHorizontal">
        <ButtonHorizontal secondaryTitle="Kembali" primaryTitle="Simpan" />
        <ButtonHorizontal secondaryTitle="Kembali" primaryTitle="Simpan" disabled />
        <ButtonHorizontal secondaryTitle="Kembali" primaryTitle="Simpan" loading />
      </Group>
    </>
  );
}
