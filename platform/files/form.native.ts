import { isWebAddress } from '../web/WebView.types';
import { files } from './files';
import type { FilePart, Form } from './form.types';
import { fetchFile } from './phoneFiles';

export type { FilePart, Form } from './form.types';

/**
 * A file as the phone's networking takes it, which reads it itself: given an address of the web it
 * would send an error page, or nothing. Android sends no file without a whole type.
 */
async function partOf({ uri, type, ...part }: FilePart) {
  return {
    ...part,
    type: /^[^/\s]+\/[^/\s]+$/.test(type) ? type : 'application/octet-stream',
    uri: isWebAddress(uri) ? (await fetchFile(uri)).uri : await files.locate(uri),
  };
}

export async function toFormData(form: Form): Promise<FormData> {
  const body = new FormData();
  for (const [name, value] of form) {
    if (value !== null && typeof value === 'object') {
      body.append(name, (await partOf(value)) as unknown as Blob);
    } else {
      body.append(name, String(value ?? ''));
    }
  }
  return body;
}
