/*
 * Shows the upload fields with live picking and with fixed sample data. The photo, video and
 * document fields call the platform pickers and store the result in state, which flows back in
 * through data. The remaining fields show particular states, such as disabled, image error, a
 * large file or different document types.
 */
import { useState } from 'react';
import { FormUpload } from '../../../components/upload/FormUpload';
import { FormUploadFile } from '../../../components/upload/FormUploadFile';
import { files, type PickedFile } from '../../../platform/files/files';
import { media, type MediaAsset } from '../../../platform/files/media';
import { Group } from '../Group';

/**
 * Gives the fixed samples a press handler that changes nothing.
 */
const nothing = () => undefined;
const PICTURE = { uri: 'files.umkm.example/seed/product-tas-pandan.png', type: 'image/png' };
/**
 * The base for the other document samples, which spread it and override type and name.
 */
const PDF = {
  uri: 'https://files.umkm.example/seed/npwp.pdf',
  type: 'application/pdf',
  name: 'Nomor Pokok Wajib Pajak perusahaan.pdf',
};

export function Uploads() {
  // Each pick replaces the whole list, and a null result becomes []. Deleting filters by position:
  // with three photos, removing index 1 keeps those at 0 and 2.
  const [photos, setPhotos] = useState<MediaAsset[]>([]);
  // Deleting clears the whole list without looking at an index.
  const [video, setVideo] = useState<MediaAsset[]>([]);
  // Null stands for no documents here; the pick result is stored as it comes, and deleteFile goes
  // back to null.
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
