import { UserError } from '../../platform/userError';

const THERE =
  'Data yang sama sudah ada di daftar. Simpan lagi hanya jika Anda ingin menambahkannya sekali lagi.';

/**
 * Throws when one of the rows says all that a new record, or the form that carries it, does. Files
 * don't count: the marketplace gives them other addresses.
 */
export function refuseRepeated(rows: readonly unknown[] = [], record: unknown) {
  const sent: [string, unknown][] = Array.isArray(record)
    ? record
    : Object.entries(record as object);
  const plain = sent.filter(([, value]) => typeof value !== 'object');
  const isThere = (row: unknown) =>
    plain.every(([name, value]) => {
      const listed = (row as Record<string, unknown>)[name];
      return String(listed).trim() === String(value).trim();
    });
  if (rows.some(isThere)) throw new UserError(THERE);
}
