/*
 * Builds a request body in the form's order, loading each file's bytes into it before the next
 * entry.
 */
import type { Form } from './form.types';

export type { FilePart, Form } from './form.types';

export async function toFormData(form: Form): Promise<FormData> {
  const body = new FormData();
  for (const [name, value] of form) {
    if (value !== null && typeof value === 'object') {
      const file = await fetch(value.uri);
      // An HTTP error doesn't make fetch reject, so its answer would be sent as the file.
      if (!file.ok) throw new Error(`File can't be read: ${value.name}`);
      body.append(name, new Blob([await file.arrayBuffer()], { type: value.type }), value.name);
    } else {
      body.append(name, value === null || value === undefined ? '' : String(value));
    }
  }
  return body;
}
