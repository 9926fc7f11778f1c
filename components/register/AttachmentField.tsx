import { useState } from 'react';
import { dashed, makeStyles } from '../../foundation/theme';
import { files, type PickedFile } from '../../platform/files/files';
import { Field, type FieldProps } from '../fields/Field';
import { FormUploadFile } from '../upload/FormUploadFile';
import { ModalFile } from '../upload/ModalFile';

type AttachmentFieldProps = Pick<FieldProps, 'ref' | 'label'> & {
  value: readonly PickedFile[] | null;
  /** A red frame while there is no file, with `message` under it. */
  error?: boolean;
  message?: string;
  onChange: (files: PickedFile[] | null) => void;
  /** Called with whether the chosen file can't be sent; it stays so until another is chosen. */
  onCheck: (isRefused: boolean) => void;
  /** The file can be replaced, not removed. */
  isKept?: boolean;
  /** In place of the usual words for a file over the limit. */
  tooLarge?: string;
  maxMb?: number;
  /** Only a document: the device's own picker opens at once. */
  isDocument?: boolean;
};

/** A required photo or document of a record, from the camera, the gallery or the device's files. */
export function AttachmentField({ ref, label, value, onChange, ...props }: AttachmentFieldProps) {
  const { error = false, message, onCheck, isKept = false, maxMb = 5, isDocument = false } = props;
  const styles = useStyles();
  const [isChoosing, setChoosing] = useState(false);
  const take = (chosen: PickedFile[]) => {
    setChoosing(false);
    onChange(chosen);
  };
  const choose = async () => {
    if (!isDocument) return setChoosing(true);
    const maxBytes = maxMb * 1_000_000;
    const picked = await files.pick({ types: ['pdf', 'images'], maxBytes });
    if (picked) onChange(picked);
  };
  return (
    <Field
      ref={ref}
      label={label}
      tags={['Wajib']}
      description={`Format harus berupa JPG, PNG, PDF, dan ukuran maks. ${maxMb}MB`}
      error={message}
      hasErrorIcon
    >
      <FormUploadFile
        data={value?.length ? value : null}
        isTKDN
        maxFile={maxMb}
        maxFileErrorMsg={props.tooLarge}
        customStyles={error ? styles.wrong : undefined}
        onPress={() => void choose()}
        deleteFile={isKept ? undefined : () => onChange(null)}
        checkFailure={onCheck}
      />
      <ModalFile
        open={isChoosing}
        onSwipeComplete={() => setChoosing(false)}
        onSelectDocument={take}
      />
    </Field>
  );
}

const useStyles = makeStyles((c) => ({
  wrong: { ...dashed, minHeight: 56, padding: 12, borderColor: c.danger },
}));
