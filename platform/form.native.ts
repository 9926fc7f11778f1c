/*
 * Turns a form's entries into a request body, one after the other, so that they keep their order.
 */
import { files } from './files';
import type { Form } from './form.types';

export type { FilePart, Form } from './form.types';

export async function toFormData(form: Form): Promise<FormData> {
  const body = new FormData();
  for (const [name, value] of form) {
    if (value !== null && typeof value === 'object') {
      // The phone's networking reads the file at this address itself.
      const file = { ...value, uri: await files.locate(value.uri) };
      body.append(name, file as unknown as Blob);
    } else {
      // Null and undefined go out as empty text; otherwise they would arrive as the words "null"
      // and "undefined".
      body.append(name, value === null || value === undefined ? '' : String(value));
    }
  }
  return body;
}
