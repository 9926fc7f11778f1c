/*
 * Draws the field for chosen files out of what the caller holds, and reports presses back to it.
 * `data` comes in two shapes: the answer of a media picker, drawn by MediaPreviews, or a list of
 * documents, each drawn by DocumentPreview. Without media and without a list, Empty shows the
 * button and the messages of errors. No choice is stored here: a pick or a removal shows once the
 * caller passes new `data`.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { IconImage, IconVideo } from '../../foundation/icons';
import { dashed, makeStyles, outlined, useColors, useRoom } from '../../foundation/theme';
import type { PickedDocument } from '../../platform/files/files';
import type { MediaAsset, MediaPickResult } from '../../platform/files/media';
import { FileImage } from '../base/FileImage';
import { Press } from '../base/Press';
import { Field, type FieldProps } from '../fields/Field';
import { VideoPreview } from '../media/VideoPreview';
import { useVideoFrame } from '../media/useVideoFrame';
import { DocumentPreview } from './DocumentPreview';
import { RemoveMark } from './RemoveMark';
import { UploadButton } from './UploadButton';
import { SizeError, UploadError } from './UploadError';

export type FormUploadProps = Pick<FieldProps, 'ref'> & {
  data?: MediaPickResult | readonly PickedDocument[] | null;
  /** "video"; any other is for pictures. */
  type?: string;
  title?: string;
  /** A tag after the title: "Wajib" with `required`, else "Opsional". */
  hasSymbol?: boolean;
  /**
   * Changes the tag alone; nothing here checks that a file was chosen.
   */
  required?: boolean;
  withDesc?: boolean;
  /** The caller opens its picker. */
  onPress?: () => void;
  /**
   * Counts only while nothing is chosen: it disables the button and asks for the number that must
   * be filled in first.
   */
  disabled?: boolean;
  /**
   * Keeps an upload button above the chosen files, sets pictures small side by side and stops a
   * press on one from replacing it.
   */
  multiple?: boolean;
  /**
   * The index is the place in the picker's `assets`; lists of documents use `deleteFile` instead.
   */
  onDeletePhoto?: (index: number) => void;
  /** For the PDF of a list of documents. */
  deleteFile?: () => void;
  /** Replaces the dashed frame of the previews. */
  wrapperStyle?: StyleProp<ViewStyle>;
  /**
   * Shown by Empty alone, as are the errors of pictures, so the caller has to drop the refused
   * file for the message to appear.
   */
  videoError?: boolean;
  /** With `errorFormat` the picture's format was wrong, with `errorFormat` false its size. */
  imageError?: boolean;
  /**
   * Has three cases beside `imageError`: true tells of the format, false of the size over 5 MB,
   * and undefined shows neither message.
   */
  errorFormat?: boolean;
};

/**
 * The predicate is spelled out because Array.isArray alone doesn't separate a readonly array from
 * the rest of the union.
 */
const isList = (data: FormUploadProps['data']): data is readonly PickedDocument[] =>
  Array.isArray(data);

/** Shows the photos, the video or the documents that the seller chose. It opens no picker itself. */
export function FormUpload({ ref, ...props }: FormUploadProps) {
  const { data, type, hasSymbol, required, multiple = false } = props;
  // A canceled pick counts as none, even if it carries assets, and a list never has media. So at
  // most one of the two kinds of preview is drawn.
  const media = isList(data) || data?.didCancel ? undefined : data?.assets;
  const isEmpty = !isList(data) && !media?.length;
  return (
    <Field
      ref={ref}
      label={props.title}
      tags={hasSymbol ? [required ? 'Wajib' : 'Opsional'] : []}
      description={
        props.withDesc ? 'Format harus berupa JPG, PNG, PDF, dan ukuran maks. 5MB' : undefined
      }
    >
      <View style={{ gap: 8 }}>
        {isEmpty && <Empty {...props} />}
        {!isEmpty && multiple && <Upload type={type} onPress={props.onPress} />}
        {media?.length ? <MediaPreviews {...props} assets={media} /> : null}
        {isList(data) &&
          data.map((document, index) => (
            <DocumentPreview
              key={index}
              document={document}
              isVideo={type === 'video'}
              onPress={props.onPress}
              onDelete={props.deleteFile}
            />
          ))}
      </View>
    </Field>
  );
}

