import { useEffect, useEffectEvent, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { IconFile } from '../../foundation/icons';
import { useColors } from '../../foundation/theme';
import type { PickedFile } from '../../platform/files/files';
import { UploadButton } from './UploadButton';
import { UploadError } from './UploadError';
import { UploadedFile } from './UploadedFile';

type FormUploadFileProps = {
  /** Null shows the upload button. */
  data?: readonly PickedFile[] | null;
  /** The caller opens its picker. */
  onPress?: () => void;
  /** Called by every close mark and for each file that is too large: the caller sets null. */
  deleteFile?: () => void;
  /** In MB; no size is tested without it. */
  maxFile?: number;
  maxFileErrorMsg?: string;
  /** Told for each file whether it is refused. */
  checkFailure?: (isRefused: boolean) => void;
  /** The size line stays when the file that was too large is gone. */
  isTKDN?: boolean;
  /** Replaces the upload button's look. */
  customStyles?: StyleProp<ViewStyle>;
  withOutBorderInside?: boolean;
};

const ACCEPTED = ['image/', 'application/pdf', 'application/msword'];
const isAccepted = ({ type = '' }: PickedFile) => ACCEPTED.some((kind) => type.includes(kind));

/** Shows chosen documents and pictures, and refuses those that are too large or of another type. */
export function FormUploadFile(props: FormUploadFileProps) {
  const { data, maxFile, isTKDN = false, maxFileErrorMsg } = props;
  const colors = useColors();
  const isTooLarge = ({ size = 0 }: PickedFile) =>
    maxFile !== undefined && size / 1_000_000 > maxFile;

  // Callers may build a new list at each render.
  const chosen = data?.map(({ uri, size, type }) => `${uri} ${size} ${type}`).join('\n');
  const [examined, setExamined] = useState({ chosen: '', wasTooLarge: false });
  if (chosen && chosen !== examined.chosen) {
    const last = data?.findLast((file) => isTooLarge(file) || isAccepted(file));
    setExamined({ chosen, wasTooLarge: last ? isTooLarge(last) : examined.wasTooLarge });
  }
  const report = useEffectEvent(() => {
    for (const file of data ?? []) {
      if (isTooLarge(file)) props.deleteFile?.();
      props.checkFailure?.(isTooLarge(file) || !isAccepted(file));
    }
  });
  useEffect(() => {
    if (chosen) report();
  }, [chosen]);

  const last = data?.at(-1);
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
