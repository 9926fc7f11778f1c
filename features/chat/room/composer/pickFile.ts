/*
 * Asks for the permission, opens the device's picker and turns its first result into a ChatFile.
 * Gallery and document picks go through a size check, which may give an error text in place of the
 * file; a photo skips it, as it is asked for at no more than 500 by 500.
 */
import {
  requestCameraPermission,
  requestStoragePermission,
} from '../../../../foundation/permissions';
import { validateMediaSize } from '../../../../foundation/validators';
import { files, type PickedFile } from '../../../../platform/files/files';
import { media } from '../../../../platform/files/media';
import type { ChatFile } from '../../types';

const LARGEST = 5_242_880;
const DOCUMENTS = ['pdf', 'xlsx', 'xls', 'docx', 'doc'] as const;

type Pick = { file?: ChatFile; error?: string };

/**
 * Name, size and type are each written under two keys, so both must change together; a missing
 * name becomes "file".
 */
const chatFile = (picked: PickedFile): ChatFile => {
  const name = picked.fileName ?? picked.name ?? 'file';
  const size = picked.fileSize ?? picked.size;
  const type = picked.type ?? '';
  return { uri: picked.uri, name, type, size, fileName: name, fileSize: size, mimeType: type };
};

function checked(label: string, picked: readonly PickedFile[] | null): Pick {
  const { error, message } = validateMediaSize(label, picked, LARGEST);
  if (error) return { error: message };
  const [first] = picked ?? [];
  return first ? { file: chatFile(first) } : {};
}

/** The three ways to attach something. Backing out gives nothing, and so does a picker's failure. */
export const PICKS = {
  async camera(): Promise<Pick> {
    await requestCameraPermission();
    const [photo] = (await media.camera({ maxWidth: 500, maxHeight: 500, quality: 0.5 })) ?? [];
    return photo ? { file: chatFile(photo) } : {};
  },
  async gallery(): Promise<Pick> {
    await requestStoragePermission();
    return checked('gambar', await media.gallery());
  },
  async document(): Promise<Pick> {
    await requestStoragePermission();
    return checked('file', await files.pick({ types: DOCUMENTS }));
  },
};

export async function pickFile(from: keyof typeof PICKS): Promise<Pick> {
  try {
    // Without this await a rejected pick would get past the catch and reach the caller.
    return await PICKS[from]();
  } catch {
    return {};
  }
}
