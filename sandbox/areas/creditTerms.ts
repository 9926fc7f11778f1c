/*
 * Shows the account's payment terms and switches one of them on or off, found by its duration.
 * Terms are changed in place, and none is added or removed here.
 */
import { input } from '../input.ts';
import type { Api } from '../marketplace.ts';
import { notFound, ok, Refusal } from '../reply.ts';

/** How long buyers on credit may take to pay. */
export function creditTerms(api: Api) {
  const path = '/seller/payment-due-date';

  api.get(path, (c) => ok(c, { payment_due_date: c.var.account.creditTerms }));

  api.patch(path, async (c) => {
    const { duration, is_active } = await input(c, { duration: 'number', is_active: 'boolean' });
    const { creditTerms: terms } = c.var.account;
    const term = terms.find((one) => one.duration === duration) ?? notFound('Masa pembayaran');
    // A default term refuses the request whichever way the switch is sent.
    if (term.is_default) throw new Refusal('Masa pembayaran ini wajib diaktifkan');
    term.is_active = is_active;
    return ok(c);
  });
}
