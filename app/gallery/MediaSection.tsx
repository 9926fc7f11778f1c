/*
 * Shows the upload fields, the photo fields and the sheets that ask where a file comes from.
 * Uploads and PhotoFields keep what was picked in local state and hand it back to the fields,
 * which makes them controlled. Pickers opens one of three sheets, prints what the sheet returned,
 * and imitates the sending of a document with a timer. Nothing is uploaded by the code here.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonMainLine } from '../../components/buttons/ButtonMainLine';
import { FormMain } from '../../components/fields/FormMain';
import { InputImageMain } from '../../components/media/InputImageMain';
import { FormUpload } from '../../components/upload/FormUpload';
import { FormUploadFile } from '../../components/upload/FormUploadFile';
import { ModalFile } from '../../components/upload/ModalFile';
import { ModalFileTrx } from '../../components/upload/ModalFileTrx';
import { type PickedFile, files } from '../../platform/files/files';
import { type MediaAsset, media } from '../../platform/files/media';
import { Group } from './Group';

/**
 * For fields that need a handler in order to look pressable but have nothing to do in the gallery.
 */
const nothing = () => undefined;
/**
 * Has no name or size, unlike what a picker may return; examples that depend on these add them by
 * spreading, as the one with fileSize 6_000_000 does.
 */
const PICTURE = { uri: 'files.umkm.example/seed/product-tas-pandan.png', type: 'image/png' };
/**
 * The base for the other document examples, which replace type and name to show another kind of
 * file. The long name shows how a row deals with text that does not fit.
 */
const PDF = {
  uri: 'https://files.umkm.example/seed/npwp.pdf',
  type: 'application/pdf',
  name: 'Nomor Pokok Wajib Pajak perusahaan.pdf',
};

/**
 * A new choice replaces the old one and is not added to it. When the gallery yields null or
 * undefined, the photo and video lists become empty, because those fields read data.assets as an
 * array; documents may stay null. Deleting a photo goes by position: removing index 1 of three
 * keeps those at 0 and 2. The void operators mark promises that are deliberately not awaited.
 */
export function Uploads() {
  const [photos, setPhotos] = useState<MediaAsset[]>([]);
  const [video, setVideo] = useState<MediaAsset[]>([]);
  const [documents, setDocuments] = useState<PickedFile[] | null>(null);
  return (
    <>
      <Group title="FormUpload">
        <FormUpload
          title="Foto produk"
          hasSymbol
          required
          withDesc
          multiple
          data={{ assets: photos }}
          onPress={() => void media.gallery({ limit: 5 }).then((picked) => setPhotos(picked ?? []))}
          onDeletePhoto={(index) => setPhotos(photos.filter((_, at) => at !== index))}
        />
        <FormUpload
          title="Video produk"
          hasSymbol
          type="video"
          data={{ assets: video }}
          onPress={() =>
            void media.gallery({ mediaType: 'video' }).then((picked) => setVideo(picked ?? []))
          }
          onDeletePhoto={() => setVideo([])}
        />
        <FormUpload title="Foto KTP" disabled />
        <FormUpload title="Foto NPWP" imageError errorFormat={false} onPress={nothing} />
        <FormUpload
          title="Foto NIB"
          data={{ assets: [{ ...PICTURE, fileSize: 6_000_000 }] }}
          onPress={nothing}
        />
        <FormUpload title="Dokumen" data={[PDF]} onPress={nothing} />
      </Group>
      <Group title="FormUploadFile">
        <FormUploadFile
          isTKDN
          maxFile={5}
          data={documents}
          onPress={() =>
            void files
              .pick({ types: ['pdf', 'images', 'xls'] })
              .then((picked) => setDocuments(picked))
          }
          deleteFile={() => setDocuments(null)}
        />
        <FormUploadFile data={[PDF, { ...PDF, type: 'application/msword', name: 'Akta.doc' }]} />
        <FormUploadFile data={[{ ...PDF, type: 'text/csv', name: 'Daftar.csv' }]} />
        <FormUploadFile data={[PICTURE]} />
      </Group>
    </>
  );
}

export function PhotoFields() {
  // Starts as null so that the required message is visible at once; it disappears when a photo is
  // set.
  const [one, setOne] = useState<MediaAsset[] | null>(null);
  // Starts with one picture out of the three allowed, so the field shows a filled place and still
  // has room.
  const [many, setMany] = useState<MediaAsset[] | null>([PICTURE]);
  return (
    <Group title="InputImageMain">
      <InputImageMain
        label="Foto NIB"
        hasSymbol
        required
        value={one}
        onImageChange={setOne}
        message={one ? undefined : 'Foto wajib diisi'}
        renderFooterImageViewing={() => (
          <View style={{ padding: 16 }}>
            <FormMain label="Nomor NIB" placeholder="13 angka" />
          </View>
        )}
      />
      <InputImageMain
        label="Foto dan video toko"
        hasSymbol
        isMultiple
        selectionLimit={3}
        mediaType="mixed"
        value={many}
        onImageChange={setMany}
      />
      <InputImageMain label="Mengunggah" value={[PICTURE]} selectionLimit={2} isLoading />
    </Group>
  );
}

/**
 * Which sheet is open; undefined stands for none. 'order' and 'tax' are the same component, told
 * apart by isModalPajak.
 */
type Sheet = 'general' | 'order' | 'tax';

/**
 * The spread of this before setting one flag keeps the three exclusive: a state is never loading
 * and successful at once.
 */
const IDLE = { isLoading: false, isSuccess: false, isError: false };

/**
 * The general sheet has a single result handler, take. The transaction sheet has two: a chosen
 * file goes to take, a chosen document to send, which also runs the loading and success states
 * passed back as data.
 */
export function Pickers() {
  const [open, setOpen] = useState<Sheet>();
  const [pick, setPick] = useState('');
  const [sending, setSending] = useState(IDLE);
  const close = () => setOpen(undefined);
  // Closes the sheet and prints the result. JSON.stringify drops undefined properties, so without
  // a date the text holds just the picked value.
  const take = (picked: unknown, date?: string) => {
    close();
    setPick(JSON.stringify({ picked, date }));
  };
  // Does what take does and then goes through the states of a request: loading at once, success
  // after 1.5 seconds. The success state stays until the next send.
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
