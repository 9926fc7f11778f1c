import type { PagedList } from '../../core/state/pagedList';
import type { RequestRecord } from '../../core/state/requestState';
import type { KbliEntry, NibRegion, NibSubmission } from '../../services/types/nib';

export type RegisterNibState = {
  /** The seller's application; empty until there is one. */
  nib: RequestRecord<NibSubmission>;
  /** What the form's pickers offer. */
  address: PagedList<NibRegion>;
  kbli: PagedList<KbliEntry>;
  create: RequestRecord<Record<string, never>>;
  update: RequestRecord<Record<string, never>>;
};
