/*
 * Pins down what the seller is told about a change whose answer may get lost, and how often it is
 * sent. The tests give `makeSure` prepared ends for its requests and looks: `inTurn` hands them
 * out one by one, and `shop` keeps a small list to which rows are added at once, late or never.
 * Several presses with the same `about` belong to one change, so what an earlier press left open
 * decides what a later one does. All of it runs on a fake clock.
 */
import { hostNotices } from '../../foundation/notices';
import { wait } from '../../foundation/wait';
import { bodyOf } from '../../services/http/reply';
import { openStore } from '../../testing/openStore';
import { ended, fakeClock } from '../../testing/time';
import { LOGIN_STATE } from '../session/actions';
import { dataOf, lookFor, makeSure as begin, type Change } from './makeSure';
import { failed, refusedWith, type Outcome } from './outcome';

const requestError = (more: object) =>
  failed(Object.assign(new Error('Network Error'), { isAxiosError: true, ...more }));

/**
 * Gives the error itself, so that `PAGE` carries the very one that `bodyOf` throws for such a
 * body.
 */
function thrownBy(run: () => unknown): unknown {
  try {
    return run();
  } catch (error) {
    return error;
  }
}

/** The line broke. */
const LOST = requestError({});
const SAID_NO = refusedWith('Ditolak');
const DONE = { ok: true, reply: {} } as const;
const WHERE = 'Periksa "Daftar Transaksi"';

const TIMED_OUT = requestError({ code: 'ECONNABORTED' });
/** A gateway has answered in the marketplace's place. */
const PAGE = failed(thrownBy(() => bodyOf({ data: '<html>' })));
const GATEWAY_TIMED_OUT = requestError({ response: { status: 408 } });
/**
 * The end of a look that was answered, but didn't find the change; a look that couldn't load ends
 * in `LOST` or 'unanswered'.
 */
const NOT_THERE = refusedWith('');
const TEXTS = { name: 'Penjualan Rp45.000', where: WHERE };
const UNSURE = `Penjualan Rp45.000 mungkin sudah tersimpan. ${WHERE} sebelum mencoba lagi.`;

/** Gives the ends one after the other. */
const inTurn = (ends: readonly Outcome[]) => {
  // A copy, because the tests compare the number of calls with the length of `ends` afterwards.
  // Once it is used up, each further call is a lost one.
  const left = [...ends];
  return jest.fn(async () => left.shift() ?? LOST);
};

beforeEach(() => {
  fakeClock();
  return openStore();
});

/**
 * The looks wait between one another, and on the fake clock that time has to be moved on: hence
 * `ended` around each change.
 */
const makeSure = <Data, Before = undefined>(change: Change<Data, Before>) => ended(begin(change));

// Each row has the ends of the requests, what a look shows, and the outcome. Without a look the
// third is undefined. The number of ends is also that of the requests expected: a broken line is
// tried a second time, while after a time-out or a gateway's 408 nothing is sent again.
test.each<[string, Outcome[], Outcome | undefined, object]>([
  ['an answer', [DONE], undefined, { ok: true }],
  ['a refusal', [SAID_NO], undefined, { message: 'Ditolak' }],
  ['a refusal, though the record shows it', [SAID_NO], DONE, { message: 'Ditolak' }],
  ['one lost answer', [LOST, DONE], undefined, { ok: true }],
  ['a refusal of the second try', [LOST, SAID_NO], NOT_THERE, { message: 'Ditolak' }],
  ['two lost answers', [LOST, LOST], undefined, { message: UNSURE }],
  ['a lost answer, and the record shows it', [LOST], DONE, { ok: true }],
  ['two lost requests', [LOST, LOST], NOT_THERE, { message: UNSURE }],
  [
    'a gateway’s page',
    [PAGE, PAGE],
    NOT_THERE,
    { message: expect.stringMatching(/^Request failed/) },
  ],
  ['a gateway that no longer waited', [GATEWAY_TIMED_OUT], NOT_THERE, { message: UNSURE }],
  ['a time-out', [TIMED_OUT], undefined, { message: UNSURE }],
  ['a time-out, and the record shows it', [TIMED_OUT], DONE, { ok: true }],
  ['a time-out, and it isn’t there yet', [TIMED_OUT], NOT_THERE, { message: UNSURE }],
])('what can be sent again: %s', async (about, ends, shown, end) => {
  const send = inTurn(ends);
  // Stays undefined where the row has no look, so that `makeSure` gets no `isDone` at all.
  const isDone = shown && (async () => shown);
  expect(await makeSure({ ...TEXTS, about, send, isDone })).toMatchObject(end);
  expect(send).toHaveBeenCalledTimes(ends.length);
  // It is remembered by nobody: the next press sends what is entered then.
  const next = inTurn([DONE]);
  expect(await makeSure({ ...TEXTS, about, send: next })).toMatchObject({ ok: true });
  expect(next).toHaveBeenCalledTimes(1);
});

