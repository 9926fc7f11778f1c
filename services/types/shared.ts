// What the marketplace sends may lack any field, so every field of these records is optional.

/** A record's key as records carry it. Without one the request goes out all the same. */
export type Id = string | number | undefined;

/** What goes behind the "?"; a value that is null or undefined isn't sent. */
export type Query = Readonly<Record<string, unknown>>;

export type Named = { _id?: string; name?: string };

/** 1 in review, 2 approved, 3 rejected; documents also 4, expired. */
export type ApprovalStatus = 1 | 2 | 3 | 4;

/** A change that waits for the marketplace's admins. Its values come before the stored ones. */
export type PendingChanges<Values = Record<string, unknown>> = {
  action?: 'create' | 'update' | 'delete';
  desc?: string;
  old_data?: Partial<Values> | null;
  new_data?: Partial<Values> | null;
};

/** A record that the admins verify. */
export type Verified<Values> = Partial<Values> & {
  _id?: string;
  approval_status?: ApprovalStatus;
  /** The status in the marketplace's words, shown as it comes. */
  status_desc?: string;
  changes?: PendingChanges<Values> | null;
};
