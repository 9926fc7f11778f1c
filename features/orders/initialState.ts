import { emptyPagedList } from '../../core/state/pagedList';
import { NO_PAYOUT_BANKS } from '../../core/state/payoutBanks';
import { IDLE, LOADING, idleRecord } from '../../core/state/requestState';
import { IDLE_TRIGGER } from '../../core/state/triggerRecord';
import type { Paginator } from '../../services/http/reply';
import type { ExportHistoryEntry } from '../../services/types/export';
import type {
  TransactionLog,
  TransactionOrder,
  TransactionSummary,
} from '../../services/types/order';
import type { PaymentInformation } from '../../services/types/payment';
import type { ShippingHistoryEntry } from '../../services/types/shipment';
import type { FilterChoice, SelectedStatus } from './types';

/** What belongs to the order on screen: "RESET" empties it. */
export const NO_ORDER = {
  ...IDLE_TRIGGER,
  timeout: false,
  // The detail screen shows its skeleton before it has asked for anything.
  detailTransaction: { ...idleRecord<TransactionOrder>({}), ...LOADING },
  paymentInfo: idleRecord<PaymentInformation>({}),
  logs: idleRecord<TransactionLog[]>([]),
  /** The last order action: accepting, sending, documents, bills. */
  action: { ...IDLE_TRIGGER, data: [] as never[] },
};

export const NO_SELECTED_STATUS: SelectedStatus = { type_id: null, status_id: {} };

export const initialState = {
  ...NO_ORDER,
  ...NO_PAYOUT_BANKS,
  transactionList: {},
  paginator: {} as Paginator,
  loadType: 'init',
  keyword: '',
  searchKey: '',
  summary: idleRecord<TransactionSummary>([]),
  exportHistory: emptyPagedList<ExportHistoryEntry>(),
  selectedStatus: NO_SELECTED_STATUS,
  shipping: [] as ShippingHistoryEntry[],
  filterModal: [] as FilterChoice[],
  /** Marks the Filter button. */
  filterSelected: false,
  updateList: false,
  /** The delivery note of the order last asked for. */
  pdfUrl: '',
  jasa: { ...IDLE, message: '', data: [] as never[] },
  showDisbursementFilter: false,
};

export type TransactionState = typeof initialState;
