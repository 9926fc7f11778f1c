/*
 * Drives the tax screen's logic through its `action` and checks the view, the store, the requests
 * sent and the notices shown. `open` gives a signed-in screen, while `enter` and `fill` complete
 * its two forms. Time is faked, so tests call `settle` where delays or replies have to pass.
 * Routes set on `market.control` make a path refuse, drop or delay its answers, and `openDevice`
 * queues the files that the picker will return.
 */
import { hostNotices, type Notice } from '../../../foundation/notices';
import { networkLog } from '../../../platform/reporting/networkLog';
import { storage } from '../../../platform/storage/storage';
import { links } from '../../../platform/web/links';
import { fileOf, openDevice } from '../../../testing/device';
import { openStore } from '../../../testing/openStore';
import { fakeClock, settle } from '../../../testing/time';
import { createTaxScreen } from './taxScreen';

const NSFP = '/seller/efaktur/nsfp';
const UPLOAD = '/seller/efaktur/upload-sertel';

const said: string[] = [];
/**
 * Toasts and other notices keep their text under different names; here both become plain strings
 * for `said`.
 */
const textOf = (notice: Notice) => (notice.kind === 'toast' ? notice.message : notice.text);
let unhost = () => {};
beforeEach(() => {
  fakeClock();
  // Emptied in place, because the array is shared by all the tests.
  said.length = 0;
  unhost = hostNotices({ show: (notice) => said.push(textOf(notice)), hideToasts: () => {} });
});
afterEach(() => {
  unhost();
  jest.useRealTimers();
});

/**
 * `life` carries `start`, `leave` and `end`, so a test decides itself when a visit begins or
 * stops. Opening alone loads neither the certificate nor the walkthrough.
 */
async function open() {
  const app = await openStore({ signedIn: true });
  const nav = { navigate: jest.fn() } as never;
  const { dispatch, state } = app;
  const { action, view, ...life } = createTaxScreen({ dispatch, getState: state, nav });
  return { ...app, ...life, action, view, sent: app.market.control.requests };
}

type Screen = Awaited<ReturnType<typeof open>>;

/**
 * Leaving out `last` picks the single number; passing it, even without digits, picks the range.
 * The switch has to come first, because it resets the entry.
 */
function enter({ action }: Screen, first: string, last?: string) {
  action.handleChangeRouteIndex(last === undefined ? 0 : 1);
  action.setStartNumber(first);
  if (last !== undefined) action.setEndNumber(last);
  action.setNsfpCheckbox(true);
}

const SHORT = 'Jumlah karakter tidak sesuai. Pastikan Anda memasukkan 13 Digit NSFP.';
const ORDER = 'Nomor akhir harus lebih besar dari nomor awal. Periksa kembali data Anda.';

// The first row is one digit short. A range without an end shows no message but still can't be
// saved, and equal ends count as a wrong order. The last two rows sit on either side of the limit:
// 10,000 numbers pass, 10,001 don't.
test.each([
  ['000000000001', undefined, [SHORT, ''], false],
  ['0000000000010', undefined, ['', ''], true],
  ['0000000000010', '', ['', ''], false],
  ['0000000000010', '00000000', ['', SHORT], false],
  ['0000000000010', '0000000000010', ['', ORDER], false],
  ['0000000000001', '0000000010000', ['', ''], true],
  ['0000000000001', '0000000010001', ['', 'Maksimum 10.000 nomor.'], false],
])('the numbers %s to %s say %p', async (first, last, errors, canSave) => {
  const screen = await open();
  enter(screen, first, last);
  const { newNsfp, disabledNewNsfp } = screen.view.get();
  expect([newNsfp.errorStartNumber, newNsfp.errorEndNumber]).toEqual(errors);
  expect(disabledNewNsfp).toBe(!canSave);
});

