/*
 * Plays Expo's file system over the store's map of bytes and set of folders, so what is written
 * here is visible to the other modules that use the store. File and directory objects hold just an
 * address and look it up anew at each call. Copying and moving share one routine that checks
 * source, folder and target before it writes. Many calls pass their address through readable
 * first, which throws as the platform would on characters that it refuses.
 */
import { isAndroid } from '../device.ts';
import { market } from '../market.ts';
import { expoModule, SharedObject } from './expo.ts';
import { CACHE, DOCUMENTS, folders, parentOf, plainAddress, stored } from './fileStore.ts';

export const TYPES: Record<string, string> = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  mp4: 'video/mp4',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  html: 'text/html',
};

/** Android sees no ending behind a name with a letter that it doesn't expect in an address. */
function typeOf(uri: string): string | null {
  // The name is decoded before the test, so "my%20file.pdf" has a blank, fails the pattern and
  // gets null, while "a.b.PDF" gives application/pdf.
  const name = decodeURIComponent(uri.slice(uri.lastIndexOf('/') + 1));
  const ending = /^[\w.()%-]+\.(\w+)$/.exec(name)?.[1];
  return TYPES[ending?.toLowerCase() ?? ''] ?? null;
}

/** Java reads an address before it looks for the file. Only behind a "?" it takes brackets. */
export function readable(uri: string) {
  // Three things are refused: a forbidden character anywhere, a square bracket with no "?" before
  // it, and a "%" without two hex digits. So "a[1].pdf" throws, but "list?a[]=1" passes.
  if (/[\s"<>\\^`{|}]|^[^?]*[[\]]|%(?![0-9a-f]{2})/i.test(uri)) {
    throw new Error(`java.lang.IllegalArgumentException: Illegal character in path: ${uri}`);
  }
  if (!/^[a-z]+:/i.test(uri)) {
    throw new Error(`java.lang.IllegalArgumentException: URI is not absolute: ${uri}`);
  }
  return uri;
}

/** The files that were opened outside the app. */
export const shown: string[] = [];

type Options = { overwrite?: boolean; intermediates?: boolean; idempotent?: boolean };

/**
 * The address is brought to its plain form at the start, without a slash at its end, because the
 * store and the folder set compare addresses letter by letter.
 */
class Entry extends SharedObject {
  uri: string;

  constructor(uri: string) {
    super();
    this.uri = plainAddress(uri);
  }
  validatePath() {}

  /**
   * Every check comes before the write, so a failed copy or move changes nothing. Only files can
   * be the source: a directory has no bytes in the store and throws as missing.
   */
  #place(to: Entry, { overwrite }: Options) {
    const bytes = stored.get(readable(this.uri));
    if (!bytes) throw new Error(`Source does not exist ${this.uri}`);
    const isFolder = to instanceof FileSystemDirectory;
    const folder = isFolder ? to.uri : parentOf(readable(to.uri));
    if (!folders.has(folder)) throw new Error(`DestinationDoesNotExist ${to.uri}`);
    const target = isFolder ? folder + this.uri.slice(this.uri.lastIndexOf('/')) : to.uri;
    if (stored.has(target) && !overwrite) throw new Error(`DestinationAlreadyExists ${target}`);
    stored.set(target, bytes);
    return target;
  }
  async copy(to: Entry, options: Options = {}) {
    this.#place(to, options);
  }
  async move(to: Entry, options: Options = {}) {
    const target = this.#place(to, options);
    stored.delete(this.uri);
    // The same object follows the file to its new place, so later calls on it still work; copy
    // leaves the object at the source.
    this.uri = target;
  }
}

class FileSystemFile extends Entry {
  get exists() {
    return stored.has(readable(this.uri));
  }
  /**
   * A missing file has the size null, and an empty one 0.
   */
  get size() {
    return stored.get(readable(this.uri))?.length ?? null;
  }
  get type() {
    return typeOf(this.uri);
  }
  create({ overwrite }: Options = {}) {
    if (stored.has(this.uri) && !overwrite) throw new Error('it already exists');
    stored.set(this.uri, new Uint8Array());
  }
  delete() {
    if (!stored.delete(readable(this.uri))) throw new Error(`does not exist ${this.uri}`);
  }
  async bytes() {
    const bytes = stored.get(readable(this.uri));
    if (!bytes) throw new Error(`FileNotFoundException ${this.uri}`);
    return bytes;
  }
  async text() {
    return new TextDecoder().decode(await this.bytes());
  }
  async preview() {
    // Reading first makes a missing file throw before it is noted as shown.
    await this.bytes();
    shown.push(this.uri);
  }
}

class FileSystemDirectory extends Entry {
  get exists() {
    return folders.has(this.uri);
  }
  create({ overwrite, intermediates, idempotent }: Options = {}) {
    // Both idempotent and overwrite just let an existing folder pass; the files in it stay.
    if (this.exists && !idempotent && !overwrite) throw new Error(`it already exists ${this.uri}`);
    if (!folders.has(parentOf(this.uri)) && !intermediates) {
      throw new Error(`UnableToCreate: the folder above is missing ${this.uri}`);
    }
    for (let uri = this.uri; uri.length > 'file:///'.length; uri = parentOf(uri)) folders.add(uri);
  }
  delete() {
    if (!this.exists) throw new Error(`does not exist ${this.uri}`);
    const inside = (uri: string) => uri === this.uri || uri.startsWith(`${this.uri}/`);
    for (const uri of [...stored.keys()].filter(inside)) stored.delete(uri);
    for (const uri of [...folders].filter(inside)) folders.delete(uri);
  }
  listAsRecords() {
    // Only direct children match, as the parent must be this very folder; deeper files are left
    // out.
    const here = (uri: string) => parentOf(uri) === this.uri;
    return [
      ...[...folders].filter(here).map((uri) => ({ isDirectory: true, uri })),
      ...[...stored.keys()].filter(here).map((uri) => ({ isDirectory: false, uri })),
    ];
  }
}

export const FileSystem = expoModule({
  FileSystemFile,
  FileSystemDirectory,
  FileSystemUploadTask: SharedObject,
  FileSystemDownloadTask: SharedObject,
  FileSystemWatcher: SharedObject,
  documentDirectory: DOCUMENTS,
  cacheDirectory: CACHE,
  bundleDirectory: 'asset:///',
  availableDiskSpace: 1e9,
  totalDiskSpace: 1e10,
  async downloadFileAsync(url: string, to: Entry) {
    // An iPhone encodes what it can't read.
    if (isAndroid) readable(url);
    const answer = await market.receive({ method: 'GET', url, headers: [] });
    if (answer.status < 200 || answer.status > 299) {
      throw new Error(`UnableToDownload: response has status ${answer.status}`);
    }
    const isFolder = to instanceof FileSystemDirectory;
    // Into a directory the name is what follows the last slash of the address, with its query:
    // "report.pdf?v=2" stays whole.
    const target = readable(isFolder ? `${to.uri}/${url.split('/').pop()}` : to.uri);
    if (stored.has(target)) throw new Error('DestinationAlreadyExists');
    stored.set(target, answer.bytes);
    return target;
  },
});