type UploadProps = Pick<FormUploadProps, 'type' | 'onPress' | 'disabled'>;

function Upload({ type, onPress, disabled }: UploadProps) {
  const colors = useColors();
  const isVideo = type === 'video';
  const Icon = isVideo ? IconVideo : IconImage;
  return (
    <UploadButton
      text={`Klik untuk upload ${isVideo ? 'video' : 'gambar'}`}
      icon={<Icon color={colors.textPlaceholder} />}
      onPress={onPress}
      disabled={disabled}
    />
  );
}

function Empty(props: FormUploadProps) {
  const { title, disabled = false, imageError = false, errorFormat } = props;
  // The title 'Foto KTP' asks for the KTP number; any other asks for the NPWP.
  const number = title === 'Foto KTP' ? 'KTP' : 'NPWP';
  return (
    <>
      <Upload type={props.type} onPress={props.onPress} disabled={disabled} />
      {props.videoError && <UploadError>Ukuran File melebihi 10MB</UploadError>}
      {imageError && errorFormat === false && <UploadError>Ukuran File melebihi 5MB</UploadError>}
      {imageError && errorFormat && (
        <UploadError>{'Hanya bisa upload file format jpeg,jpg,dan png! '}</UploadError>
      )}
      {disabled && (
        <UploadError>
          {`Silahkan input nomor ${number} terlebih dahulu sebelum upload foto`}
        </UploadError>
      )}
    </>
  );
}

/**
 * FormUpload passes `assets` only when there is at least one.
 */
type MediaPreviewsProps = FormUploadProps & { assets: readonly MediaAsset[] };

/** The chosen photos or videos, and whether the last of them is too large. */
function MediaPreviews(props: MediaPreviewsProps) {
  const { assets, type, multiple = false, onPress, wrapperStyle } = props;
  const styles = useStyles();
  const window = useRoom();
  const isVideo = type === 'video';
  const last = assets.at(-1);
  // Called for pictures too, as hooks must run in the same order at each render; they pass
  // undefined in place of an address.
  const poster = useVideoFrame(isVideo ? last?.uri : undefined);
  // On a window of 400 by 800 a small picture is about 65 by 80 and a large one 310 by 200.
  const small = { width: window.width * 0.162, height: window.height * 0.1 };
  const large = { width: window.width - 90, height: 200 };
  return (
    <>
      <View style={multiple && styles.row}>
        {assets.map(({ uri }, index) => (
          <View key={`${index} ${uri}`} style={wrapperStyle ?? styles.frame}>
            <View style={isVideo ? styles.video : styles.photo}>
              {isVideo ? (
                <VideoPreview uri={uri} poster={poster} />
              ) : (
                <Press
                  disabled={multiple}
                  onPress={onPress}
                  style={multiple && styles.light}
                  aria-label="Ganti gambar"
                >
                  <FileImage
                    source={{ uri }}
                    resizeMode={multiple ? 'cover' : 'contain'}
                    style={[styles.picture, multiple ? small : large]}
                  />
                </Press>
              )}
              <RemoveMark
                label={isVideo ? 'Hapus video' : 'Hapus gambar'}
                size={17}
                style={styles.remove}
                onPress={() => props.onDeletePhoto?.(index)}
              />
            </View>
          </View>
        ))}
      </View>
      <SizeError bytes={last?.fileSize} isVideo={isVideo} />
    </>
  );
}

const useStyles = makeStyles((c) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  frame: { ...dashed, padding: 8, borderColor: c.borderDark },
  photo: { alignSelf: 'center', maxWidth: '100%' },
  video: { width: '100%' },
  light: { ...outlined(c), borderRadius: 4, overflow: 'hidden' },
  picture: { maxWidth: '100%' },
  remove: { position: 'absolute', top: -6, right: -6 },
}));
