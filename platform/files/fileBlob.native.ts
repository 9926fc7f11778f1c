import { files } from './files';
import { fileUnreadable } from './files.types';

/** What `files.read` gives on the phone would arrive empty: the cloud's client knows its own blobs. */
export async function fileBlob(uri: string): Promise<Blob> {
  const answer = await fetch(await files.locate(uri));
  // A file that isn't found comes as a text that says so.
  if (!answer.ok) throw fileUnreadable();
  return answer.blob();
}
