import { filePart } from '../../foundation/files';
import type { PickedFile } from '../../platform/files/files';
import { isBilled } from './doneChecks';

/** An order's bill for `changeOrder`, whichever screen sends it. */
export const billOf = (file: PickedFile | undefined) => ({
  about: 'bill',
  entered: file && filePart(file),
  part: 'Tagihan',
  done: 'terkirim',
  isDone: isBilled,
});
