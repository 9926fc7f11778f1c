import type { ApprovalStatus, PendingChanges } from './seed/types.ts';

/** A record whose changes wait for the admins. */
type Reviewed<Values extends object> = Partial<Values> & {
  approval_status?: unknown;
  changes?: PendingChanges<Values> | null;
};

const IN_REVIEW = 1;
const APPROVED = 2;
const REJECTED = 3;

/**
 * Puts a change before the admins. Until they answer, a stored record keeps its values; a new one
 * shows those that were sent.
 */
export function propose<Values extends object>(
  old: Reviewed<Values> | undefined,
  new_data: Partial<Values>,
): Reviewed<Values> & { approval_status: ApprovalStatus } {
  // One that the admins haven't seen yet stays new.
  const known = old?.changes?.action === 'create' ? undefined : old;
  const { changes: _changes, approval_status: _status, ...old_data } = known ?? {};
  return {
    ...old,
    ...((known ?? new_data) as Reviewed<Values>),
    approval_status: IN_REVIEW,
    changes: {
      action: known ? 'update' : 'create',
      desc: known ? 'Diubah' : 'Ditambahkan',
      old_data: old_data as Partial<Values>,
      new_data,
    },
  };
}

/** Asks the admins to delete a record, which stays until they agree. */
export function proposeDeletion<Values extends object>(record: Reviewed<Values>) {
  const { changes: _changes, approval_status: _status, ...old_data } = record;
  record.approval_status = IN_REVIEW;
  record.changes = { action: 'delete', desc: 'Dihapus', old_data: old_data as Partial<Values> };
}

/** The admins' answer to a creation or an update; a deletion is the caller's own. */
export function settle<Values extends object>(record: Reviewed<Values>, approved: boolean) {
  if (approved) Object.assign(record, record.changes?.new_data);
  record.approval_status = approved ? APPROVED : REJECTED;
  record.changes = null;
}
