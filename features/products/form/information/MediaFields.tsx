/*
 * Puts together the upload fields of a product: photos, video and, for some services, supporting
 * documents. `media` brings the lists along with the handlers that change them, while the picker
 * of photos comes separately as `setImage`. Photos and documents share one grid, told apart by
 * `showImage`; the video has an upload of its own.
 */
import { Text, View } from 'react-native';
import { Field } from '../../../../components/fields/Field';
import { FormUpload } from '../../../../components/upload/FormUpload';
import { makeStyles } from '../../../../foundation/theme';
import type { ProductType } from '../../types';
import { nounOf } from '../opening';
import type { Places } from '../places';
import { Notice } from '../sections/Notice';
import type { MediaForm } from '../useProductMedia';
import { FormUploadFileInfo } from './FormUploadFileInfo';

/**
 * The number of tiles shown at the least, not a limit on entries: `withPhotos` keeps up to 10
 * photos, and the grid draws those beyond 5 without further slots.
 */
const SLOTS = 5;

export type MediaFieldsProps = {
  type: ProductType;
  /**
   * Adds the heading and moves the video's hint from the field's description to below the upload.
   * It is also needed for the documents, which show when the type is a service as well.
   */
  jasaActive: boolean;
  media: MediaForm;
  /** Opens the picker of photos. */
  setImage: () => void;
  marks: Places['marks'];
};

/** The product's photos and video, and a service's documents. */
export function MediaFields({ type, jasaActive, media, setImage, marks }: MediaFieldsProps) {
  const styles = useStyles();
  const noun = nounOf(type);
  return (
    <>
      {jasaActive && <Text style={styles.title}>{`Media ${noun}`}</Text>}
      <Field {...marks.photos} label={`Foto ${noun}`} tags={['Wajib']}>
        <View style={{ gap: 12 }}>
          <FormUploadFileInfo
            data={media.image}
            minimumFile={SLOTS}
            showImage
            onPress={setImage}
            onDeletePhoto={media.onDeletePhoto}
          />
          <Notice withoutIcon>
            Gambar yang diunggah pertama akan digunakan sebagai default image. Pilih hingga 5
            gambar. Produk wajib memiliki minimal 1 gambar. Resolusi min. 1000 x 1000 px, ukuran
            disarankan 1 MB (maksimal 5 MB), dengan format gambar JPG/PNG.
          </Notice>
        </View>
      </Field>
      <VideoField type={type} jasaActive={jasaActive} media={media} />
      {jasaActive && type.service.checked && (
        <Field
          label="File Pendukung"
          tags={['Optional']}
          description="Anda dapat melampirkan brosur, portofolio atau dokumen lainnya. Format .doc/excel/pdf (maksimal 10 MB)"
        >
          <FormUploadFileInfo
            data={media.supportedFile}
            minimumFile={SLOTS}
            onPress={media.selectFile}
            onDeletePhoto={media.deleteSupportedFile}
          />
        </Field>
      )}
    </>
  );
}

/**
 * Takes the props of `MediaFields` less the two that concern photos. `withVideo` turns a video
 * that is too large into `videoError` with a null `video`, so the upload needs both to tell a
 * refusal from an empty field.
 */
function VideoField({ type, jasaActive, media }: Omit<MediaFieldsProps, 'setImage' | 'marks'>) {
  const styles = useStyles();
  return (
    <Field
      label={`Video ${nounOf(type)}`}
      description={
        jasaActive ? undefined : 'Video maksimum 10MB dengan format MP4, MKV, WEBM, 3GP.'
      }
    >
      <View style={{ gap: 8 }}>
        <FormUpload
          type="video"
          data={media.video}
          videoError={media.videoError}
          onPress={media.setVideo}
          onDeletePhoto={media.onDeleteVidio}
        />
        {jasaActive && (
          <Text style={styles.info}>
            Video maksimum 10MB dengan format MPEG, MP4, AVI, Quicktime, dan lainnya.
          </Text>
        )}
      </View>
    </Field>
  );
}

const useStyles = makeStyles((c, text) => ({
  title: text.bold14,
  info: { ...text.regular12, color: c.textAshen },
}));
