/*
 * Runs the tax actions against a store with a simulated market behind it, and checks both what the
 * callback is told and what ends up in the state. Tests that need a store get one from `open`,
 * steer the replies through `market.control` or by changing the account's records, then dispatch
 * and read `shown()`. The sorting test needs no store, since it feeds its actions straight to the
 * reducer.
 */
import { dispatcher } from '../../core/session/actions';
import type { Thunk } from '../../core/state/appState';
import { openStore } from '../../testing/openStore';
import { until } from '../../testing/until';
import * as tax from './actions';
import { selectMayUseEfaktur } from './selectors';
import { taxReducer } from './slice';
import type { Callback } from './types';

const NSFP = '/seller/efaktur/nsfp';

async function open() {
  const app = await openStore({ signedIn: true });
  // Throws when the seed has no such record, so a changed seed fails with the name of the state
  // and not later on an undefined id.
  const inState = (status: string) => {
    const found = app.market.account().tax.nsfp.find((record) => record.status === status);
    if (!found) throw new Error(`The seed has no number in state ${status}`);
    return found;
  };
  // `shown` is a function so that each call reads the state of that moment; a stored object would
  // go stale after the next dispatch.
  return { ...app, inState, shown: () => app.state().tax, callback: jest.fn() };
}

test('a number comes, is counted and goes', async () => {
  const { dispatch, shown, callback, inState } = await open();
  const available = () => shown().status.data.find(({ status }) => status === 'available')?.count;
  const nsfp = [{ issuance_date: '2026-01-05', serial_number: '0012400000077' }];
  await dispatch(tax.addNsfp({ nsfp }, callback));
  expect(callback).toHaveBeenLastCalledWith({
    success: true,
    message: 'NSFP berhasil ditambahkan',
  });
  // The count is polled, because the test does not rely on new counts being there as soon as the
  // dispatch resolves. The added number makes 6, and the deletion below brings it back to 5.
  await until(() => available() === 6);

  await dispatch(tax.searchNsfp({ status: 'all', keyword: '0012400000077' }));
  // `toMatchObject` compares the lengths of arrays, so this demands exactly one group with exactly
  // one item, whatever the fields of that item are.
  expect(shown().search.data).toMatchObject([{ _id: 'available', items: [{}] }]);
  // Deletes the first available record, which need not be the one just added: only the count is
  // checked afterwards.
  await dispatch(tax.deleteNsfp(inState('available')._id, callback));
  expect(callback).toHaveBeenLastCalledWith({ success: true, message: 'NSFP Berhasil Dihapus' });
  await until(() => available() === 5);
});

/**
 * Each row holds the method and path to refuse and a function that builds the action around the
 * callback of the running test. Method and path must match what the action requests, or the
 * refusal would not reach it. The arguments are mere fillers.
 */
const CHANGES: [string, string, (callback: Callback<unknown>) => Thunk<unknown>][] = [
  ['POST', NSFP, (callback) => tax.addNsfp({ nsfp: [] }, callback)],
  ['POST', '/seller/efaktur/upload-sertel', (callback) => tax.uploadCertificate([], callback)],
  ['DELETE', `${NSFP}/:id`, (callback) => tax.deleteNsfp('x', callback)],
  ['POST', `${NSFP}/:id`, (callback) => tax.downloadNsfp('x', callback)],
  ['POST', '/seller/efaktur/activation', (callback) => tax.deactivateEfaktur({}, callback)],
  [
    'PUT',
    '/seller/efaktur/cancel/:id',
    (callback) => tax.cancelNsfp({ reason: [] }, 'x', callback),
  ],
  ['GET', '/seller/efaktur/voucher/:id', (callback) => tax.getVoucher('x', callback)],
];

test.each(CHANGES)(
  '%s %s refused is told as a failure, with the reason',
  async (method, path, act) => {
    const { market, dispatch, callback } = await open();
    market.control.route({ method, path, refuse: 'E-Faktur belum diaktifkan' });
    await dispatch(act(callback));
    // Comparing the whole list of calls also proves that the callback ran exactly once.
    expect(callback.mock.calls).toEqual([
      [{ success: false, message: 'E-Faktur belum diaktifkan' }],
    ]);
  },
);

