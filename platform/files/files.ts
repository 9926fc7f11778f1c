import { randomId } from '../storage/randomId';
import { browserPage } from '../web/browserPage';
import { openPage } from '../web/openedPages';
import {
  documentOf,
  DOCUMENT_TYPES,
  fileGone,
  fileUnreadable,
  fileUnwanted,
  isKept,
  keptAddress,
  safeFileName,
  typeOf,
  type Files,
} from './files.types';
import { holdFile, heldFile } from './heldFiles';
import { keptFiles } from './keptFiles';
import { takePictures } from './pictures';
import { readablePictures } from './readablePictures';

export type { DocumentKind, PickedDocument, PickedFile } from './files.types';
export { isKept, safeFileName } from './files.types';

/** Where views of this page find the kept files that were shown already. */
const located = new Map<string, string>();

/**
 * A request that fails and an answer with an error status end alike, in the error for an
 * unreadable file.
 */
async function fetchFile(uri: string): Promise<Blob> {
  const answer = await fetch(uri).catch(() => undefined);
  if (!answer?.ok) throw fileUnreadable();
  return new Blob([await answer.arrayBuffer()], {
    type: answer.headers.get('content-type') ?? '',
  });
}

export const files: Files = {
  async pick({ types, multiple, maxBytes }) {
    const accept = types.map((kind) => {
      const type = DOCUMENT_TYPES[kind];
      return type.endsWith('*') ? type : `.${kind},${type}`;
    });
    const chosen = await browserPage
      .chooseFiles({ accept: accept.join(','), multiple })
      .catch(() => []);
    const taken = await takePictures(chosen, { maxBytes });
    const names = chosen.map(({ name }) => name);
    const readable = readablePictures(taken, names)?.map(documentOf);
    // The name's ending wins over the type that came with the file: `a.PDF` without a type becomes
    // `application/pdf`.
    return readable?.map((file) => ({ ...file, type: typeOf(file) })) ?? null;
  },
  async keep({ uri, name, fileName }) {
    if (isKept(uri)) return uri;
    const file = await files.read(uri);
    const address = keptAddress(randomId(), name ?? fileName ?? 'file');
    // Stored before it is noted in `located`: when the store refuses the file, `keep` rejects and
    // no entry is left behind.
    await keptFiles.set(address, file);
    located.set(address, holdFile(file));
    return address;
  },
  async forget(uri) {
    located.delete(uri);
    if (isKept(uri)) await keptFiles.delete(uri);
  },
  async forgetAll() {
    await Promise.all((await keptFiles.addresses()).map(files.forget));
  },
  async read(uri) {
    const file = isKept(uri) ? await keptFiles.get(uri) : heldFile(uri);
    if (file) return file;
    // A page's own addresses die with it.
    if (isKept(uri)) throw fileGone();
    // A `blob:` address that isn't held may stem from an earlier load of the page, so its failure
    // asks for a new pick; other addresses keep the error of `fetchFile`.
    return fetchFile(uri).catch((error) => {
      throw uri.startsWith('blob:') ? fileGone() : error;
    });
  },
  async locate(uri) {
    if (!isKept(uri)) return uri;
    const address = located.get(uri) ?? holdFile(await files.read(uri));
    located.set(uri, address);
    return address;
  },
  async openExternal(uri) {
    openPage(await files.locate(uri));
  },
  async toDownloads(uri, name) {
    browserPage.saveFile(await files.read(uri), safeFileName(name));
    return uri;
  },
  async htmlToPdf({ html }) {
    return holdFile(await browserPage.printPage(html));
  },
  async download({ url, name, isWanted = () => true }) {
    const file = await fetchFile(url);
    if (!isWanted()) throw fileUnwanted();
    return files.toDownloads(holdFile(file), name);
  },
};
