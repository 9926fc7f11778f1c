export type Sorting = { id: string; name: string };

/** The two parts of an id are what the marketplace sorts by, and in which direction. */
export const SORTINGS: Sorting[] = [
  { id: 'time-desc', name: 'Terbaru' },
  { id: 'time-asc', name: 'Terlama' },
  { id: 'fee-desc', name: 'Nilai terbesar' },
  { id: 'fee-asc', name: 'Nilai terkecil' },
];

export function sortQuery(sorting?: Sorting) {
  const [sort, sorttype] = sorting?.id.split('-') ?? [];
  return { sort, sorttype };
}
