import { useEffect, useEffectEvent, useState } from 'react';
import { selectUser } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { files, type PickedFile } from '../../../platform/files/files';
import { media } from '../../../platform/files/media';
import { hasWrongFormat, isTooLarge, keepPhoto } from '../form/photo';
import type { ChosenFile } from '../types';
import type { Wizard } from './useCompletionForm';

export type DocumentKind = 'ktp' | 'npwp' | 'nib';

const IMAGE = { ktp: 'ktpImage', npwp: 'npwpImage', nib: 'nibImage' } as const;

const KINDS: readonly DocumentKind[] = ['ktp', 'npwp', 'nib'];

/** Small print is legible then, and three of them get through a slow line before the app gives up. */
const SIZE = { maxBytes: 2_000_000 };

/** The photos of the documents: where they come from, which are refused, and their removal. */
export function useFileChoice({ change }: Wizard) {
  const dispatch = useAppDispatch();
  const [uploadFor, setUploadFor] = useState<DocumentKind>();
  const [errors, setErrors] = useState({ ktp: false, npwp: false, nib: false });
  // Once a format was refused, later refusals speak of the format too.
  const [errorFormat, setErrorFormat] = useState(false);
  const close = () => setUploadFor(undefined);

  const hold = (kind: DocumentKind, file: ChosenFile | null) => change(IMAGE[kind], file);

  async function take(kind: DocumentKind, picked: PickedFile, isFormatTested: boolean) {
    const isWrongFormat = isFormatTested && hasWrongFormat(picked);
    const isRefused = isWrongFormat || isTooLarge(picked);
    if (isWrongFormat) setErrorFormat(true);
    setErrors((now) => ({ ...now, [kind]: isRefused }));
    hold(kind, isRefused ? null : await dispatch(keepPhoto(picked)));
  }

  async function takePhoto(pick: Promise<PickedFile[] | null>, isFormatTested: boolean) {
    const [picked] = (await pick) ?? [];
    if (picked && uploadFor) await take(uploadFor, picked, isFormatTested);
    close();
  }

  // The app may have ended behind the camera, and another seller may have signed in since.
  const { _id: user } = useAppSelector(selectUser);
  const purposeOf = (kind: DocumentKind) => (user ? `${user} ${kind}` : undefined);
  const takeLeft = useEffectEvent((purpose: string, photo: PickedFile) => {
    const kind = KINDS.find((one) => purposeOf(one) === purpose);
    if (kind) void take(kind, photo, false);
  });
  useEffect(() => {
    void media.left?.(SIZE).then((left) => left && takeLeft(left.purpose, left.photo));
  }, []);

  async function takeDocument() {
    const [picked] = (await files.pick({ types: ['images'], ...SIZE })) ?? [];
    // Nothing chosen: the seller may look elsewhere.
    if (!picked || !uploadFor) return;
    await take(uploadFor, picked, true);
    close();
  }

  return {
    errors,
    errorFormat,
    choose: setUploadFor,
    /** Only out of the form: what the marketplace keeps is replaced when the data are handed in. */
    remove: (kind: DocumentKind) => hold(kind, null),
    /** Of the sheet that asks where the photo comes from. */
    sheet: {
      open: uploadFor !== undefined,
      onSwipeComplete: close,
      onCamera: () => {
        const purpose = uploadFor && purposeOf(uploadFor);
        void takePhoto(media.camera({ ...SIZE, purpose }), false);
      },
      onGallery: () => void takePhoto(media.gallery(SIZE), true),
      onDocument: () => void takeDocument(),
    },
  };
}