type Row = { id: number; name: string };

/** A list to which the changes add rows, unless their requests get lost. */
function shop(about: string) {
  const rows: Row[] = [{ id: 1, name: 'Kopi' }];
  // Cuts off only the loading of the list; `sendOnce` has its own `answer`.
  const lines = { isCut: false };
  const list = jest.fn(async (): Promise<Outcome<Row[]>> =>
    lines.isCut ? LOST : { ok: true, reply: { data: [...rows] } },
  );
  /** `answer` comes in place of the marketplace's; `isLate`: the row is there only afterwards. */
  const add = (name: string, answer?: Outcome<Row>, isLate = false) => {
    // Also given out by itself, so that a test decides when a late row arrives.
    const store = () => rows.push({ id: rows.length + 1, name });
    // One mock for all presses of this `add`, which counts them together.
    const sendOnce = jest.fn(async (): Promise<Outcome<Row>> => {
      if (!isLate) store();
      return answer ?? { ok: true, reply: { data: rows.at(-1) } };
    });
    const press = (
      correct?: (found: Row | undefined) => Promise<Outcome<Row>>,
    ): Promise<Outcome<Row>> =>
      makeSure<Row, Row[]>({
        ...TEXTS,
        name,
        about,
        entered: { name },
        before: () => dataOf(list()),
        sendOnce,
        // The name alone isn't enough, as an equal row may have been there: its id must be missing
        // in the list from before.
        find: (before) =>
          lookFor(list(), (now) =>
            now?.find((row) => row.name === name && !before.some(({ id }) => id === row.id)),
          ),
        correct,
      });
    return { press, sendOnce, store };
  };
  const names = () => rows.map(({ name }) => name);
  const rename = async (found: Row | undefined, name: string): Promise<Outcome<Row>> => {
    const row = rows.find(({ id }) => id === found?.id);
    if (row) row.name = name;
    return { ok: true, reply: { data: row } };
  };
  return { add, names, rename, lines, list };
}

test('a new record without an answer is found, also beside an equal one from before', async () => {
  const { add, names } = shop('found');
  // Both rows are called Kopi; id 2 shows that the new one was found, not the one with id 1.
  expect(await add('Kopi', LOST).press()).toMatchObject({ ok: true, reply: { data: { id: 2 } } });
  expect(names()).toEqual(['Kopi', 'Kopi']);
});

test('one that is stored some seconds after the line broke is found before the button answers', async () => {
  const { add, names, list } = shop('slow');
  const slow = add('Teh', LOST, true);
  setTimeout(slow.store, 3000);
  // One of the looks takes longer than that, and shows how it was before.
  const before = await list();
  // The first of the two answers is for `before`, the second for the first look.
  list.mockImplementationOnce(async () => before);
  // This look is asked at 0 s and answered at 8 s, past the end at 5 s. `lookUntil` counts 'not
  // there' from when it was asked, so it looks once more and finds the row of 3 s.
  list.mockImplementationOnce(() => wait(8000).then(() => before));
  expect(await slow.press()).toMatchObject({ ok: true });
  expect(names()).toEqual(['Kopi', 'Teh']);
});

