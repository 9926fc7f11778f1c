import { Directory, File, Paths } from 'expo-file-system';
import { randomId } from '../storage/randomId';
import { fileUnreadable } from './files.types';

/** Android refuses an address with letters in it that every browser leaves as they are. */
const encodedAddress = (url: string) =>
  new URL(url).href.replace(/[[\]{}|^`\\]|%(?![\da-f]{2})/gi, encodeURIComponent);

/** Brings a file of the server onto the phone. An error page in its place is a failure. */
export async function fetchFile(url: string, name = 'file'): Promise<File> {
  const folder = new Directory(Paths.cache, randomId());
  folder.create();
  try {
    return await File.downloadFileAsync(encodedAddress(url), new File(folder, name));
  } catch {
    throw fileUnreadable();
  }
}
