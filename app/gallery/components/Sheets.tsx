/*
 * Demonstrates two kinds of bottom sheet, Sheet and WrapperModalSwipe, with short, long,
 * searchable and list content. One state value names the open sheet, so opening one replaces
 * another and close returns it to 'none'. The chosen line is shared by the titled and the long
 * sheet and outlives closing, so a choice made in one is marked in the other.
 */
import { useState } from 'react';
import { ButtonListCheck, ButtonMain, WrapperModalSwipe } from '../../../components/basic';
import { FormTextSearch } from '../../../components/form';
import { AppList } from '../../../components/list/AppList';
import { Text } from '../../../components/primitive';
import { Sheet } from '../../../components/sheets/Sheet';
import { Group } from '../Group';

/**
 * The numbering makes every line distinct, which lets the text serve as the React key, the list
 * key and the mark of the chosen line.
 */
const LINES = Array.from({ length: 60 }, (_, index) => `Pilihan ${index + 1}`);

export function Sheets() {
  const [open, setOpen] = useState<'none' | 'titled' | 'list' | 'long' | 'short'>('none');
  const [chosen, setChosen] = useState('');
  // Filters the titled sheet by a case-sensitive substring match. An empty text keeps all 60
  // lines, while "Pilihan 1" keeps 11: number 1 and numbers 10 to 19.
  const [text, setText] = useState('');
  // Closing resets only the open sheet; chosen and text keep their values.
  const close = () => setOpen('none');
  // The titled sheet's footer button stays disabled until a line is chosen. The sheet holding
  // AppList sets scrolls={false}, leaving the scrolling to the list. The long wrapper passes close
  // to every way out, whereas the short one passes only onButtonPress, so its button is the one
  // that closes it.
  return (
    <Group title="Sheet, WrapperModalSwipe">
      <ButtonMain inverse title="Lembar berjudul" onPress={() => setOpen('titled')} />
      <Sheet
        visible={open === 'titled'}
        title="Pilih Kurir"
        onClose={close}
        search={{ placeholder: 'Cari kurir', onChangeText: setText }}
        footer={<ButtonMain title="Pilih" disabled={!chosen} onPress={close} />}
      >
        {LINES.filter((line) => line.includes(text)).map((line) => (
          <ButtonListCheck
            key={line}
            title={line}
            active={line === chosen}
            onPress={() => setChosen(line)}
          />
        ))}
      </Sheet>
      <ButtonMain inverse title="Lembar dengan daftar" onPress={() => setOpen('list')} />
      <Sheet visible={open === 'list'} title="Riwayat" onClose={close} scrolls={false}>
        <AppList
          data={LINES}
          keyExtractor={(line) => line}
          renderItem={({ item }) => <Text h4>{item}</Text>}
        />
      </Sheet>
      <ButtonMain title="Lembar panjang" onPress={() => setOpen('long')} />
      <ButtonMain inverse title="Lembar pendek" onPress={() => setOpen('short')} />
      <WrapperModalSwipe
        visible={open === 'long'}
        withButtonLine
        isLoading
        onBackButtonPress={close}
        onBackdropPress={close}
        onSwipeComplete={close}
        onButtonLinePress={close}
        onButtonPress={close}
      >
        <FormTextSearch placeholder="Cari" />
        {LINES.map((line) => (
          <ButtonListCheck
            key={line}
            title={line}
            active={line === chosen}
            onPress={() => setChosen(line)}
          />
        ))}
      </WrapperModalSwipe>
      <WrapperModalSwipe visible={open === 'short'} height={300} onButtonPress={close}>
        <Text h4 style={{ padding: 16 }}>
          Hanya tombol yang menutup lembar ini.
        </Text>
      </WrapperModalSwipe>
    </Group>
  );
}