test('a cancellation waits for the buyer’s voucher, then ends', async () => {
  const { dispatch, shown, callback, inState } = await open();
  const { _id, efaktur } = inState('created');
  // The first cancellation succeeds with a voucher as `data` and no message. It is addressed by
  // invoice number, whereas `getVoucher` below takes the `_id` of the record.
  await dispatch(
    tax.cancelNsfp({ reason: ['Kesalahan Alamat'] }, efaktur?.invoice_number, callback),
  );
  const voucher = shown().voucher.data;
  expect(voucher).toMatch(/^VCR/);
  expect(callback).toHaveBeenLastCalledWith({ success: true, data: voucher });
  // Emptied first, so that the match after `getVoucher` proves that the voucher was loaded again
  // and is not left over.
  dispatch(tax.voucherReset());
  expect(shown().voucher.data).toBe('');
  await dispatch(tax.getVoucher(_id, callback));
  expect(shown().voucher).toMatchObject({ isSuccess: true, data: voucher });

  // The same call for the same invoice now ends the cancellation, and reports a message where it
  // gave a voucher before.
  await dispatch(tax.cancelNsfp({ reason: [] }, efaktur?.invoice_number, callback));
  expect(callback).toHaveBeenLastCalledWith({
    success: true,
    message: 'E-Faktur Berhasil Dibatalkan',
  });
});

// Out of stock means that numbers exist but none is available: 5 created and 0 available is true,
// while an empty list is false.
test.each([
  ['all used', { created: 5, available: 0 }, true],
  ['none ever entered', { available: 0 }, false],
  ['some left', { created: 3, available: 2 }, false],
])('out of stock with %s', async (_name, counts, isOutOfStock) => {
  const { market, dispatch, shown } = await open();
  // Turns each count into that many records. A count of 0 yields none, so the second row leaves
  // the account without any number.
  market.account().tax.nsfp = Object.entries(counts).flatMap(([status, count]) =>
    Array.from({ length: count }, () => ({ status })),
  );
  await dispatch(tax.getStatus());
  const { data } = shown().status;
  expect(shown().status.isOutOfStock).toBe(isOutOfStock);
  // The reset takes back the flag alone; the counts must stay as they were.
  dispatch(tax.resetNsfpStock());
  expect(shown().status).toMatchObject({ isOutOfStock: false, data });
});

test('no certificate, no tax number and no counts are answers too', async () => {
  const { market, dispatch, shown, callback } = await open();
  await dispatch(tax.getSertel(callback));
  expect(callback).toHaveBeenLastCalledWith(expect.objectContaining({ is_active: true }));
  // Routing both methods on every path spares the test from knowing which one each request uses.
  for (const method of ['GET', 'POST'])
    market.control.route({ method, path: '*', withoutData: true });
  await dispatch(tax.getSertel(callback));
  // `getSertel` hands its callback the certificate itself, not a report with `success`, so an
  // absent one arrives as an empty object.
  expect(callback).toHaveBeenLastCalledWith({});
  await dispatch(tax.getNpwp({ buyer_id: '' }, callback));
  expect(callback).toHaveBeenLastCalledWith({ success: true, data: {} });
  await dispatch(tax.getStatus());
  expect(shown()).toMatchObject({
    sertel: { isSuccess: true, data: {} },
    npwp: { isSuccess: true, data: {} },
    status: { isSuccess: true, data: [], isOutOfStock: false },
  });
});

test('a refusal is none of them, and takes no certificate away', async () => {
  const { market, dispatch, shown, callback } = await open();
  // Loaded before the refusals start, so that there is a certificate which a failed reload could
  // wrongly remove.
  await dispatch(tax.getSertel());
  for (const method of ['GET', 'POST'])
    market.control.route({ method, path: '*', refuse: 'Server penuh' });
  await dispatch(tax.getSertel(callback));
  // A refusal gives the callback the same empty object as an absent certificate. Only the state
  // tells them apart: `isError` is set and the former data stays.
  expect(callback).toHaveBeenLastCalledWith({});
  await dispatch(tax.getNpwp({ buyer_id: '' }, callback));
  expect(callback).toHaveBeenLastCalledWith({ success: false, message: 'Server penuh' });
  await dispatch(tax.getStatus());
  const failure = { isError: true, message: 'Server penuh' };
  expect(shown()).toMatchObject({
    sertel: { ...failure, data: { is_active: true } },
    npwp: failure,
    status: failure,
  });
});

