/** What a member of the staff does, by its number. */
export const STAFF_TYPES = [
  [1, 'Tenaga Ahli'],
  [2, 'Tenaga Terampil'],
  [3, 'Tenaga Administrasi'],
] as const;

/** The marketplace may know further kinds, and give the number as a text. */
export const staffType = (type?: number | string) =>
  (STAFF_TYPES.find(([known]) => known === Number(type)) ?? STAFF_TYPES[2])[1];
