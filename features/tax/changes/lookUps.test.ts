/*
 * Runs changes against a test market that loses chosen answers, and checks which end the look-ups
 * arrive at. Each test picks records from the account, sets a route that fails once, and moves a
 * fake clock until the change is through. What counts is that neither a record from before nor
 * another phone's change passes for the lost one.
 */
import { openStore } from '../../../testing/openStore';
import { fakeClock, settle } from '../../../testing/time';
import { cancelInvoice } from './invoices';
import { addNumbers } from './numbers';

const NSFP = '/seller/efaktur/nsfp';
const CANCEL = '/seller/efaktur/cancel/:invoice';

beforeEach(fakeClock);

/** After all looks. */
async function atLast<Result>(change: Promise<Result>) {
  // The change is already running when it is handed in; the clock must move before the await, as
  // timers on a fake clock don't fire by themselves.
  await settle(7000);
  return change;
}

test('a number that was there before doesn’t pass for the one whose refusal got lost', async () => {
  const { market, dispatch } = await openStore({ signedIn: true });
  // A number the account already has, so that adding it must be refused.
  const [{ serial_number = '' } = {}] = market.account().tax.nsfp;
  market.control.route({ method: 'POST', path: NSFP, drop: 'after', times: 1 });
  const add = () =>
    dispatch(addNumbers({ nsfp: [{ serial_number, issuance_date: '2026-01-05' }] }, 'a form'));
  // The search finds the same ids as before the request, so nothing proves that the number was
  // added.
  expect(await atLast(add())).toMatchObject({ end: 'unanswered' });
  // The route failed only once, so this time the refusal itself arrives.
  expect(await atLast(add())).toMatchObject({ message: 'NSFP sudah terdaftar' });
});

test('a cancellation is found below later ones, and not taken for an earlier one', async () => {
  const { market, dispatch } = await openStore({ signedIn: true });
  const { nsfp } = market.account().tax;
  const inState = (status: string) => nsfp.filter((one) => one.status === status);
  const [issued, reissued] = inState('created');
  // Canceled ones come first in the joined list, then those still waiting for the buyer.
  const [earlier, later] = [...inState('canceled'), ...inState('pending_canceled')];
  const cancel = (one = issued) =>
    dispatch(cancelInvoice(['Kesalahan Alamat'], one?.efaktur?.invoice_number));

  // Another phone's.
  Object.assign(later ?? {}, { updated_at: '2999-01-01T00:00:00.000Z' });
  market.control.route({ method: 'PUT', path: CANCEL, drop: 'after', times: 1 });
  // Only a cancellation that waits for the buyer brings a voucher, so this shows that the right
  // record was found.
  expect(await atLast(cancel())).toMatchObject({
    reply: { data: { voucher: expect.any(String) } },
  });

  // The order had a tax invoice before this one.
  Object.assign(earlier ?? {}, { efaktur: reissued?.efaktur });
  market.control.route({ method: 'PUT', path: CANCEL, drop: true, times: 1 });
  // The earlier record now carries the same invoice number, but it was in this state before the
  // request.
  expect(await atLast(cancel(reissued))).toMatchObject({ end: 'unanswered' });
});

test('the order’s next tax invoice is canceled, too, when the first one’s answer got lost', async () => {
  const { market, dispatch } = await openStore({ signedIn: true });
  const { tax } = market.account();
  const issued = tax.nsfp.find(({ status }) => status === 'created');
  const cancel = () =>
    dispatch(cancelInvoice(['Kesalahan Alamat'], issued?.efaktur?.invoice_number));
  market.control.route({ method: 'PUT', path: CANCEL, drop: 'cut', times: 1 });
  expect(await atLast(cancel())).toMatchObject({ isUnsure: true });
  market.control.clearRoutes();
  // Keeps the `efaktur` of the first one, and with it the invoice number; only id and state
  // differ.
  const next = { ...issued, _id: 'next', status: 'created' };
  tax.nsfp = [next, ...tax.nsfp];
  expect(await atLast(cancel())).toMatchObject({ ok: true });
  // Shows that a second request really went out, and that the first one's end wasn't given for it.
  expect(next.status).toBe('pending_canceled');
});
