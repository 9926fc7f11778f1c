/*
 * Shows the notification, alert, feature, dialog and tax invoice modals, each opened from a
 * button. Modals and FeatureModals get their open name, close function and buttons from useSheets,
 * while Dialogs and TaxInvoice hold their own state. In both styles visibility is derived by
 * comparing state, and the callbacks lead back to a close function.
 */
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { ButtonMain } from '../../../components/basic';
import { ModalPriceBreakdown } from '../../../components/dialogs/ModalPriceBreakdown';
import {
  ModalAlert,
  ModalEmoji,
  ModalNPS,
  ModalNotification,
  ModalOrderLimit,
  ModalPreviewForm,
  ModalShare,
} from '../../../components/featureModal';
import { Modal, ModalMain, ModalSuccess } from '../../../components/form';
import { IllustrationGeneralWarning } from '../../../foundation/illustrations';
import { Group } from '../Group';
import { useSheets } from '../useSheets';

/**
 * Repeated eight times as the body of Modal to give it content that is long enough to test its
 * height.
 */
const TEXT =
  'Terdapat pembaruan pada sistem kami, untuk optimasi proses pencairan pendapatan silakan perbarui nomor rekening Anda.';

export function Modals() {
  // Each name has to match the string compared with open below, letter for letter, or its modal
  // never shows.
  const { open, close, buttons } = useSheets(
    'ModalNotification',
    'Bertumpuk',
    'ModalAlert',
    'ModalOrderLimit',
    'Modal',
  );
  // Shared by both ModalNotification samples, which differ only in visibility and in the headerOff
  // and isBtnVertical props. Each of the three callbacks just closes.
  const notice = {
    illustration: <Illustration source={IllustrationGeneralWarning} height={180} />,
    mainText: 'Perbarui Informasi Nomor Rekening',
    subText: TEXT,
    btnLeftTitle: 'Tutup',
    btnRightTitle: 'Ubah Rekening',
    onClose: close,
    onLeftPress: close,
    onRightPress: close,
  };
  return (
    <Group title="Modals">
      {buttons}
      <ModalNotification {...notice} isVisible={open === 'ModalNotification'} />
      <ModalNotification {...notice} isVisible={open === 'Bertumpuk'} headerOff isBtnVertical />
      <ModalAlert
        isVisible={open === 'ModalAlert'}
        title="Apply PO Financing"
        description={TEXT}
        onSubmitPress={close}
        onCancelPress={close}
        onClose={close}
      />
      <ModalOrderLimit visible={open === 'ModalOrderLimit'} onClose={close} />
      <Modal
        visible={open === 'Modal'}
        title="Detail Pengurus Perusahaan"
        buttonClose
        onClosePress={close}
        onSwipeComplete={close}
        body={<Text>{TEXT.repeat(8)}</Text>}
      />
    </Group>
  );
}

const PRODUCT = {
  _id: 'p1',
  name: 'Kopi Bubuk 1 Kg',
  price_before_ppn: 85_000,
  seller: { name: 'Toko Sari' },
};

export function FeatureModals() {
  // The names "NPS" and "Harga" are shorter than the components they open, so look at the
  // comparisons rather than at component names when changing them. ModalPreviewForm takes no part
  // in this and is rendered without props.
  const { open, close, buttons } = useSheets('NPS', 'ModalShare', 'ModalEmoji', 'Harga');
  return (
    <Group title="Feature modals">
      {buttons}
      <ModalNPS visible={open === 'NPS'} value={7} onClose={close} onSubmit={close} />
      <ModalShare visible={open === 'ModalShare'} data={PRODUCT} onClosePress={close} />
      <ModalEmoji visible={open === 'ModalEmoji'} onBackdropPress={close} />
      <ModalPreviewForm />
      <ModalPriceBreakdown visible={open === 'Harga'} setVisible={close} price={1_500_000} />
    </Group>
  );
}

/**
 * The sentence with its trailing space is 66 characters, so twelve copies give a description of
 * 792.
 */
const LONG = 'Pesanan tidak dapat diproses karena alamat pembeli belum lengkap. '.repeat(12);

/**
 * Each key is a button title and the value kept in kind; each entry holds the ModalMain props for
 * that variant. Adding an entry is enough to get a new button, placed in insertion order.
 */
const KINDS: { [name: string]: ComponentProps<typeof ModalMain> } = {
  Gagal: { title: 'Terdapat Kesalahan', description: 'Server sedang gangguan' },
  Konfirmasi: { title: 'Hapus alamat?', description: 'Alamat akan dihapus.', isCancelable: true },
  Bertumpuk: { title: 'Batalkan?', type: 'vertical-action', isCancelable: true },
  Profil: { title: 'Lengkapi profil', description: LONG, type: 'geolocation-error' },
};

export function Dialogs() {
  // The empty string means no dialog. KINDS[''] is undefined, and spreading undefined adds no
  // props, so the closed ModalMain is rendered without a title or description.
  const [kind, setKind] = useState('');
  // Separate from kind, so the success modal opens and closes independently of the dialogs.
  const [isDone, setDone] = useState(false);
  const close = () => setKind('');
  // The visibility and press props come after the spread, so no entry in KINDS can override them.
  // Choosing "Konfirmasi", for example, supplies its title, description and isCancelable, and kind
  // !== '' makes it visible.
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

export function TaxInvoice() {
  const [isOpen, setOpen] = useState(false);
  const [date, setDate] = useState<Date | null>(null);
  // An empty name means that no file is chosen. Changing the file stores a fixed sample name
  // without opening a picker, and resetting empties it, which disables the button again.
  const [file, setFile] = useState('');
  const [number, setNumber] = useState('');
  // Leaves the date, file and number untouched, so they survive closing and reopening.
  const close = () => setOpen(false);
  // All three conditions must hold before the button works: a file name, a date, and a number of
  // 16 or more characters. The length is the only check made on the number here.
  return (
    <Group title="ModalMain, isModalPajak">
      <ButtonMain inverse title="Faktur pajak" onPress={() => setOpen(true)} />
      <ModalMain
        isModalPajak
        iconCloseModal
        closeIconModal={close}
        visible={isOpen}
        title="Unggah Faktur Pajak"
        description="Pastikan nomor faktur sesuai."
        pickDocPajak={file}
        PDFName={file}
        onChangeFile={() => setFile('faktur-pajak-agustus.pdf')}
        resetFile={() => setFile('')}
        startDate={date}
        setStartDate={setDate}
        setNumberFakturPajak={setNumber}
        disableButton={!file || !date || number.length < 16}
        onBackdropPress={close}
        handlePajak={close}
      />
    </Group>
  );
}
