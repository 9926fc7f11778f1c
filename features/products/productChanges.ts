import { listeners } from '../../platform/listeners';

/** For the product list: one has been saved after the seller had left its form. */
export const productChanges = listeners();
