import { getDocumentAsync } from 'expo-document-picker';
import { Directory, File, Paths } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import ReactNativeBlobUtil from 'react-native-blob-util';
import {
  DOCUMENT_TYPES,
  fileGone,
  fileUnreadable,
  isKept,
  keptAddress,
  safeFileName,
  typeOf,
  type Files,
} from './files.types';
import { os } from './os';
import { randomId } from './randomId';

export type { DocumentKind, PickedDocument, PickedFile } from './files.types';
export { isKept, safeFileName } from './files.types';

/** One folder for each kept file. */
const KEPT = new Directory(Paths.document, 'kept');

/** The folder's own address changes when the system moves the app, so drafts don't hold it. */
function fileAt(uri: string): File {
  if (!isKept(uri)) return new File(uri);
  const [id = '', name = ''] = uri.slice('kept://'.length).split('/');
  return new File(KEPT, id, decodeURIComponent(name));
}

async function fetchTo(url: string, name: string): Promise<File> {
  // With a new folder for each download the file can bear its plain name without meeting another
  // of that name. It also lets `download` remove the folder as a whole.
  const folder = new Directory(Paths.cache, randomId());
  folder.create();
  return File.downloadFileAsync(url, new File(folder, name));
}

/** Put first, it holds for the whole page: the converter of iOS would run its scripts. */
const NO_SCRIPTS =
  '<!doctype html><meta http-equiv="Content-Security-Policy" content="script-src \'none\'">';

export const files: Files = {
  async pick({ types, multiple = false }) {
    const type = types.map((kind) => DOCUMENT_TYPES[kind]);
    const pick = await getDocumentAsync({ type, multiple, copyToCacheDirectory: true }).catch(
      () => undefined,
    );
    // Backing out and a picker that fails both end here as null.
    if (!pick?.assets?.length) return null;
    return pick.assets.map(({ uri, name, size, mimeType }) => ({
      name,
      size,
      type: typeOf({ name, type: mimeType }),
      uri,
      fileCopyUri: uri,
    }));
  },
  async keep({ uri, name, fileName }) {
    // Keeping a kept file again makes no second copy.
    if (isKept(uri)) return uri;
    const address = keptAddress(randomId(), name ?? fileName ?? 'file');
    const target = fileAt(address);
    // On the first call this makes KEPT as well, which has to exist before iOS can mark it and
    // before the copy can land in it.
    target.parentDirectory.create({ intermediates: true });
    // People's papers belong in no backup. Android's is off for the whole app.
    if (os === 'ios')
      await ReactNativeBlobUtil.ios.excludeFromBackupKey(KEPT.uri.replace('file://', ''));
    await new File(uri).copy(target);
    return address;
  },
  async forget(uri) {
    // The folder goes with its file, as it holds no other. Addresses that aren't kept are left
    // alone, and a second call finds nothing to delete.
    if (isKept(uri) && fileAt(uri).exists) fileAt(uri).parentDirectory.delete();
  },
  async forgetOthers(uris) {
    // Folder names are compared, which are the random ids from `keep`. With an empty list every
    // kept file is deleted.
    const kept = new Set(uris.filter(isKept).map((uri) => fileAt(uri).parentDirectory.name));
    if (!KEPT.exists) return;
    for (const entry of KEPT.list()) if (!kept.has(entry.name)) entry.delete();
  },
  async read(uri) {
    if (/^https?:/i.test(uri)) {
      const answer = await fetch(uri).catch(() => undefined);
      if (!answer?.ok) throw fileUnreadable();
      return answer.blob();
    }
    return fileAt(await files.locate(uri));
  },
  async locate(uri) {
    if (/^(https?|content|data|ph):/i.test(uri)) return uri;
    const file = fileAt(uri);
    if (!file.exists) throw fileGone();
    return file.uri;
  },
  async openExternal(uri) {
    await fileAt(uri).preview();
  },
  async toDownloads(uri, name) {
    const file = fileAt(uri);
    const target = safeFileName(name);
    if (os === 'ios') {
      const copy = new File(Paths.document, target);
      await file.copy(copy, { overwrite: true });
      return copy.uri;
    }
    const path = decodeURIComponent(file.uri.replace(/^file:\/\//, ''));
    const entry = { name: target, parentFolder: '', mimeType: file.type };
    return ReactNativeBlobUtil.MediaCollection.copyToMediaStore(entry, 'Download', path);
  },
  async htmlToPdf({ html, name }) {
    const { uri } = await printToFileAsync({ html: NO_SCRIPTS + html });
    // The printed file takes the caller's name here and replaces an earlier PDF of that name in
    // the cache.
    const file = new File(Paths.cache, `${safeFileName(name)}.pdf`);
    await new File(uri).move(file, { overwrite: true });
    return file.uri;
  },
  async download({ url, name }) {
    const file = await fetchTo(url, safeFileName(name));
    const address = await files.toDownloads(file.uri, name);
    file.parentDirectory.delete();
    return address;
  },
};
