import { emptyPagedList } from '../../core/state/pagedList';
import { NO_PAYOUT_BANKS } from '../../core/state/payoutBanks';
import { IDLE, LOADING, idleRecord } from '../../core/state/requestState';
import { IDLE_TRIGGER } from '../../core/state/triggerRecord';
import type { TransactionState } from './types';

/** What belongs to the order on screen: "RESET" empties it. */
export const NO_ORDER = {
  ...IDLE_TRIGGER,
  timeout: false,
  // The detail screen shows its skeleton before it has asked for anything.
  detailTransaction: { ...idleRecord({}), ...LOADING },
  paymentInfo: idleRecord({}),
  logs: idleRecord([]),
  action: { ...IDLE_TRIGGER, data: [] },
} satisfies Partial<TransactionState>;

export const NO_SELECTED_STATUS = { type_id: null, status_id: {} };

export const initialState: TransactionState = {
  ...NO_ORDER,
  ...NO_PAYOUT_BANKS,
  transactionList: {},
  paginator: {},
  loadType: 'init',
  keyword: '',
  searchKey: '',
  summary: idleRecord([]),
  exportHistory: emptyPagedList(),
  selectedStatus: NO_SELECTED_STATUS,
  shipping: [],
  filterModal: [],
  filterSelected: false,
  updateList: false,
  pdfUrl: '',
  jasa: { ...IDLE, message: '', data: [] },
  showDisbursementFilter: false,
};
