/*
 * Opens file picking sheets from three buttons and prints what was picked as JSON. One open value
 * selects the sheet, and ModalFileTrx serves both the order and the tax case. Sending is imitated
 * with a timer that moves the flags from loading to success.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { ButtonMainLine } from '../../../components/buttons/ButtonMainLine';
import { ModalFile } from '../../../components/upload/ModalFile';
import { ModalFileTrx } from '../../../components/upload/ModalFileTrx';
import { Group } from '../Group';

type Sheet = 'general' | 'order' | 'tax';

/**
 * Spread before each change so that the flags left over from an earlier send are cleared.
 */
const IDLE = { isLoading: false, isSuccess: false, isError: false };

export function Pickers() {
  const [open, setOpen] = useState<Sheet>();
  const [pick, setPick] = useState('');
  const [sending, setSending] = useState(IDLE);
  const close = () => setOpen(undefined);
  // Closes the sheet, then shows the result. JSON.stringify drops undefined properties, so without
  // a date the text holds only picked.
  const take = (picked: unknown, date?: string) => {
    close();
    setPick(JSON.stringify({ picked, date }));
  };
  // Does what take does, then reports isLoading for 1500 ms and isSuccess after that. The success
  // flag stays set until the next send.
  const send = (picked: unknown, date?: string) => {
    take(picked, date);
    setSending({ ...IDLE, isLoading: true });
    setTimeout(() => setSending({ ...IDLE, isSuccess: true }), 1500);
  };
  return (
    <Group title="ModalFile, ModalFileTrx">
      <ButtonMainLine title="Pilih file" onPress={() => setOpen('general')} />
      <ButtonMainLine title="Pilih dokumen pesanan" onPress={() => setOpen('order')} />
      <ButtonMainLine title="Pilih faktur pajak" onPress={() => setOpen('tax')} />
      <Text>{pick}</Text>
      <ModalFile open={open === 'general'} onSwipeComplete={close} onSelectDocument={take} />
      <ModalFileTrx
        open={open === 'order' || open === 'tax'}
        isModalPajak={open === 'tax'}
        onSwipeComplete={close}
        onSelectFile={take}
        onSelectDocument={send}
        data={sending}
      />
    </Group>
  );
}
