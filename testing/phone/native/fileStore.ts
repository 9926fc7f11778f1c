import { memory } from '../device.ts';

/** The phone's files by their address, and its folders. */
export const { files: stored, folders } = memory;

const HOME = 'file:///data/user/0/app';
export const DOCUMENTS = `${HOME}/files`;
export const CACHE = `${HOME}/cache`;
for (const folder of [HOME, DOCUMENTS, CACHE]) folders.add(folder);

export const parentOf = (uri: string) => uri.slice(0, uri.lastIndexOf('/'));

/** One address for a file, however many slashes it was written with. */
export const plainAddress = (uri: string) =>
  uri.replace(/^file:\/*/, 'file:///').replace(/\/$/, '');

export const bytesAt = (uri: string) => stored.get(plainAddress(uri));

/** By a path, which has no letters in code as addresses do. */
export const bytesIn = (path: string) =>
  [...stored].find(([uri]) => decodeURIComponent(uri) === `file://${path}`)?.[1];

let count = 0;

export const newId = () => `${String(++count).padStart(8, '0')}-aaaa-4bbb-8ccc-dddddddddddd`;

/** Puts a file where a library keeps its own, and gives its address. */
export function put(folder: string, ending: string, bytes: Uint8Array) {
  folders.add(`${CACHE}/${folder}`);
  const uri = `${CACHE}/${folder}/${newId()}.${ending}`;
  stored.set(uri, bytes);
  return uri;
}
