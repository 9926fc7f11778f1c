import { FormUpload } from '../../../components/form';
import type { ChosenFile } from '../types';
import type { DocumentKind, useFileChoice } from '../wizard/useFileChoice';

type PhotoProps = {
  photos: ReturnType<typeof useFileChoice>;
  kind: DocumentKind;
  title: string;
  file: ChosenFile | null;
  /** Until the number is complete. */
  disabled?: boolean;
};

/** The photo of a document. */
export function Photo({ photos, kind, title, file, disabled }: PhotoProps) {
  const remove = () => photos.onDeleteFile(kind);
  return (
    <FormUpload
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
