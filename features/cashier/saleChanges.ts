import { listeners } from '../../platform/listeners';

/** Calls the list of sales when one has changed after the seller had left its screen. */
export const saleChanges = listeners();
