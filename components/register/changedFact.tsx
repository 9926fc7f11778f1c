import type { PendingChanges } from '../../services/types/shared';
import { FileLink } from './FileLink';
import type { Fact } from './register.types';

type Changing<Values> = Partial<Values> & { changes?: PendingChanges<Values> | null };

/** An amount of 0 is one. */
const isGiven = (value: unknown) => Boolean(value) || value === 0;

/**
 * A line of a record's detail: the value that waits for the admins, else the stored one, and under
 * it what was there before.
 */
export function changedFact<Values, Key extends keyof Values>(
  row: Changing<Values>,
  label: string,
  key: Key,
  write: (value: Values[Key] | undefined) => Fact['value'] = (value) => value as Fact['value'],
): Fact {
  const stored: Partial<Values> = row;
  const { new_data, old_data } = row.changes ?? {};
  const before = old_data?.[key];
  return {
    label,
    value: write(isGiven(new_data?.[key]) ? new_data?.[key] : stored[key]),
    before: isGiven(before) ? write(before) : undefined,
  };
}

/** The same for a file, which opens when it is pressed. */
export function changedFile<Values, Key extends keyof Values>(
  row: Changing<Values>,
  label: string,
  key: Key,
  close: () => void,
): Fact {
  const { value, before } = changedFact(row, label, key);
  return {
    label,
    value: value ? <FileLink file={String(value)} close={close} /> : undefined,
    before: before ? <FileLink isOld file={String(before)} close={close} /> : undefined,
  };
}
