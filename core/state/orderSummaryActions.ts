/*
 * Defines the summary request's actions, typed by the reply they carry.
 */
import type { TransactionSummary } from '../../services/types/order';
import { replyActions } from './requestActions';

export const GET_TRANSACTION_SUMMARY =
  replyActions<TransactionSummary>()('GET_TRANSACTION_SUMMARY');
