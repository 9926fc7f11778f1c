/*
 * Draws a field for chosen files: an upload button, a preview of each file, and error lines under
 * them. A text key built from uri, size and type tells one choice from the next. When that key
 * changes, the render stores a size verdict in state, and an effect then tells the caller about
 * each file. The list itself belongs to the caller, so a refused file leaves the screen only when
 * the caller passes new data.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconFile, IconPdf, IconWord } from '../../foundation/icons';
import { boxed, dashed, makeStyles, row, useColors, useRoom } from '../../foundation/theme';
import type { PickedFile } from '../../platform/files/files';
import { FileImage } from '../base/FileImage';
import { Press } from '../base/Press';
import { RemoveMark } from './RemoveMark';
import { UploadButton } from './UploadButton';
import { UploadError } from './UploadError';

type FormUploadFileProps = {
  /** Null shows the upload button. */
  data?: readonly PickedFile[] | null;
  /** The caller opens its picker. */
  onPress?: () => void;
  /** Called by the close mark, which shows only with it, and for each file that is too large. */
  deleteFile?: () => void;
  /** In MB; no size is tested without it. */
  maxFile?: number;
  maxFileErrorMsg?: string;
  /** Called for each file with whether it is refused. */
  checkFailure?: (isRefused: boolean) => void;
  /** The size line stays when the file that was too large is gone. */
  isTKDN?: boolean;
  /** Replaces the upload button's look. */
  customStyles?: StyleProp<ViewStyle>;
  withOutBorderInside?: boolean;
};

const ACCEPTED = ['image/', 'application/pdf', 'application/msword'];
/**
 * Matches by substring, and a file without a type is refused. A .docx has a MIME type that
 * contains none of the three, so it is refused too.
 */
const isAccepted = ({ type = '' }: PickedFile) => ACCEPTED.some((kind) => type.includes(kind));

/** Shows chosen documents and pictures, and refuses those that are too large or of another type. */
export function FormUploadFile(props: FormUploadFileProps) {
  const { data, maxFile, isTKDN = false, maxFileErrorMsg } = props;
  const colors = useColors();
  // A megabyte is 1,000,000 bytes and the limit itself passes: with maxFile 5, 5,000,000 bytes are
  // fine and 5,000,001 are not. A missing size counts as 0.
  const isTooLarge = ({ size = 0 }: PickedFile) =>
    maxFile !== undefined && size / 1_000_000 > maxFile;

  // Callers may build a new list at each render.
  const chosen = data?.map(({ uri, size, type }) => `${uri} ${size} ${type}`).join('\n');
  const [examined, setExamined] = useState({ chosen: '', wasTooLarge: false });
  // Setting state while rendering is allowed here because the stored key then equals chosen, which
  // ends the loop. An empty or absent list skips this, so the earlier verdict outlives the removal
  // of the file.
  if (chosen && chosen !== examined.chosen) {
    // Files that are neither too large nor accepted don't count. With maxFile 5, a 6 MB PDF
    // followed by a small text file still gives true. If no file counts, the old verdict stays.
    const last = data?.findLast((file) => isTooLarge(file) || isAccepted(file));
    setExamined({ chosen, wasTooLarge: last ? isTooLarge(last) : examined.wasTooLarge });
  }
  // An effect event reads the newest props, so callbacks that change at each render don't run the
  // effect again.
  const report = useEffectEvent(() => {
    for (const file of data ?? []) {
      // It passes no file or index, so the caller can't tell from the call which file was meant.
      if (isTooLarge(file)) props.deleteFile?.();
      props.checkFailure?.(isTooLarge(file) || !isAccepted(file));
    }
  });
  useEffect(() => {
    if (chosen) report();
  }, [chosen]);

  const last = data?.at(-1);
  // Undefined and an empty list draw neither button nor file; the button needs null. The format
  // error appears only if no file in the list is accepted.
  return (
    <View style={{ gap: 8 }}>
      {data === null && (
        <UploadButton
          text="Klik untuk upload dokumen"
          icon={<IconFile color={colors.textPlaceholder} />}
          onPress={props.onPress}
          style={props.customStyles}
        />
      )}
      {data?.map((file, index) => (
        <UploadedFile
          key={`${index} ${file.uri}`}
          file={file}
          isPlain={props.withOutBorderInside}
          onPress={props.onPress}
          onDelete={props.deleteFile}
        />
      ))}
      {((last && isTooLarge(last)) || (isTKDN && examined.wasTooLarge)) && (
        <UploadError>{maxFileErrorMsg ?? `File melebihi ${maxFile} MB`}</UploadError>
      )}
      {data && data.length > 0 && !data.some(isAccepted) && (
        <UploadError>Format lampiran tidak sesuai</UploadError>
      )}
    </View>
  );
}

type UploadedFileProps = {
  file: PickedFile;
  /** The picture's own box has no round corners. */
  isPlain?: boolean;
  onPress?: () => void;
  onDelete?: () => void;
};

/**
 * A name of 28 characters stays whole; one of 29 becomes its first 28 and three dots.
 */
const LONGEST_NAME = 28;

function UploadedFile({ file, isPlain = false, onPress, onDelete }: UploadedFileProps) {
  // The copy's address is preferred for the picture, and uri fills in when there is none.
  const { uri, fileCopyUri = uri, type = '', name = '' } = file;
  const styles = useStyles();
  const width = useRoom().width - 70;
  if (type.includes('image/')) {
    return (
      <View style={styles.frame}>
        <Press
          style={[styles.inside, !isPlain && styles.round]}
          onPress={onPress}
          aria-label="Ganti gambar"
        >
          <FileImage
            source={{ uri: fileCopyUri }}
            resizeMode="contain"
            style={[styles.picture, { width }]}
          />
        </Press>
        {onDelete && <RemoveMark label="Hapus file" onPress={onDelete} style={styles.corner} />}
      </View>
    );
  }
  // A type that is neither PDF nor Word still gets its row and name, just without an icon.
  return (
    <View style={styles.row}>
      <Press style={styles.file} onPress={onPress} aria-label={name}>
        {type.includes('application/pdf') && <IconPdf />}
        {type.includes('application/msword') && <IconWord />}
        <Text numberOfLines={1} style={styles.name}>
          {name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name}
        </Text>
      </Press>
      {onDelete && <RemoveMark label="Hapus file" onPress={onDelete} />}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  frame: { ...dashed, alignItems: 'center', padding: 8, borderColor: c.border },
  inside: { maxWidth: '100%', overflow: 'hidden' },
  round: { borderRadius: 8 },
  picture: { maxWidth: '100%', height: 350 },
  corner: { position: 'absolute', top: -8, right: -8 },
  row: { ...boxed, minHeight: 48, backgroundColor: c.containerInactive },
  file: { ...row, flex: 1, gap: 8, minHeight: 44 },
  name: { ...text.regular12, flexShrink: 1 },
}));
