import { files } from './files';

/** A file's bytes as the cloud's client takes them. */
export const fileBlob = (uri: string): Promise<Blob> => files.read(uri);
