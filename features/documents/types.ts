import type { TriggerRecord } from '../../core/state/triggerRecord';
import type { ApprovalTab } from '../../foundation/constants/approvalStatus';
import type { Shareholder } from '../../services/types/companyRecords';
import type { LegalityDocument } from '../../services/types/document';

export type DocumentState = TriggerRecord & {
  /** In the marketplace's order. */
  listDocument: LegalityDocument[];
  /** The shareholder that the shareholder form loaded last. */
  data: Shareholder;
  /** The tab of the last list load of any register. */
  approvalStatus: ApprovalTab;
  /** The tab that the list belongs to. */
  rowsTab?: ApprovalTab;
};
