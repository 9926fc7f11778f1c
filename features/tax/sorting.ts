import type { SortOption } from './types';

export const options = (...titles: string[]): SortOption[] =>
  titles.map((title) => ({ active: false, title }));

/** How every state's numbers can be sorted. */
export const DEFAULT_FILTER = options(
  'Terbaru Ditambahkan',
  'Terlama Ditambahkan',
  'Angka Terkecil',
  'Angka Terbesar',
);
