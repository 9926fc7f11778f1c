import { market } from '../market.ts';
import { stored } from './fileStore.ts';
import { listening } from './silent.ts';

type Answer = (error: string | null, ...results: unknown[]) => void;
type Entry = { name: string; parentFolder: string; mimeType: string };

const at = (path: string) => `file://${path}`;
const later = (answer: Answer, ...results: [string | null, ...unknown[]]) =>
  void setTimeout(() => answer(...results));

/** What was put into the phone's Download folder. */
export const downloads: string[] = [];

export const ReactNativeBlobUtil = {
  ...listening,
  getConstants: () => ({ DocumentDir: '/files', CacheDir: '/cache', DownloadDir: '/download' }),
  async copyToMediaStore({ name, parentFolder, mimeType }: Entry, _store: string, path: string) {
    if ([name, parentFolder, mimeType].includes(undefined as never)) {
      throw new Error('invalid filedata');
    }
    if (!stored.has(at(path)) && !stored.has(at(encodeURI(path)))) {
      throw new Error(`No such file ('${path}')`);
    }
    downloads.push(name);
    return 'content://media/external/downloads/7';
  },
  stat(path: string, answer: Answer) {
    const bytes = stored.get(at(path));
    if (bytes) later(answer, null, { path, size: String(bytes.length), lastModified: '1' });
    else later(answer, `failed to stat path \`${path}\` because it does not exist`);
  },
  unlink(path: string, answer: Answer) {
    stored.delete(at(path));
    later(answer, null, true);
  },
  cp(from: string, to: string, answer: Answer) {
    const bytes = stored.get(at(from));
    if (!bytes) return later(answer, `no file at ${from}`);
    stored.set(at(to), bytes);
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
    const { status, bytes } = await market.receive({
      method,
      url,
      headers: Object.entries(headers),
    });
    stored.set(at(path), bytes);
    later(answer, null, 'path', path, { status, headers: {}, respType: 'blob' });
  },
  enableProgressReport: () => undefined,
  enableUploadProgressReport: () => undefined,
  excludeFromBackupKey: async () => undefined,
};
