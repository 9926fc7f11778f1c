import { hostNotices } from '../../foundation/notices';
import { openStore } from '../../testing/openStore';
import { makeSure, lookFor } from './makeSure';
import { failed, refusedWith, type Outcome } from './outcome';

const LOST = { ...refusedWith('Koneksi terputus'), end: 'unanswered' } as const;
const SAID_NO = refusedWith('Ditolak');
const DONE = { ok: true, reply: {} } as const;
const WHERE = 'Periksa "Daftar Transaksi"';

/** A sale whose tries and look-ups end as given, one after the other. */
function sell(sent: Outcome[], seen: Outcome[], about: string) {
  const send = jest.fn(async () => sent.shift() ?? DONE);
  const lookUp = jest.fn(async (_known: string) => seen.shift() ?? LOST);
  let known = 'as it was';
  const press = () =>
    makeSure({
      about,
      name: 'Penjualan Rp45.000',
      where: WHERE,
      send,
      lookUp,
      before: () => known,
    });
  return { press, send, lookUp, learn: (more: string) => (known = more) };
}

beforeEach(() => openStore());

test.each<[string, Outcome, Outcome | undefined, object]>([
  ['an answer', DONE, undefined, { ok: true }],
  ['a refusal', SAID_NO, undefined, { message: 'Ditolak' }],
  ['a lost answer to what was done', LOST, DONE, { ok: true }],
  ['a lost request', LOST, SAID_NO, { end: 'unanswered', message: 'Koneksi terputus' }],
  [
    'no answer at all',
    LOST,
    LOST,
    { message: `Penjualan Rp45.000 mungkin sudah tersimpan. ${WHERE} sebelum mencoba lagi.` },
  ],
])('%s ends in what the marketplace has', async (name, sent, seen, end) => {
  const { press, lookUp } = sell([sent], seen ? [seen] : [], name);
  expect(await press()).toMatchObject(end);
  expect(lookUp).toHaveBeenCalledTimes(seen ? 1 : 0);
});

test('the try after a lost request looks first, with what there was before any', async () => {
  const { press, send, lookUp, learn } = sell([LOST], [SAID_NO, DONE], 'late');
  await press();
  // The list shows the late sale by now: it mustn't pass for an older one.
  learn('with the sale');
  expect(await press()).toMatchObject({ ok: true });
  expect(send).toHaveBeenCalledTimes(1);
  expect(lookUp).toHaveBeenLastCalledWith('as it was');
  await press();
  expect(send).toHaveBeenCalledTimes(2);
});

test('a new try takes down what was told of the failure before it, and only that', async () => {
  const hidePassing = jest.fn();
  const stop = hostNotices({ show: jest.fn(), hideToasts: jest.fn(), hidePassing });
  const mine = sell([refusedWith('Stok habis'), SAID_NO], [], 'my sale');
  const other = sell([SAID_NO, SAID_NO], [], 'another sale');
  await mine.press();
  await other.press();
  expect(hidePassing).not.toHaveBeenCalled();
  await mine.press();
  expect(hidePassing.mock.calls).toEqual([['Stok habis']]);
  // Both ended in the same words: those that show are the later one's.
  await other.press();
  expect(hidePassing.mock.calls).toEqual([['Stok habis']]);
  stop();
});

test('it also takes down what was said of the failure after the seller had left', async () => {
  const hidePassing = jest.fn();
  const stop = hostNotices({ show: jest.fn(), hideToasts: jest.fn(), hidePassing });
  const change = {
    about: 'left',
    name: 'Penjualan Rp45.000',
    where: WHERE,
    lookUp: async () => LOST,
  };
  await makeSure({ ...change, send: async () => SAID_NO, isAwaited: () => false });
  await makeSure({ ...change, send: async () => DONE });
  expect(hidePassing).toHaveBeenCalledWith('Penjualan Rp45.000 gagal tersimpan. Ditolak');
  stop();
});

test.each<[Outcome, string]>([
  [DONE, 'Penjualan Rp45.000 sudah terkirim.'],
  [refusedWith('Stok habis'), 'Penjualan Rp45.000 gagal terkirim. Stok habis'],
  [refusedWith('Network Error'), 'Penjualan Rp45.000 gagal terkirim. Yah.. Koneksi Anda terputus'],
  [LOST, `Penjualan Rp45.000 mungkin sudah terkirim. ${WHERE}`],
])('who has left reads of %j what it is about', async (end, text) => {
  const show = jest.fn();
  const stop = hostNotices({ show, hideToasts: jest.fn() });
  const outcome = await makeSure({
    about: text,
    name: 'Penjualan Rp45.000',
    done: 'terkirim',
    where: WHERE,
    send: async () => end,
    lookUp: async () => LOST,
    isAwaited: () => false,
  });
  expect(outcome.isAway).toBe(true);
  expect(show.mock.calls[0]?.[0].text).toMatch(new RegExp(`^${text}`));
  stop();
});

test.each([
  [DONE, { ok: true }],
  [SAID_NO, { end: 'refused', message: 'Ditolak' }],
  [LOST, { end: 'refused', message: 'Ditolak' }],
])('what is refused when it is done already ends with %j in %j', async (seen, end) => {
  const change = { about: 'finish', name: 'Penjualan Rp45.000', where: WHERE };
  const outcome = await makeSure({
    ...change,
    send: async () => SAID_NO,
    lookUp: async () => seen,
    isRefusedWhenDone: true,
  });
  expect(outcome).toMatchObject(end);
});

test('what can’t be loaded says nothing about the change', async () => {
  const gone = Promise.resolve(SAID_NO);
  expect(await lookFor(gone, () => true)).toMatchObject({ end: 'unanswered' });
  const orders = Promise.resolve({ ok: true as const, reply: { data: [{ id: 7 }] } });
  expect(await lookFor(orders, (rows) => rows?.find(({ id }) => id === 7))).toMatchObject({
    reply: { data: { id: 7 } },
  });
  expect(await lookFor(orders, (rows) => rows?.length === 0)).toMatchObject({ end: 'refused' });
});

test('a fault of the app counts as nothing sent', () => {
  expect(failed(new TypeError('undefined is not a function')).end).toBe('refused');
});
