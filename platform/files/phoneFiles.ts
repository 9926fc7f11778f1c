import { Directory, File, Paths } from 'expo-file-system';
import { randomId } from '../storage/randomId';
import { fileUnreadable } from './files.types';

/**
 * Phones take no address with a blank, a bracket or the like in it. What is encoded already stays as
 * it is.
 */
export const encodedAddress = (url: string) =>
  encodeURI(url.trim()).replace(/%25(?=[\da-f]{2})/gi, '%');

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
