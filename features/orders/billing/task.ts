import { viewStore, type ViewStore } from '../../../core/state/viewStore';
import type { TransactionOrder } from '../../../services/types/order';

/** What one sheet is about: another order takes its place only by opening the sheet again. */
type Task<Kind> = { isOpen: boolean; order: TransactionOrder; kind: Kind };

export type TaskStore<Kind> = ViewStore<Task<Kind>>;

export const createTask = <Kind>(kind: Kind): TaskStore<Kind> =>
  viewStore<Task<Kind>>({ isOpen: false, order: {}, kind });