test('neither a second try nor a look-up reaches the next seller', async () => {
  const { market, dispatch } = await openStore({ signedIn: true });
  const send = inTurn([LOST, DONE]);
  const isDone = inTurn([NOT_THERE, DONE]);
  // Half a second falls into the pause of one second between two looks, so the session has changed
  // when the next one is due.
  setTimeout(() => dispatch(LOGIN_STATE.SUCCESS({ token: `${market.signIn()} of another` })), 500);
  const outcome = await makeSure({ ...TEXTS, about: 'former seller', send, isDone });
  expect(outcome).toMatchObject({ end: 'outdated' });
  // Both had a `DONE` left, which would have shown as success if either had been called again.
  expect([send, isDone].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test('one that comes after the time-out is found at the next press, and not sent again', async () => {
  const { add, names } = shop('late');
  const slow = add('Teh', TIMED_OUT, true);
  expect(await slow.press()).toMatchObject({ isUnsure: true });
  // Now it is there, though the first press has ended. It can be found only against the list from
  // before that press: in a newer one it would already stand.
  slow.store();
  expect(await slow.press()).toMatchObject({ ok: true });
  expect(slow.sendOnce).toHaveBeenCalledTimes(1);
  expect(names()).toEqual(['Kopi', 'Teh']);
});

test('one that never came is sent at the next press', async () => {
  const { add, names } = shop('never came');
  // `store` isn't called here, so this row never arrives.
  await add('Teh', TIMED_OUT, true).press();
  expect(await add('Teh').press()).toMatchObject({ ok: true });
  expect(names()).toEqual(['Kopi', 'Teh']);
});

test('what is corrected after an unsure end is saved onto the earlier record', async () => {
  const { add, names, rename, lines } = shop('corrected');
  const first = add('Tehh', TIMED_OUT, true);
  await first.press(async () => LOST);
  // The first try arrives only now, with the misspelt name, after its press has ended as unsure.
  first.store();
  const second = add('Teh');
  expect(await second.press(async () => LOST)).toMatchObject({ isUnsure: true });
  // Who goes back to the first entries gets them saved, too: the correction may have come.
  const third = add('Tehh');
  const correct = jest.fn((found?: Row) => rename(found, 'Tehh'));
  // The list can't be loaded any more, so the record to correct must be known from the press
  // before.
  lines.isCut = true;
  expect(await third.press(correct)).toMatchObject({ ok: true });
  expect(correct).toHaveBeenCalledWith({ id: 2, name: 'Tehh' });
  // A second row would have come from this: the later entry goes out as a correction, not as a new
  // record.
  expect(second.sendOnce).not.toHaveBeenCalled();
  expect(names()).toEqual(['Kopi', 'Tehh']);
});

test('without a way to correct it the seller reads that the earlier one is stored', async () => {
  const { add, names } = shop('told');
  const first = add('Tehh', TIMED_OUT, true);
  await first.press();
  first.store();
  // Nothing is sent at this press: he hears first that Tehh is there.
  expect(await add('Teh').press()).toMatchObject({
    message: `Tehh sudah tersimpan dengan isian sebelumnya. ${WHERE}.`,
  });
  // Having been told, he presses again, and this time Teh is added as a record of its own.
  await add('Teh').press();
  expect(names()).toEqual(['Kopi', 'Tehh', 'Teh']);
});

test('without a list from before it goes out, and a lost answer leaves the end open', async () => {
  const { add, lines, list, names } = shop('no list');
  lines.isCut = true;
  expect(await add('Teh', LOST, true).press()).toMatchObject({ isUnsure: true });
  // That one call was for `before`. Without that list a new row can't be told from an old one, so
  // no look follows.
  expect(list).toHaveBeenCalledTimes(1);
  lines.isCut = false;
  await add('Teh').press();
  expect(names()).toEqual(['Kopi', 'Teh']);
});

test('a step is never sent by itself', async () => {
  const sendOnce = inTurn([TIMED_OUT, DONE]);
  const step = { ...TEXTS, about: 'step', sendOnce, isDone: async () => NOT_THERE };
  expect(await makeSure(step)).toMatchObject({ isUnsure: true });
  // Looked for first, and not there.
  expect(await makeSure(step)).toMatchObject({ ok: true });
  // One request for each press: the time-out didn't cause another.
  expect(sendOnce).toHaveBeenCalledTimes(2);
});

test('what the record shows after a refusal is his own doing only if a try of his got lost', async () => {
  // No try was lost before this one, so the `DONE` of the look must be someone else's doing, and
  // the refusal stands.
  const taken = { ...TEXTS, about: 'taken', sendOnce: inTurn([SAID_NO]), isDone: inTurn([DONE]) };
  expect(await makeSure(taken)).toMatchObject({ message: 'Ditolak' });
  // Cancelled with a password: the first try comes after the time-out, the second is refused for it.
  const cancel = { ...TEXTS, about: 'cancel', send: inTurn([TIMED_OUT, SAID_NO]) };
  expect(await makeSure({ ...cancel, isDone: async () => NOT_THERE })).toMatchObject({
    isUnsure: true,
  });
  expect(await makeSure({ ...cancel, isDone: async () => DONE })).toMatchObject({ ok: true });
});

test.each([
  ['KP-7', { ok: true }],
  ['KP-8', { message: `Penjualan Rp45.000 sudah tersimpan dengan isian sebelumnya. ${WHERE}.` }],
])('a step that comes late, while %s is on its way, is the one entered first', async (now, end) => {
  const about = `late step before ${now}`;
  const sendOnce = inTurn([TIMED_OUT, SAID_NO]);
  // The first look follows the time-out, the second comes before the new request, the third after
  // its refusal. So the step arrived in between, and with KP-7, which was entered first.
  const isDone = inTurn([NOT_THERE, NOT_THERE, DONE]);
  const step = { ...TEXTS, about, sendOnce, isDone };
  expect(await makeSure({ ...step, entered: 'KP-7' })).toMatchObject({ isUnsure: true });
  // With KP-7 again that is what he wants; with KP-8 he must learn that the earlier entry is
  // stored.
  expect(await makeSure({ ...step, entered: now })).toMatchObject(end);
});

test('a corrected step counts by the answer to its correction, not by the step', async () => {
  const step = { ...TEXTS, about: 'corrected step', sendOnce: inTurn([TIMED_OUT]) };
  // From the second look on the step shows as done. That alone must not confirm KP-8, which only
  // the correction carries.
  const isDone = inTurn([NOT_THERE, DONE, DONE, DONE]);
  const press = (entered: string, answer: Outcome) =>
    makeSure({ ...step, entered, isDone, correct: async () => answer });
  expect(await press('KP-7', DONE)).toMatchObject({ isUnsure: true });
  // The step was found, so KP-8 goes out as a correction, whose refusal is what he reads.
  expect(await press('KP-8', SAID_NO)).toMatchObject({ message: 'Ditolak' });
  expect(await press('KP-8', LOST)).toMatchObject({ isUnsure: true });
  expect(await press('KP-8', DONE)).toMatchObject({ ok: true });
});

const selling = (about: string, ends: Outcome[]) => {
  // Made once for all presses, so that each press gets the next end.
  const send = inTurn(ends);
  return () => makeSure({ ...TEXTS, about, send });
};

test('a new try takes down what was told of the failure before it, and only that', async () => {
  const hidePassing = jest.fn();
  const stop = hostNotices({ show: jest.fn(), hideToasts: jest.fn(), hidePassing });
  const mine = selling('my sale', [refusedWith('Stok habis'), SAID_NO]);
  const other = selling('another sale', [SAID_NO, SAID_NO]);
  await mine();
  await other();
  expect(hidePassing).not.toHaveBeenCalled();
  await mine();
  // The second try of my sale ends in 'Ditolak', the text that the other sale had left. From now
  // on that text belongs to my sale.
  expect(hidePassing.mock.calls).toEqual([['Stok habis']]);
  // Both ended in the same words: those that show are the later one's.
  await other();
  // So the other sale finds no text of its own to hide, and the count stays at one.
  expect(hidePassing.mock.calls).toEqual([['Stok habis']]);
  stop();
});

test('it also takes down what was said of the failure after the seller had left', async () => {
  const hidePassing = jest.fn();
  const stop = hostNotices({ show: jest.fn(), hideToasts: jest.fn(), hidePassing });
  const change = { ...TEXTS, about: 'left' };
  // Nobody waits for this end, so the notice names the change. That longer text has to be
  // remembered, not only 'Ditolak'.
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
    ...TEXTS,
    about: text,
    done: 'terkirim',
    // Gives the same end to every request, so that a second try after `LOST` is lost as well.
    send: async () => end,
    isAwaited: () => false,
  });
  expect(outcome.isAway).toBe(true);
  // Compares only the beginning: the unsure text goes on after the place to look.
  expect(show.mock.calls[0]?.[0].text).toMatch(new RegExp(`^${text}`));
  stop();
});

test('what can’t be loaded says nothing about the change', async () => {
  // A refusal to load the list isn't one of the change: it must not read as 'not there'.
  const gone = Promise.resolve(SAID_NO);
  expect(await lookFor(gone, () => true)).toMatchObject({ end: 'unanswered' });
  const orders = Promise.resolve({ ok: true as const, reply: { data: [{ id: 7 }] } });
  // What the search returns becomes the reply's data, so a found record can be used like an
  // answer.
  expect(await lookFor(orders, (rows) => rows?.find(({ id }) => id === 7))).toMatchObject({
    reply: { data: { id: 7 } },
  });
  // Here the list did load and the search gave false, which does count as not there.
  expect(await lookFor(orders, (rows) => rows?.length === 0)).toMatchObject({ end: 'refused' });
});

test('a fault of the app counts as nothing sent', () => {
  // With any other end the seller might read that the change may be stored, though no request has
  // left the phone.
  expect(failed(new TypeError('undefined is not a function')).end).toBe('refused');
});