test('a range goes out once, number by number, however fast one presses', async () => {
  const screen = await open();
  const { action, view, sent } = screen;
  action.toggleModalAdd();
  enter(screen, '0000000000001', '0000000010000');
  // Moves off the first tab, so that `statusIndex: 0` below proves that saving led back to it.
  action.handleChangeStatus(2);
  const { date } = view.get().newNsfp;
  // At noon the day is the same one in Greenwich, whose date the marketplace reads.
  expect(date.getHours()).toBe(12);
  const issuance_date = date.toISOString();
  // Both presses start before either is answered; there must be one request and one message.
  await Promise.all([action.handleSaveAddNsfp(), action.handleSaveAddNsfp()]);
  const posts = sent(NSFP).filter(({ method }) => method === 'POST');
  const bodies = posts.map(({ body }) => body.nsfp as object[]);
  expect(bodies).toHaveLength(1);
  expect(bodies[0]).toHaveLength(10_000);
  // Index 9 of a range starting at 1 is 1 + 9 = 10, padded back to thirteen digits.
  expect(bodies[0]?.[9]).toEqual({ issuance_date, serial_number: '0000000000010' });
  expect(view.get()).toMatchObject({ modalAdd: false, statusIndex: 0, disabledNewNsfp: true });
  expect(said).toEqual(['NSFP berhasil ditambahkan']);
});

test('a late refusal leaves alone what the seller has begun meanwhile', async () => {
  const screen = await open();
  const { action, view, market } = screen;
  market.control.route({ method: 'POST', path: NSFP, refuse: 'Server penuh' });
  action.toggleModalAdd();
  enter(screen, '0000000000010');
  // Left pending on purpose: the sheet is closed, reopened and filled again before the refusal
  // arrives.
  const sending = action.handleSaveAddNsfp();
  action.handleCloseModalAdd();
  action.toggleModalAdd();
  enter(screen, '0000000000020');
  await sending;
  expect(said).toEqual(['Server penuh']);
  expect(view.get().modalAdd).toBe(true);
  // Closing created another entry object, so the refusal's handler no longer recognises its own
  // and leaves this one as typed.
  expect(view.get().newNsfp.startNumber).toBe('000-00.00000020');
});

const p12 = (size?: number) => fileOf('perusahaan.p12', '', size);

/**
 * Takes the next queued file and presses upload once, which only moves to step 2. The test's own
 * press then sends.
 */
async function fill({ action }: Screen) {
  await action.selectFile();
  action.setPassphrase('RahasiaSertifikat');
  action.setCity({ value: 'x', label: 'Jawa Barat, Kota Bandung, Coblong' });
  action.setSigner('Pemilik Uji');
  action.setSignatoryPosition('Direktur');
  action.handleUploadCertificate();
}

test('a certificate is checked, sent once and then waits for the admins', async () => {
  // The picks come in this order: one byte over 5,000,000, a wrong type, then a good file.
  openDevice([p12(5_000_001)], [fileOf('a.pdf', 'application/pdf')], [p12()]);
  // Watches storage from before the screen opens, so that the passphrase check below covers every
  // write since then.
  const keeps = jest.spyOn(storage, 'set');
  const screen = await open();
  const { action, view, sent, state } = screen;
  await action.getNpwpDetail();
  expect(view.get().modalUpload).toBe(true);
  await action.selectFile();
  await settle(120);
  await action.selectFile();
  // `splice(0)` also empties the list, so the later check sees only the upload's message.
  expect(said.splice(0)).toEqual(['File terlalu besar, maksimum 5 MB.', 'Tipe file harus .p12']);

  await fill(screen);
  // The sheet is already at step 2: the first press sends and the second finds `isLoading` set.
  action.handleUploadCertificate();
  action.handleUploadCertificate();
  await settle(50);
  expect(sent(UPLOAD)).toHaveLength(1);
  // The signer was typed in mixed case and goes out in capitals. The address ends with the town
  // alone, taken from the middle of the area's label.
  expect(sent(UPLOAD)[0]?.body).toMatchObject({
    signer: 'PEMILIK UJI',
    npwp_seller_address: 'Jl. Melawai Raya No. 12, Kota Bandung',
  });
  expect(said).toEqual(['Sertifikat elektronik berhasil diunggah']);
  expect(view.get()).toMatchObject({ modalUpload: false, isLoading: false, isLimit: false });
  // This comes from the reload that `onSent` starts, not from the form itself.
  expect(state().tax.sertel.data).toMatchObject({
    status_efaktur: 'WAITING',
    signing_location: 'Kota Bandung',
  });
  // The passphrase may remain in none of these: store, view, network log or storage. Closing the
  // sheet is what clears it from the view.
  const held = [state(), view.get(), networkLog.requests(), keeps.mock.calls];
  expect(JSON.stringify(held)).not.toContain('RahasiaSertifikat');
});

