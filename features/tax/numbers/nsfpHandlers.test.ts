/*
 * Checks without any component that the sheet keeps the voucher asked for last: a slow
 * confirmation is overtaken by a quick lookup, and its answer reaches the app's store but not the
 * view.
 */
import { openStore } from '../../../testing/openStore';
import { fakeClock, settle } from '../../../testing/time';
import { createNsfpHandlers } from './nsfpHandlers';

afterEach(() => jest.useRealTimers());

test('a late voucher doesn’t take the place of the one asked for since', async () => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  const { card, view } = createNsfpHandlers(dispatch, state);
  const [other, asked] = market.account().tax.nsfp.filter(({ efaktur }) => efaktur);
  const path = '/seller/efaktur/cancel/:invoice';
  market.control.route({ method: 'PUT', path, data: { voucher: 'VCR-LAIN' }, delayMs: 40 });
  fakeClock();
  card.toggleModalCancelReason(other?.efaktur?.invoice_number ?? '', 'confirm');
  // This lookup begins a new wait, so the confirmation's `isAwaited` is false when its answer
  // arrives after 40 ms.
  await card.handleCheckVoucher(asked?._id ?? '');
  const code = `VCR${asked?.serial_number?.slice(-6)}`;
  expect(view.get()).toMatchObject({ modalVoucher: true, voucher: code });
  await settle(80);
  expect(state().tax.voucher.data).toBe('VCR-LAIN');
  expect(view.get().voucher).toBe(code);
});
