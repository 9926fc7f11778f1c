import type { Form } from '../../platform/files/form';
import type { TransactionOrder } from '../../services/types/order';
import { isBilled } from './doneChecks';

/**
 * Whether a tax invoice goes with the order's bill. The government takes the invoice itself for one,
 * whoever sells.
 */
export const isTaxed = ({ users }: TransactionOrder, isPkp: boolean) =>
  isPkp && users?.buyer?.type !== 'klpd';

/** An order's bill for `changeOrder`, whichever screen sends it. */
export const billOf = (form: Form) => ({
  about: 'bill',
  entered: form.length > 0 ? form : undefined,
  part: 'Tagihan',
  done: 'terkirim',
  isDone: isBilled,
});
