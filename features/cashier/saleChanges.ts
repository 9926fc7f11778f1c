import { listeners } from '../../platform/listeners';

/** Tells the list of sales of one that changed after the seller had left its screen. */
export const saleChanges = listeners();
