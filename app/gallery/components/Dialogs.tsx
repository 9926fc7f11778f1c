/*
 * Opens the form dialogs from buttons, one for each kind. A single ModalMain serves all kinds: the
 * state holds the key of the open one, and its props are looked up in KINDS. ModalSuccess has its
 * own flag, which it can also change itself through setOpened.
 */
import { useState, type ComponentProps } from 'react';
import { ButtonMain } from '../../../components/basic';
import { ModalMain, ModalSuccess } from '../../../components/form';
import { Group } from '../Group';

/**
 * Twelve repeats of one sentence, to make a description taller than a dialog would normally hold.
 */
const LONG = 'Pesanan tidak dapat diproses karena alamat pembeli belum lengkap. '.repeat(12);

/**
 * The key is both the button's title and the value kept in state, so an entry added here gets its
 * button without further changes.
 */
const KINDS: { [name: string]: ComponentProps<typeof ModalMain> } = {
  Gagal: { title: 'Terdapat Kesalahan', description: 'Server sedang gangguan' },
  Konfirmasi: { title: 'Hapus alamat?', description: 'Alamat akan dihapus.', isCancelable: true },
  Bertumpuk: { title: 'Batalkan?', type: 'vertical-action', isCancelable: true },
  Profil: { title: 'Lengkapi profil', description: LONG, type: 'geolocation-error' },
};

export function Dialogs() {
  // The empty string means closed. KINDS[''] is undefined, and spreading that adds no props, so
  // ModalMain stays mounted with visible false. The spread comes first, so visible and the two
  // close handlers win over anything in an entry.
  const [kind, setKind] = useState('');
  const [isDone, setDone] = useState(false);
  const close = () => setKind('');
  return (
    <>
      <Group title="ModalMain">
        {Object.keys(KINDS).map((name) => (
          <ButtonMain key={name} inverse title={name} onPress={() => setKind(name)} />
        ))}
        <ModalMain
          {...KINDS[kind]}
          visible={kind !== ''}
          onBackdropPress={close}
          onButtonPress={close}
        />
      </Group>
      <Group title="ModalSuccess">
        <ButtonMain title="Berhasil" onPress={() => setDone(true)} />
        <ModalSuccess
          showCancelBtn
          opened={isDone}
          setOpened={setDone}
          title="Data tersimpan"
          desc="Admin akan memeriksa dokumen Anda."
          btnText="Ke Dashboard"
          btnCancelText="Tutup"
          onPress={() => setDone(false)}
        />
      </Group>
    </>
  );
}
