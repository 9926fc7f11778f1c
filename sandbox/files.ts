import type { Marketplace } from './marketplace.ts';

/** Records hold a file's host and path without a scheme; this host is served under /files/. */
const FILES_HOST = 'files.umkm.example';

/** The address of a picture in `files/seed`, or of a PDF that is drawn when it is asked for. */
export const drawn = (name: string) => `${FILES_HOST}/seed/${name}`;

/** Stores an uploaded file and gives the address that records keep. */
export async function keepFile(market: Marketplace, file: File): Promise<string> {
  const name = file.name.replaceAll(/[^\w.-]+/g, '_') || 'file';
  const path = `uploads/${crypto.randomUUID()}/${name}`;
  market.state.files[path] = { type: file.type, bytes: await file.arrayBuffer() };
  return `${FILES_HOST}/${path}`;
}
