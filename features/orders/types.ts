import type { PagedList } from '../../core/state/pagedList';
import type { PayoutBanks } from '../../core/state/payoutBanks';
import type { FetchStatus, RequestRecord } from '../../core/state/requestState';
import type { TriggerRecord } from '../../core/state/triggerRecord';
import type { FilterOption } from '../../foundation/constants/orders';
import type { Paginator } from '../../services/http/reply';
import type { ExportHistoryEntry } from '../../services/types/export';
import type {
  TransactionLog,
  TransactionOrder,
  TransactionSummary,
} from '../../services/types/order';
import type { PaymentInformation } from '../../services/types/payment';
import type { ShippingHistoryEntry } from '../../services/types/shipment';

/** A choice submitted from the filter sheet; its `param` goes into every order list's query. */
export type FilterChoice = Pick<FilterOption, 'param'> & Partial<FilterOption>;

type SelectedStatus = {
  /** The summary tab in view. */
  type_id: number | '' | null;
  /** The status chosen in each tab. */
  status_id: Record<string, number | null>;
};

export type SelectedStatusChange =
  | { key: 'type_id'; value: SelectedStatus['type_id'] }
  | { key: 'status_id'; value: { key: number | ''; value: number | null } };

export type SelectedStatusArguments = {
  [Change in SelectedStatusChange as Change['key']]: [key: Change['key'], value: Change['value']];
}[SelectedStatusChange['key']];

export type TransactionState = TriggerRecord &
  PayoutBanks & {
    timeout: boolean;
    transactionList: Record<string, never>;
    paginator: Paginator;
    loadType: string;
    keyword: string;
    searchKey: string;
    summary: RequestRecord<TransactionSummary>;
    /** The order on the detail screen, its payment and its history. */
    detailTransaction: RequestRecord<TransactionOrder>;
    paymentInfo: RequestRecord<PaymentInformation>;
    logs: RequestRecord<TransactionLog[]>;
    /** The last order action: accepting, sending, documents, bills. */
    action: TriggerRecord & { data: never[] };
    exportHistory: PagedList<ExportHistoryEntry>;
    selectedStatus: SelectedStatus;
    shipping: ShippingHistoryEntry[];
    filterModal: FilterChoice[];
    /** Marks the Filter button; the stored choices apply without it too. */
    filterSelected: boolean;
    updateList: boolean;
    /** The delivery note of the order last asked for. */
    pdfUrl: string;
    jasa: FetchStatus & { message: string; data: never[] };
    showDisbursementFilter: boolean;
  };