test('an upload that fails after its sheet was closed only says so', async () => {
  openDevice([p12()]);
  const screen = await open();
  const { action, view, market } = screen;
  // Loads the certificate in use, from which the "update" sheet later takes its signer.
  await action.getData();
  await action.getNpwpDetail();
  await fill(screen);
  market.control.route({ method: 'POST', path: UPLOAD, refuse: 'Passphrase salah' });
  action.handleUploadCertificate();
  // Closes the sheet while the upload is still running; the next check then opens it again for a
  // renewal.
  action.handleCloseModalUpload();
  await action.getNpwpDetail('update');
  await settle(200);
  expect(said).toEqual(['Passphrase salah']);
  expect(view.get()).toMatchObject({ modalUpload: true, isLoading: false });
  // The new entry survives the failure: its signer is from the stored certificate, and closing had
  // dropped the passphrase.
  expect(view.get().newCertificate).toMatchObject({ signer: 'Budi Santoso', passphrase: '' });
});

test.each([
  ['got lost on its way', { drop: true }, 2],
  ['was refused', { refuse: 'Data salah' }, 1],
])('what %s stays entered, and the next press sends it', async (_, rule, times) => {
  openDevice([p12()]);
  const screen = await open();
  const { action, view, market, sent } = screen;
  // The certificate is sent twice by itself: another one would only take its place.
  market.control.route({ method: 'POST', path: UPLOAD, ...rule, times });
  // One failure is enough here, since the numbers are sent once per press.
  market.control.route({ method: 'POST', path: NSFP, ...rule, times: 1 });
  await action.getData();
  await action.getNpwpDetail();
  await fill(screen);
  action.handleUploadCertificate();
  // Long enough for the upload's own second attempt to fail too when the first got lost.
  await settle(7000);
  expect(view.get()).toMatchObject({ modalUpload: true, isLoading: false });
  // Nothing is filled in again: the entry and step 2 were kept, so one press sends.
  action.handleUploadCertificate();
  await settle(7000);
  expect(view.get().modalUpload).toBe(false);

  action.toggleModalAdd();
  enter(screen, '0000000000010');
  // Not awaited, because the clock has to be moved on while the request is under way.
  void action.handleSaveAddNsfp();
  await settle(7000);
  expect(view.get()).toMatchObject({ modalAdd: true, newNsfp: { startNumber: '000-00.00000010' } });
  await action.handleSaveAddNsfp();
  expect(view.get().modalAdd).toBe(false);
  const posts = [UPLOAD, NSFP].map((path) => sent(path).filter(({ method }) => method === 'POST'));
  // Lost uploads make two attempts plus the successful one, 3 in all; a refused one makes 1 + 1 =
  // 2. The numbers take two requests in both cases.
  expect(posts.map(({ length }) => length)).toEqual([times + 1, 2]);
  // Failure and success alternate, first for the certificate and then for the numbers; the pattern
  // matches only the failures.
  expect(said.map((text) => /Network|Koneksi|mungkin sudah|Data salah/.test(text))).toEqual([
    true,
    false,
    true,
    false,
  ]);
});

test('a second upload waits for the answer to the one before, and says so', async () => {
  openDevice([p12()], [p12()]);
  // Each screen has its own view, so the first one's `isLoading` can't be what holds back the
  // second.
  const [left, next] = [await open(), await open()];
  for (const { action } of [left, next]) await action.getNpwpDetail();
  // The answer takes 1200 ms, while the check comes after 1050 + 20 = 1070 ms, so the first upload
  // is still open.
  next.market.control.route({ method: 'POST', path: UPLOAD, delayMs: 1200 });
  await fill(left);
  await fill(next);
  left.action.handleUploadCertificate();
  // Sooner it would be a double press.
  await settle(1050);
  next.action.handleUploadCertificate();
  await settle(20);
  expect(said).toEqual([expect.stringContaining('masih diproses')]);
  expect(next.view.get()).toMatchObject({ modalUpload: true, isLoading: false });
  // The entry is kept, passphrase included, so the seller can press again later.
  expect(next.view.get().newCertificate.passphrase).toBe('RahasiaSertifikat');
});

