import type { Form } from './form.types';

export type { FilePart, Form } from './form.types';

export async function toFormData(form: Form): Promise<FormData> {
  const body = new FormData();
  for (const [name, value] of form) {
    // The phone's networking reads the file at this address itself.
    if (value !== null && typeof value === 'object') body.append(name, value as unknown as Blob);
    else body.append(name, value === null || value === undefined ? '' : String(value));
  }
  return body;
}
