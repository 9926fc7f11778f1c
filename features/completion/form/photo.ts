import { selectToken } from '../../../core/session/selectors';
import type { Thunk } from '../../../core/state/appState';
import { noop } from '../../../foundation/values';
import { files, type PickedFile } from '../../../platform/files/files';
import type { ChosenFile } from '../types';

const ACCEPTED = ['image/png', 'image/jpg', 'image/jpeg'];
const LARGEST = 5_000_000;

const sizeOf = ({ size, fileSize }: PickedFile) => size ?? fileSize ?? 0;

export const hasWrongFormat = ({ type = '' }: PickedFile) => !ACCEPTED.includes(type);
export const isTooLarge = (picked: PickedFile) => sizeOf(picked) > LARGEST;

/** The photo with an address that also holds after the app has ended; null once the session has. */
export function keepPhoto(picked: PickedFile): Thunk<Promise<ChosenFile | null>> {
  return async (_, getState) => {
    const token = selectToken(getState());
    if (!token) return null;
    const { name = picked.fileName ?? 'foto.jpg', type = 'image/jpeg' } = picked;
    // A full device keeps nothing; the photo can still be sent in this run.
    const uri = await files.keep(picked).catch(() => picked.uri);
    if (selectToken(getState()) === token) return { name, type, uri, size: sizeOf(picked) };
    await files.forget(uri).catch(noop);
    return null;
  };
}
