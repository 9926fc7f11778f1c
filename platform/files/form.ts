/*
 * Turns the entries of a form into a `FormData` in their order, reading a file's bytes by its
 * address before its part is appended.
 */
import { files } from './files';
import type { Form } from './form.types';

export type { FilePart, Form } from './form.types';

export async function toFormData(form: Form): Promise<FormData> {
  const body = new FormData();
  for (const [name, value] of form) {
    if (value !== null && typeof value === 'object') {
      const file = await files.read(value.uri);
      // Wrapped anew so that the part carries the type given in the form, whatever type the read
      // blob has.
      body.append(name, new Blob([file], { type: value.type }), value.name);
    } else {
      // Null and undefined are sent as empty text, while `false` and 0 are sent as written.
      body.append(name, String(value ?? ''));
    }
  }
  return body;
}
