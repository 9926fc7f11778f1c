import { Directory, File, Paths } from 'expo-file-system';
import { randomId } from '../storage/randomId';
import { fileUnreadable } from './files.types';

/** Brings a file of the server onto the phone. An error page in its place is a failure. */
export async function fetchFile(url: string, name = 'file'): Promise<File> {
  const folder = new Directory(Paths.cache, randomId());
  folder.create();
  return File.downloadFileAsync(url, new File(folder, name)).catch(() => {
    throw fileUnreadable();
  });
}
