import { readable } from '../../foundation/errors';
import { showSnackbar } from '../../foundation/notices';
import { screenCheck } from '../navigation/navigation';
import { noteFailure } from './lastFailures';
import { keyOf, oneAtATime } from './oneAtATime';
import { refusedWith, type Failure, type Outcome } from './outcome';
import { sessionCheck } from './sessionCheck';

export type Change<Data, Before = undefined> = {
  /**
   * Tells this change from all others, as "accept INV-0001": it runs once at a time, and its next try
   * looks first.
   */
  about: string;
  /** What messages call it when they come late: "Penjualan Rp45.000". */
  name: string;
  /** The word for it once it is done, as "terkirim" or "diproses"; "tersimpan" when left out. */
  done?: string;
  /** Where the seller can see for himself: 'Periksa "Daftar Transaksi"'. */
  where: string;
  send: () => Promise<Outcome<Data>>;
  /** What there was before the first try, for `lookUp`: an equal record of then proves nothing. */
  before?: () => Before;
  /**
   * What became of the change, as `lookFor` tells it: `ok` when it was done, `refused` when it
   * wasn't, `unanswered` when that couldn't be seen either.
   */
  lookUp: (before: Before) => Promise<Outcome<Data>>;
  /** Looks after a refusal, too: what was done before, here or on another phone, is refused. */
  isRefusedWhenDone?: boolean;
  /** Whether the seller still waits for it; left out, as long as the same screen shows. */
  isAwaited?: () => boolean;
};

/** Changes that may have been done though no answer came, with what there was before them. */
const doubtful = new Map<string, { before: unknown; isSameSession: () => boolean }>();

/**
 * Makes a change and gives its true end: when no answer comes, it looks what became of the change.
 * One that wasn't done may still be on its way, so the next try looks first.
 * Who has left the screen meanwhile reads the end where he is now; `isAway` says so.
 */
export async function makeSure<Data, Before = undefined>(
  change: Change<Data, Before>,
): Promise<Outcome<Data>> {
  const { isAwaited = screenCheck() } = change;
  const outcome = await oneAtATime('change', change.about, () => trueEnd(change));
  if (outcome.end === 'outdated' || isAwaited()) return outcome;
  const text = lateText(change, outcome);
  if (!outcome.ok) noteFailure(keyOf('change', change.about), { message: text });
  showSnackbar({ text, duration: 'long', isError: !outcome.ok });
  return { ...outcome, isAway: true };
}

async function trueEnd<Data, Before>(change: Change<Data, Before>): Promise<Outcome<Data>> {
  const { about, send, lookUp } = change;
  const earlier = doubtful.get(about);
  const isTriedBefore = earlier?.isSameSession() ?? false;
  const before = (isTriedBefore ? earlier?.before : change.before?.()) as Before;

  if (isTriedBefore) {
    const found = await lookUp(before);
    if (found.ok) doubtful.delete(about);
    if (found.end !== 'refused') return found.end === 'unanswered' ? unsure(change, found) : found;
  }
  const outcome = await send();
  if (outcome.end === 'heldBack' || outcome.end === 'outdated') return outcome;
  if (outcome.end !== 'unanswered') {
    doubtful.delete(about);
    if (outcome.ok || !change.isRefusedWhenDone) return outcome;
    const found = await lookUp(before);
    return found.ok ? found : outcome;
  }
  doubtful.set(about, { before, isSameSession: sessionCheck() });
  const found = await lookUp(before);
  if (found.ok) doubtful.delete(about);
  if (found.end === 'refused') return outcome;
  return found.end === 'unanswered' ? unsure(change, outcome) : found;
}

type Texts = Pick<Change<unknown>, 'name' | 'done' | 'where'>;

const unsure = ({ name, done = 'tersimpan', where }: Texts, failure: Failure): Failure => ({
  ...failure,
  message: `${name} mungkin sudah ${done}. ${where} sebelum mencoba lagi.`,
  isUnsure: true,
});

function lateText({ name, done = 'tersimpan' }: Texts, outcome: Outcome): string {
  if (outcome.ok) return `${name} sudah ${done}.`;
  // The text of an unsure end names it already.
  return outcome.isUnsure ? outcome.message : `${name} gagal ${done}. ${readable(outcome.message)}`;
}

/** Shows why a change failed, unless there is nothing to say or the seller has read it already. */
export function tellFailure(outcome: Outcome) {
  if (outcome.ok || outcome.end === 'outdated' || outcome.isAway) return;
  showSnackbar({ text: outcome.message, duration: 'long' });
}

/**
 * Looks for a change in what is loaded again. `find` gives the record that the change made, or
 * whether it shows at all.
 *
 *     lookUp: () => lookFor(dispatch(getOrder(invoice)), (order) => order?.status === 'accepted'),
 */
export async function lookFor<Loaded, Found>(
  loading: Promise<Outcome<Loaded>>,
  find: (loaded: Loaded | undefined) => Found,
): Promise<Outcome<Exclude<Found, boolean | undefined>>> {
  const loaded = await loading;
  // What can't be loaded, for whatever reason, says nothing about the change.
  if (!loaded.ok) return loaded.end === 'outdated' ? loaded : { ...loaded, end: 'unanswered' };
  const found = find(loaded.reply.data);
  if (!found) return refusedWith('');
  const data = found === true ? undefined : (found as Exclude<Found, boolean | undefined>);
  return { ok: true, reply: data === undefined ? {} : { data } };
}
