import type { PendingChanges } from '../../services/types/shared';
import type { Fact } from './register.types';

type Changing<Values> = Partial<Values> & { changes?: PendingChanges<Values> | null };

/**
 * A line of a record's detail: the value that waits for the admins, else the stored one, and under
 * it what stood there before.
 */
export function changedFact<Values, Key extends keyof Values>(
  row: Changing<Values>,
  label: string,
  key: Key,
  write: (value: Values[Key] | undefined) => Fact['value'] = (value) => value as Fact['value'],
): Fact {
  const stored: Partial<Values> = row;
  const before = row.changes?.old_data?.[key];
  return {
    label,
    value: write(row.changes?.new_data?.[key] || stored[key]),
    before: before ? write(before) : undefined,
  };
}
