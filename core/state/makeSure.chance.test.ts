import { openStore } from '../../testing/openStore';
import { dataOf, lookFor, makeSure } from './makeSure';
import { refusedWith, type Outcome } from './outcome';

const LOST = { ...refusedWith('Koneksi terputus'), end: 'unanswered' } as const;
const TIMED_OUT = { ...LOST, cause: { code: 'ECONNABORTED' } };
const SAID_NO = refusedWith('Ditolak');

/** Draws lots, the same ones for each seed. */
function lots(seed: number) {
  let state = seed + 1;
  const next = () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
  const draw = <Lot>(...from: [Lot, ...Lot[]]): Lot =>
    from[Math.floor(next() * from.length)] ?? from[0];
  return draw;
}

type Row = { id: number; entry: string };

/** A seller on a bad line, who presses until he reads that it is stored, with this entry or that. */
async function press(seed: number, canCorrect: boolean) {
  const draw = lots(seed);
  const rows: Row[] = [{ id: 0, entry: 'A' }];
  const late: (() => void)[] = [];
  const log: string[] = [];

  async function request(store: () => void): Promise<Outcome<Row>> {
    const end = draw('ok', 'ok', 'refused', 'never came', 'answer lost', 'late');
    log.push(end);
    if (end === 'late') late.push(store);
    else if (end !== 'refused' && end !== 'never came') store();
    if (end === 'refused') return SAID_NO;
    return end === 'ok' ? { ok: true, reply: {} } : end === 'late' ? TIMED_OUT : LOST;
  }
  const load = async (): Promise<Outcome<Row[]>> => ({ ok: true, reply: { data: [...rows] } });
  const look = () => (draw(true, true, false) ? load() : Promise.resolve(LOST));

  for (let count = 0; count < 6; count += 1) {
    const entry = draw('A', 'B');
    log.push(`press ${entry}`);
    const outcome = await makeSure<Row, Row[]>({
      about: `seed ${seed} ${canCorrect}`,
      name: entry,
      where: 'Periksa daftarnya',
      entered: entry,
      before: () => dataOf(load()),
      sendOnce: () => request(() => void rows.push({ id: rows.length, entry })),
      find: (before) =>
        lookFor(look(), (now) =>
          now?.find((row) => row.entry === entry && !before.some(({ id }) => id === row.id)),
        ),
      correct: canCorrect
        ? (found) => request(() => void (rows[found?.id ?? 0] = { id: found?.id ?? 0, entry }))
        : undefined,
    });
    const [, mine, ...others] = rows;
    const isTrue = !outcome.ok || mine?.entry === entry;
    if (others.length > 0 || !isTrue) return log;
    if (outcome.ok || outcome.message.includes('isian sebelumnya')) return [];
    // It comes before he tries again.
    for (const store of late.splice(0)) store();
  }
  return [];
}

test.each([true, false])(
  'whatever gets lost, a record is stored once, and done is said only of what is stored; corrected: %s',
  async (canCorrect) => {
    await openStore();
    for (let seed = 0; seed < 1000; seed += 1) expect(await press(seed, canCorrect)).toEqual([]);
  },
);
