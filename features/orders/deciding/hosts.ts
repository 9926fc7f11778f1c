import type { TransactionOrder } from '../../../services/types/order';
import { factsOf } from '../facts';
import type { ScreenOfOrders } from '../flows.types';

type Host = {
  isService: (order: TransactionOrder) => boolean;
  /** Of a service order's confirmation; it only closes. */
  cancelTitle: string;
  /** By which the question names what is rejected. */
  nameOf: (order: TransactionOrder) => string | number | undefined;
  /** Remembers that the walkthrough is done. */
  tourFlag: string;
};

/** What differs between the two screens. */
export const HOSTS: Record<ScreenOfOrders['name'], Host> = {
  list: {
    isService: ({ product_type }) => product_type === 'Jasa',
    cancelTitle: 'Batal',
    nameOf: ({ sales_order_number }) => sales_order_number,
    tourFlag: 'new_order_trx',
  },
  detail: {
    isService: (order) => factsOf(order).isServiceOrder,
    cancelTitle: 'Tolak Pesanan',
    nameOf: ({ transaction_id }) => transaction_id,
    tourFlag: 'new_order_trx_detail',
  },
};
