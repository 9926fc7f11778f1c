export { getTransactionSummary } from '../../core/state/orderSummary';
export { RESET as reset } from '../../core/state/sharedActions';
export {
  RESET_ACTION as resetTrasactionAction,
  RESET_FILTER_MODAL as resetFilterModal,
  RESET_SELECTED_STATUS as resetSelectedStatus,
  SET_SELECTED_STATUS as setSelectedStatus,
  STORE_FILTER_MODAL as storeFilterModal,
  UPDATE_LIST as onUpdateList,
} from './actionTypes';
export * from './loads';
export { documentPage } from './documents/documentPage';
export { orderChanges } from '../../components/orders/orderChanges';
export * from './writes';
/** For screens that follow an order action by its `trigger`. */
export * as TRANSACTION_STATE from './actionTypes';
