/** The records that the app and this server share. */
export type * from '../../services/types/bank.ts';
export type * from '../../services/types/dashboard.ts';
export type * from '../../services/types/document.ts';
export type * from '../../services/types/income.ts';
export type * from '../../services/types/loan.ts';
export type * from '../../services/types/master.ts';
export type * from '../../services/types/notification.ts';
export type * from '../../services/types/order.ts';
export type * from '../../services/types/orderParts.ts';
export type * from '../../services/types/payment.ts';
export type * from '../../services/types/product.ts';
export type * from '../../services/types/shared.ts';
export type * from '../../services/types/tax.ts';
export type * from '../../services/types/user.ts';