// The query must not count towards the name: in 'docs/npwp.png?sign=a/b.c' the last slash and dot
// belong to it, and reading them would give 'b.c'. An ending in capitals keeps its name but gets
// an empty type.
test.each([
  ['docs/npwp.pdf?v=2', 'PDF', 'npwp.pdf'],
  ['docs/npwp.png?sign=a/b.c', 'Image', 'npwp.png'],
  ['docs/npwp.JPG', '', 'npwp.JPG'],
])('the file of the tax number at %s', async (doc_ref, fileType, fileName) => {
  const { market, dispatch, shown } = await open();
  const npwp = market.account().documents.find(({ type }) => type === 'npwp_file');
  Object.assign(npwp?.data ?? {}, { doc_ref });
  await dispatch(tax.getNpwp({ buyer_id: '' }));
  expect(shown().npwp.data).toMatchObject({ npwp_seller_img: doc_ref, fileType, fileName });
});

test('what a former keyword finds does not come under the new one', async () => {
  const { market, dispatch, shown } = await open();
  // Only the first request is delayed, so the second search is answered before it and the late
  // reply must be dropped.
  market.control.route({ method: 'GET', path: NSFP, delayMs: 40, times: 1 });
  const late = dispatch(tax.searchNsfp({ status: 'all' }));
  await dispatch(tax.searchNsfp({ status: 'all', keyword: 'tidak ada' }));
  await late;
  expect(shown().search).toMatchObject({ isSuccess: true, data: [] });

  // A reset while the request is still running has the same effect: its reply fills nothing, and
  // loading is over.
  const left = dispatch(tax.searchNsfp({ status: 'all' }));
  dispatch(tax.resetSearch());
  await left;
  expect(shown().search).toMatchObject({ isLoading: false, data: [] });
});

// An object is valid JSON but neither text nor list, so it lets nobody in, and still counts as
// loaded.
test.each([
  ['["seller-majujaya"]', true],
  ['["another"]', false],
  ['"all"', true],
  ['all', true],
  ['{"all":true}', false],
])('with the whitelist %s the seller may use e-Faktur: %p', async (text, isOpen) => {
  const { market, dispatch, state, callback } = await open();
  dispatch(dispatcher.profileSuccess(market.account().user));
  market.control.setRemoteConfig({ efaktur_user_whitelist: text });
  await dispatch(tax.getEfakturWhitelist(callback));
  expect(callback).toHaveBeenCalledWith(true);
  expect(selectMayUseEfaktur(state())).toBe(isOpen);

  // A lone bracket cannot be parsed, so the load fails and the list read before it stays in force.
  market.control.setRemoteConfig({ efaktur_user_whitelist: '[' });
  await dispatch(tax.getEfakturWhitelist(callback));
  expect(callback).toHaveBeenLastCalledWith(false);
  expect(selectMayUseEfaktur(state())).toBe(isOpen);
});

test('a sorting whose list fails to load is taken back', () => {
  const steps = [
    tax.filterNsfp(1),
    tax.filterNsfpSuccess(),
    tax.filterNsfp(2),
    tax.filterNsfpFailure(),
  ];
  // Starting from `undefined` makes the reducer use its own initial state. Index 1 is confirmed,
  // then 2 fails and falls back to `prevIndex`, which is 1.
  const sorted = steps.reduce(taxReducer, undefined);
  expect(sorted?.filterNsfp).toEqual({ index: 1, prevIndex: 1, isLoading: false });
  expect(taxReducer(sorted, tax.filterNsfpReset()).filterNsfp.index).toBe(-1);
});

test('a revision refused or done is told, and its end too', async () => {
  const { market, inState } = await open();
  const received: unknown[] = [];
  const add = (value: unknown) => void received.push(value);
  const ends = { onSuccess: add, onError: add, onComplete: () => add('end') };
  await tax.GetTaxInvoice.execute({ ...ends, params: inState('created').efaktur?.invoice_number });
  const [invoice] = received as [{ reference: string }];
  const revision = {
    invoice_number: invoice.reference,
    params: { ...invoice, signer: 'Budi', transaction_code: '01', tarif_ppn: 11 },
  };
  await tax.EFakturRevision.execute({ ...ends, ...revision });
  // Without a certificate the very same revision is refused, which covers the failing end as well.
  market.account().tax.sertel = {};
  await tax.EFakturRevision.execute({ ...ends, ...revision });
  // The first two entries are the invoice and the 'end' of reading it, so the revisions begin at
  // index 2.
  expect(received.slice(2)).toEqual([
    'E-faktur behasil direvisi.',
    'end',
    'E-faktur belum diaktifkan',
    'end',
  ]);
});
