import type { Form } from '../../platform/files/form';
import { isBilled } from './doneChecks';

/** An order's bill for `changeOrder`, whichever screen sends it. */
export const billOf = (form: Form) => ({
  about: 'bill',
  entered: form.length > 0 ? form : undefined,
  part: 'Tagihan',
  done: 'terkirim',
  isDone: isBilled,
});
