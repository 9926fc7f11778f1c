import { getDocumentAsync } from 'expo-document-picker';
import { Directory, File, Paths } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { os } from '../app/os';
import { permissions } from '../app/permissions';
import { randomId } from '../storage/randomId';
import { overModals } from '../views/modals';
import { isWebAddress } from '../web/WebView.types';
import {
  documentOf,
  DOCUMENT_TYPES,
  fileGone,
  fileUnwanted,
  isKept,
  keptAddress,
  safeFileName,
  typeOf,
  type Files,
  type PickedFile,
} from './files.types';
import { fetchFile } from './phoneFiles';
import { fitPicture } from './phonePictures';
import { readablePictures } from './readablePictures';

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

/** Of a file's address, as the other library takes it. */
const pathOf = (uri: string) => decodeURIComponent(uri.replace(/^file:\/\//, ''));

/** What Android calls a file's type; it doesn't see one behind every name. */
const mimeType = ({ name, type }: File) => typeOf({ name, type });

/** Put first, it holds for the whole page: the converter of iOS would run its scripts. */
const NO_SCRIPTS =
  '<!doctype html><meta http-equiv="Content-Security-Policy" content="script-src \'none\'">';

export const files: Files = {
  async pick({ types, multiple = false, maxBytes }) {
    const type = types.map((kind) => DOCUMENT_TYPES[kind]);
    const options = { type, multiple, copyToCacheDirectory: true };
    const pick = await overModals(() => getDocumentAsync(options)).catch(() => undefined);
    const taken: (PickedFile | undefined)[] = [];
    const assets = pick?.assets ?? [];
    for (const { name, uri, mimeType } of assets) {
      const picked = { uri, fileName: name, type: typeOf({ name, type: mimeType }) };
      taken.push(await fitPicture(picked, { maxBytes }));
    }
    const names = assets.map(({ name }) => name);
    return readablePictures(taken, names)?.map(documentOf) ?? null;
  },
  async keep({ uri, name, fileName }) {
    if (isKept(uri)) return uri;
    const address = keptAddress(randomId(), name ?? fileName ?? 'file');
    const target = fileAt(address);
    target.parentDirectory.create({ intermediates: true });
    // People's papers belong in no backup. Android's is off for the whole app.
    if (os === 'ios')
      await ReactNativeBlobUtil.ios.excludeFromBackupKey(KEPT.uri.replace('file://', ''));
    await new File(uri).copy(target);
    return address;
  },
  async forget(uri) {
    if (isKept(uri) && fileAt(uri).exists) fileAt(uri).parentDirectory.delete();
  },
  async forgetAll() {
    if (KEPT.exists) KEPT.delete();
  },
  async read(uri) {
    if (isWebAddress(uri)) return fetchFile(uri);
    return fileAt(await files.locate(uri));
  },
  async locate(uri) {
    if (/^(https?|content|data|ph):/i.test(uri)) return uri;
    const file = fileAt(uri);
    if (!file.exists) throw fileGone();
    return file.uri;
  },
  async openExternal(uri) {
    const file = fileAt(uri);
    await overModals(() => file.preview({ mimeType: mimeType(file) }));
  },
  async toDownloads(uri, name) {
    const file = fileAt(uri);
    if (os === 'ios') return file.uri;
    // Before Android 10 the folder takes nothing without it.
    await permissions.ask('writeFiles');
    const { fs, MediaCollection } = ReactNativeBlobUtil;
    const entry = { name: safeFileName(name), parentFolder: '', mimeType: mimeType(file) };
    const address = await MediaCollection.createMediafile(entry, 'Download');
    // Before Android 10 it is a plain file, and the library would write to one named by its address.
    if (address.startsWith('file:')) await fs.cp(pathOf(file.uri), pathOf(address));
    else await MediaCollection.writeToMediafile(address, pathOf(file.uri));
    return address;
  },
  async htmlToPdf({ html, name }) {
    const { uri } = await printToFileAsync({ html: NO_SCRIPTS + html });
    const file = new File(Paths.cache, `${safeFileName(name)}.pdf`);
    await new File(uri).move(file, { overwrite: true });
    return file.uri;
  },
  async download({ url, name, isWanted = () => true }) {
    const file = await fetchFile(url, safeFileName(name));
    if (!isWanted()) {
      file.parentDirectory.delete();
      throw fileUnwanted();
    }
    const address = await files.toDownloads(file.uri, name);
    if (address !== file.uri) file.parentDirectory.delete();
    return address;
  },
};
