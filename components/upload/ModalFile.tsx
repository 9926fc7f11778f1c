import type { PickedFile } from '../../platform/files/files';
import type { MediaPickResult } from '../../platform/files/media';
import { FileSourceSheet } from './FileSourceSheet';
import { takeDocuments, takePhotos, type PhotoSource } from './takeFiles';

type ModalFileProps = {
  open?: boolean;
  onSwipeComplete?: () => void;
  /** How many photos the gallery lets the seller choose, 1 when left out. */
  maxFile?: number;
  /** Only pictures among the documents, no PDFs. */
  justImage?: boolean;
  hideDocument?: boolean;
  isLoading?: boolean;
} & (
  | { multiple?: false; onSelectDocument?: (pick: PickedFile[]) => void }
  | {
      /** Several documents; photos then come as the whole result of their picker. */
      multiple: boolean;
      onSelectDocument?: (pick: PickedFile[] | MediaPickResult) => void;
    }
);

/** The general file picker. Backing out of camera or gallery closes it, and what was chosen before stays. */
export function ModalFile(props: ModalFileProps) {
  const { multiple, maxFile, justImage = false, hideDocument = false } = props;
  const hand = props.onSelectDocument as
    | ((pick: PickedFile[] | MediaPickResult) => void)
    | undefined;
  const photo = async (source: PhotoSource) => {
    const picked = await takePhotos(source, { multiple, maxFile });
    if (picked) hand?.(picked);
    else props.onSwipeComplete?.();
  };
  const document = async () => {
    const types = justImage ? (['images'] as const) : (['pdf', 'images'] as const);
    const picked = await takeDocuments({ types, multiple, maxMb: 5 });
    if (picked) hand?.(picked);
  };
  return (
    <FileSourceSheet
      open={props.open}
      onSwipeComplete={props.onSwipeComplete}
      isLoading={props.isLoading}
      onCamera={() => void photo('camera')}
      onGallery={() => void photo('gallery')}
      onDocument={hideDocument ? undefined : () => void document()}
    />
  );
}