test('a check of the tax number opens nothing once the seller has left', async () => {
  const { action, view, market, leave } = await open();
  const checking = action.getNpwpDetail();
  // Ends the check before its answer is in, so the answer may no longer open the sheet.
  leave();
  await checking;
  expect(view.get().modalUpload).toBe(false);

  // Without documents the tax number has no data, which opens the verification notice instead. It
  // also shows that a new check counts again after `leave`.
  market.account().documents = [];
  await action.getNpwpDetail();
  expect(view.get()).toMatchObject({ modalUpload: false, modalVerifNpwp: true });
});

test('a sorting is asked for only when it is another one', async () => {
  const { action, view, state } = await open();
  action.handleChangeStatus(1);
  expect(state().tax.filterList).toHaveLength(7);
  action.setFilter(5);
  action.handleApplyFilter();
  expect(state().tax.filterNsfp).toMatchObject({ index: 5, isLoading: true });

  // Opens the filter, marks another sorting and closes without applying; the mark has to return to
  // 5.
  action.toggleModalFilter();
  action.setFilter(0);
  action.handleCloseModalFilter();
  const marked = () => state().tax.filterList.findIndex(({ active }) => active);
  expect(marked()).toBe(5);
  const before = state().tax.filterNsfp;
  // The applied sorting is already 5. `toBe` compares the object itself, so even an equal
  // replacement would fail.
  action.handleApplyFilter();
  expect(state().tax.filterNsfp).toBe(before);
  expect(view.get().modalFilter).toBe(false);
  action.resetFilter();
  // -1 stands for no sorting, both among the marks and in what is applied.
  expect([marked(), state().tax.filterNsfp.index]).toEqual([-1, -1]);
});

test('e-Faktur is switched off and on; withdrawing the records opens a chat', async () => {
  // Replaces the real opening of links and records the address for the last check.
  const chat = jest.spyOn(links, 'open').mockResolvedValue(true);
  const { action, view, sent, market } = await open();
  const path = '/seller/efaktur/activation';
  market.control.route({ method: 'POST', path, refuse: 'Server penuh', times: 1 });
  action.toggleModalDeactivate();
  // Refused once: the method returns before closing the sheet, so the seller can try again.
  await action.handleDeactivate(false);
  expect(view.get().modalDeactivate).toBe(true);
  for (const revoke of [false, undefined, true]) await action.handleDeactivate(revoke);
  // The first `false` is the refused attempt and the second its repeat. Switching on passes
  // undefined, which leaves the body without the field.
  expect(sent(path).map(({ body }) => body)).toEqual([
    { revoke_data: false },
    { revoke_data: false },
    {},
    { revoke_data: true },
  ]);
  expect(view.get().modalDeactivate).toBe(false);
  // Withdrawing the records adds no notice of its own; the chat takes its place.
  expect(said).toEqual(['Server penuh', 'E-faktur dinonaktifkan', 'E-faktur aktif']);
  expect(chat.mock.calls[0]?.[0]).toContain('pencabutan berkas PJAP');
});

const flagged = ({ sent }: Screen) => sent('/seller/profile/flagging').length;

async function visit() {
  const screen = await open();
  screen.start();
  await settle(20);
  return screen;
}

test('the walkthrough shows until it was skipped twice or finished', async () => {
  const first = await visit();
  // Four presses lead from step 1 to step 5, which also shows the second tab.
  for (let step = 1; step < 5; step += 1) first.action.onNextWalkthrough();
  expect(first.view.get()).toMatchObject({ walkthroughStep: 5, statusIndex: 1 });
  first.action.onNextWalkthrough();
  // One press past the end must not send the flag a second time.
  first.action.onNextWalkthrough();
  await settle(20);
  expect([first.view.get().walkthroughStep, flagged(first)]).toEqual([0, 1]);

  // One skip in this visit and one in the next; after the second, the flag is sent and the visit
  // that follows starts at step 0.
  (await visit()).action.onSkipWalkthrough();
  const third = await visit();
  third.action.onSkipWalkthrough();
  await settle(20);
  expect(flagged(third)).toBe(1);
  expect((await visit()).view.get().walkthroughStep).toBe(0);
});
