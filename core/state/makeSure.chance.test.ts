/*
 * Presses a button again and again on a line that loses requests and answers by lot, and compares
 * what the seller was told with what is stored in the end. `badLine` draws what becomes of each
 * request and look, and logs it; `addRow` and `changeRow` press through `makeSure` and return an
 * empty list when all is true, else that log. Since the lots depend on the seed alone, a run that
 * fails can be repeated with its seed.
 */
import { openStore } from '../../testing/openStore';
import { ended, fakeClock } from '../../testing/time';
import { dataOf, lookFor, makeSure } from './makeSure';
import { failed, refusedWith, type Outcome } from './outcome';

const error = (more: object) => Object.assign(new Error('Network Error'), more);
const CUT_OFF = failed(error({ isAxiosError: true }));
const TIMED_OUT = failed(error({ isAxiosError: true, code: 'ECONNABORTED' }));
const SAID_NO = refusedWith('Ditolak');

/** Draws lots, the same ones for each seed. */
function lots(seed: number) {
  // A state of 0 would stay 0 for ever, hence the 1. The products stay below 2 ** 53, so they are
  // exact.
  let state = seed + 1;
  const next = () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
  // For seeds below 1000 the first number is at most 1000 * 48271 / 2147483647, about 0.02. So the
  // first press always enters 'A'.
  const draw = <Lot>(...from: [Lot, ...Lot[]]): Lot =>
    from[Math.floor(next() * from.length)] ?? from[0];
  return draw;
}

type Row = { id: number; entry: string };

const loaded = async <Data>(data: Data): Promise<Outcome<Data>> => ({ ok: true, reply: { data } });

/** A marketplace on a bad line, and what has happened there. */
function badLine(seed: number) {
  const draw = lots(seed);
  const log: string[] = [];
  async function request(store: () => void): Promise<Outcome<Row>> {
    // Three of these end in the same cut-off for the app: nothing stored, stored at once, or
    // stored three seconds later. Only a look can tell them apart.
    const lot = draw('ok', 'ok', 'refused', 'never came', 'answer lost', 'after 3 s', 'too slow');
    log.push(lot);
    if (lot === 'ok' || lot === 'answer lost') store();
    // Three seconds lie within the five for which `endOfWork` takes a lost request to be still at
    // work.
    if (lot === 'after 3 s' || lot === 'too slow') setTimeout(store, 3000);
    if (lot === 'refused') return SAID_NO;
    return lot === 'ok' ? { ok: true, reply: {} } : lot === 'too slow' ? TIMED_OUT : CUT_OFF;
  }
  const look = <Data>(data: Data) =>
    draw(true, true, false) ? loaded(data) : Promise.resolve(CUT_OFF);
  return { draw, log, request, look };
}

/** He presses again as soon as the button answers, with this entry or that, until it is stored. */
async function addRow(seed: number, canCorrect: boolean) {
  const { draw, log, request, look } = badLine(seed);
  // An equal row from before: a look must not take it for the new one.
  const rows: Row[] = [{ id: 0, entry: 'A' }];
  let stored: string | undefined;
  for (let count = 0; count < 6 && !stored; count += 1) {
    const entry = draw('A', 'B');
    log.push(`press ${entry}`);
    // All presses of a run share one `about`, by which an earlier try is known again; seed and
    // option keep the runs apart.
    const outcome = await ended(
      makeSure<Row, Row[]>({
        about: `row ${seed} ${canCorrect}`,
        name: entry,
        where: 'Periksa daftarnya',
        entered: entry,
        // A copy, as the rows are pushed onto the same array later: without it the new row would
        // count as one from before.
        before: () => dataOf(loaded([...rows])),
        // The id is also the index, by which the correction replaces the row.
        sendOnce: () => request(() => void rows.push({ id: rows.length, entry })),
        find: (before) =>
          lookFor(look([...rows]), (now) =>
            now?.find((row) => row.entry === entry && !before.some(({ id }) => id === row.id)),
          ),
        correct: canCorrect
          ? (found) => request(() => void (rows[found?.id ?? 0] = { id: found?.id ?? 0, entry }))
          : undefined,
      }),
    );
    // Once he is told that the earlier entry is stored, another press would add a second record on
    // purpose.
    if (outcome.ok) stored = entry;
    else if (outcome.message.includes('isian sebelumnya')) break;
  }
  // Lets the late requests arrive first, since they may still add a row.
  await jest.advanceTimersByTimeAsync(10_000);
  const [, mine, ...others] = rows;
  // At most one new row may be there. If he was told that it is stored, it must be there with that
  // entry; if not, none is right as well.
  const isTrue = others.length === 0 && (!stored || mine?.entry === stored);
  return isTrue ? [] : log;
}

/** The same with a record that is there. */
async function changeRow(seed: number, canLook: boolean) {
  const { draw, log, request, look } = badLine(seed);
  const row: Row = { id: 1, entry: '' };
  let stored: string | undefined;
  for (let count = 0; count < 6 && !stored; count += 1) {
    const entry = draw('A', 'B');
    log.push(`press ${entry}`);
    const outcome = await ended(
      makeSure<Row>({
        about: `changed row ${seed} ${canLook}`,
        name: entry,
        where: 'Periksa daftarnya',
        // A late try can undo a newer one: 'A' that arrives after three seconds would replace a
        // 'B' that was stored and confirmed meanwhile.
        send: () => request(() => void (row.entry = entry)),
        isDone: canLook
          ? () => lookFor(look({ ...row }), (now) => now?.entry === entry)
          : undefined,
      }),
    );
    if (outcome.ok) stored = entry;
  }
  await jest.advanceTimersByTimeAsync(10_000);
  return !stored || row.entry === stored ? [] : log;
}

test.each([
  ['a record is stored once; corrected', addRow, true],
  ['a record is stored once; not corrected', addRow, false],
  ['a changed record stays as it was said to be; looked up', changeRow, true],
  ['a changed record stays as it was said to be; not looked up', changeRow, false],
])('whatever gets lost, %s', async (_, press, option) => {
  fakeClock();
  await openStore();
  // An empty list means that the run was true; else the test shows the log of its presses and
  // lots.
  for (let seed = 0; seed < 1000; seed += 1) expect(await press(seed, option)).toEqual([]);
});
