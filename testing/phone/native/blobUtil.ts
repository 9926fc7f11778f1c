/*
 * Plays the file and download library on the phone's shared file store. The app reads, copies and
 * deletes by plain path, and each path becomes an encoded file address before it serves as a key
 * in the store. Saving for the user takes two steps: createMediaFile makes an empty entry and
 * gives an address, then writeToMediaFile fills it from another file. Which kind of address that
 * is depends on downloading.isOld, which must stay the same between the two steps.
 */
import { isAndroid } from '../device.ts';
import { market } from '../market.ts';
import { permitted } from './device.ts';
import { bytesIn, stored } from './fileStore.ts';
import { readable, TYPES } from './files.ts';
import { listening } from './silent.ts';

type Answer = (error: string | null, ...results: unknown[]) => void;
type Entry = { name: string; parentFolder: string; mimeType: string };

const at = (path: string) => `file://${encodeURI(path)}`;
/**
 * The timer keeps a callback from running before the call that was given it has returned.
 */
const later = (answer: Answer, ...results: [string | null, ...unknown[]]) =>
  void setTimeout(() => answer(...results));

const DOWNLOADS = '/storage/emulated/0/Download';

/** What lies in the phone's Download folder: the bytes of each file by its name. */
export const downloads = () =>
  new Map(
    [...stored]
      .filter(([uri]) => uri.startsWith(at(DOWNLOADS)))
      .map(([uri, bytes]) => [decodeURIComponent(uri.slice(at(DOWNLOADS).length + 1)), bytes]),
  );

/** Before Android 10 the folder's files are files like any other. */
export const downloading = { isOld: false };

/**
 * Links each content address to the path behind it, since the address itself says nothing of the
 * file's name.
 */
const paths = new Map<string, string>();

async function createMediaFile({ name, parentFolder, mimeType }: Entry) {
  if ([name, parentFolder, mimeType].includes(undefined as never)) {
    throw new Error('invalid filedata');
  }
  if (downloading.isOld && !permitted.has('android.permission.WRITE_EXTERNAL_STORAGE')) {
    throw new Error('File could not be created');
  }
  // The first ending listed for a type wins: "photo" with image/jpeg becomes "photo.jpg", and
  // "photo.jpeg" becomes "photo.jpeg.jpg". A type that isn't listed adds no ending.
  const [ending] = Object.entries(TYPES).find(([, type]) => type === mimeType) ?? [];
  const path = `${DOWNLOADS}/${name}${ending && !name.endsWith(`.${ending}`) ? `.${ending}` : ''}`;
  // With isOld, a file that is already there keeps its bytes until the write; otherwise it is
  // emptied at once.
  if (!downloading.isOld || !stored.has(at(path))) stored.set(at(path), new Uint8Array());
  if (downloading.isOld) return at(path);
  const address = `content://media/external/downloads/${paths.size + 1}`;
  paths.set(address, path);
  return address;
}

async function writeToMediaFile(address: string, from: string) {
  const bytes = bytesIn(from);
  if (downloading.isOld) {
    // It never answers when it can't read the file, and takes the address that it gave for a path.
    if (!bytes) return new Promise<string>(() => {});
    // A blank in the name is %20 in the address already and is encoded again here to %2520, so the
    // bytes land under another key than the empty file.
    stored.set(at(address.replace('file://', '')), bytes);
  } else {
    if (!bytes) throw new Error(`No such file ('${from}')`);
    stored.set(at(paths.get(address) ?? ''), bytes);
  }
  return 'Success';
}

export const ReactNativeBlobUtil = {
  ...listening,
  getConstants: () => ({
    DocumentDir: '/files',
    CacheDir: '/cache',
    DownloadDir: '/download',
    LegacyDownloadDir: DOWNLOADS,
  }),
  createMediaFile,
  writeToMediaFile,
  stat(path: string, answer: Answer) {
    const bytes = bytesIn(path);
    if (bytes) later(answer, null, { path, size: String(bytes.length), lastModified: '1' });
    else later(answer, `failed to stat path \`${path}\` because it does not exist`);
  },
  unlink(path: string, answer: Answer) {
    stored.delete(at(path));
    later(answer, null, true);
  },
  cp(from: string, to: string, answer: Answer) {
    const bytes = bytesIn(from);
    if (!bytes) return later(answer, `no file at ${from}`);
    stored.set(at(to.replace('file://', '')), bytes);
    return later(answer, null, true);
  },
  fetchBlobForm: () => undefined,
  async fetchBlob(
    { path }: { path: string },
    _task: string,
    method: string,
    url: string,
    headers: Record<string, string>,
    _body: string,
    answer: Answer,
  ) {
    // An address that can't be read is answered through the callback as an error, so the promise
    // itself doesn't reject for it.
    try {
      // An iPhone before iOS 17 makes no address of it.
      if (!isAndroid) readable(url);
    } catch {
      return later(answer, 'unsupported URL');
    }
    const { status, bytes } = await market.receive({
      method,
      url,
      headers: Object.entries(headers),
    });
    // The body is stored whatever the status, so a 404 leaves a file too and the caller has to
    // look at the status.
    stored.set(at(path), bytes);
    return later(answer, null, 'path', path, { status, headers: {}, respType: 'blob' });
  },
  enableProgressReport: () => undefined,
  enableUploadProgressReport: () => undefined,
  excludeFromBackupKey: async () => undefined,
};
