import { filePart } from '../../foundation/files';
import type { PickedFile } from '../../platform/files/files';
import type { OrderChange } from './changeOrder';
import { isBilled } from './doneChecks';

/** An order's bill for `changeOrder`: the same file is the same bill, whichever screen sends it. */
export const billOf = (
  file: PickedFile | undefined,
): Pick<OrderChange, 'about' | 'part' | 'done' | 'isDone'> => ({
  about: `bill ${file ? filePart(file).name : ''}`,
  part: 'Tagihan',
  done: 'terkirim',
  isDone: isBilled,
});
