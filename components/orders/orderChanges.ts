import { listeners } from '../../platform/listeners';

/** For the Transaksi tab: an order has changed on a screen that push messages and notices open, too. */
export const orderChanges = listeners();
