/*
 * Adapts a chosen file to the upload field, which expects it as a one-element `assets` list with
 * `fileSize` in place of `size`. `kind` selects the document for choosing, removing and the error
 * shown; without a file the field gets null.
 */
import { FormUpload, type FormUploadProps } from '../../../components/upload/FormUpload';
import type { ChosenFile } from '../types';
import type { DocumentKind, useFileChoice } from '../wizard/useFileChoice';

type PhotoProps = Pick<FormUploadProps, 'ref'> & {
  photos: ReturnType<typeof useFileChoice>;
  kind: DocumentKind;
  title: string;
  value: ChosenFile | null;
  /** Until the number is complete. */
  disabled?: boolean;
};

export function Photo({ ref, photos, kind, title, value: file, disabled }: PhotoProps) {
  // One handler serves both of the upload field's delete props.
  const remove = () => photos.remove(kind);
  return (
    <FormUpload
      ref={ref}
      title={title}
      hasSymbol
      required
      data={file && { assets: [{ uri: file.uri, type: file.type, fileSize: file.size }] }}
      disabled={disabled}
      imageError={photos.errors[kind]}
      errorFormat={photos.errorFormat}
      onPress={() => photos.choose(kind)}
      onDeletePhoto={remove}
      deleteFile={remove}
    />
  );
}
