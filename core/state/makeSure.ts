import { getRefusal, hasTimedOut, readable } from '../../foundation/errors';
import { showSnackbar } from '../../foundation/notices';
import { screenCheck } from '../navigation/navigation';
import { noteFailure } from './lastFailures';
import { endOfWork, lookAfter, lookUntil, lostTries, mayCome, nobodyKnows } from './lostTries';
import { keyOf, oneAtATime } from './oneAtATime';
import { OUTDATED, refusedWith, type Failure, type Outcome } from './outcome';
import { sessionCheck } from './sessionCheck';
import { noteDoubt } from './useOnDoubt';

export type Change<Data, Before = undefined> = Common & Sending<Data, Before>;

/** What does no harm twice is sent again when its answer got lost; only what would is looked up. */
export type Sending<Data, Before = undefined> = Repeatable<Data> | OnceOnly<Data, Before>;

type Common = {
  /**
   * Tells this change from all others, as "accept INV-0001": it runs once at a time, and by it the
   * next press finds an earlier try without an answer. A new record is named by its form.
   */
  about: string;
  /** What messages call it when they come late: "Penjualan Rp45.000". */
  name: string;
  /** The word for it once it is done, as "terkirim" or "diproses"; "tersimpan" when left out. */
  done?: string;
  /** Where the seller can see for himself: 'Periksa "Daftar Transaksi"'. */
  where: string;
  /** Whether the seller still waits for it; left out, as long as the same screen shows. */
  isAwaited?: () => boolean;
};

/** A changed record, a setting, a file in its place, a deletion. */
type Repeatable<Data> = {
  send: () => Promise<Outcome<Data>>;
  /**
   * Asks the record itself, by its id, whether it shows all that was entered, as `lookFor` tells it.
   * Left out where it can't: then a second lost answer leaves the seller unsure.
   */
  isDone?: () => Promise<Outcome<Data>>;
};

/** A new record, a step of an order, a sale, money: never sent again but by the seller. */
type OnceOnly<Data, Before> = {
  sendOnce: () => Promise<Outcome<Data>>;
  /**
   * All that the seller has entered, with the files. When an earlier try turns out to be stored with
   * anything else, he reads so, or `correct` saves what is entered now onto the record found; both
   * tries need one.
   */
  entered?: unknown;
  correct?: (found: Data | undefined) => Promise<Outcome<Data>>;
} & (Known<Data> | New<Data, Before>);

/** The record is known, and only this change brings it into the state that `isDone` looks for. */
type Known<Data> = { isDone: () => Promise<Outcome<Data>> };

type New<Data, Before> = {
  /** What is there right before the sending; nothing when that can't be loaded. */
  before: () => Before | undefined | Promise<Before | undefined>;
  /** Looks, as `lookFor` does, for a record like the one sent that wasn't there before. */
  find: (before: Before) => Promise<Outcome<Data>>;
};

/**
 * Makes a change and gives its true end, also when no answer comes.
 * Who has left the screen meanwhile reads the end where he is now; `isAway` says so.
 */
export async function makeSure<Data, Before = undefined>(
  change: Change<Data, Before>,
): Promise<Outcome<Data>> {
  const { about, isAwaited = screenCheck() } = change;
  const outcome = await oneAtATime('change', about, () =>
    'sendOnce' in change ? once(change) : repeatable(change),
  );
  if (outcome.ok) tries.forget(about);
  if (outcome.end === 'outdated' || isAwaited()) return outcome;
  const text = lateText(change, outcome);
  if (!outcome.ok) noteFailure(keyOf('change', about), { message: text });
  showSnackbar({ text, duration: 'long', isError: !outcome.ok });
  return { ...outcome, isAway: true };
}

async function repeatable<Data>(change: Common & Repeatable<Data>): Promise<Outcome<Data>> {
  const { about, send, isDone } = change;
  const look = isDone ?? nobodyKnows;
  const earlier = tries.of(about);
  // What was entered then mustn't come after this one and take its place.
  const pause = earlier && (await lookUntil(earlier.mayComeUntil, nobodyKnows));
  if (pause?.end === 'outdated') return OUTDATED;

  const first = await send();
  const isRepeated = first.end === 'unanswered' && !hasTimedOut(first.cause);
  if (isRepeated) {
    const shown = await lookAfter(first, endOfWork(first), look);
    if (shown.ok || shown.end === 'outdated') return shown;
  }
  const outcome = isRepeated ? await send() : first;
  if (outcome.ok || outcome.end === 'heldBack' || outcome.end === 'outdated') return outcome;
  const isLost = outcome.end === 'unanswered';
  if (isLost) tries.keep(about, endOfWork(outcome));
  else tries.forget(about);
  // A refusal is told as it is, unless a try of his own may have been done before it.
  const mayBeDone = isLost || isRepeated || (earlier && isDone);
  return mayBeDone ? judge(change, outcome, await look()) : outcome;
}

/** A lost try of what is never sent again by itself. */
type Earlier = {
  texts: Texts;
  entered: string | undefined;
  canCorrect: boolean;
  find: () => Promise<Outcome<unknown>>;
};
const tries = lostTries<Earlier>();

async function once<Data, Before>(change: Common & OnceOnly<Data, Before>): Promise<Outcome<Data>> {
  const { about, sendOnce } = change;
  const isSameSession = sessionCheck();
  const { details: earlier, mayComeUntil = 0 } = tries.of(about) ?? {};
  if (earlier) {
    const found = (await lookUntil(mayComeUntil, earlier.find)) as Outcome<Data>;
    if (found.ok) return takeUp(change, earlier, found);
    if (found.end !== 'refused') return judge(earlier.texts, found, found);
  }

  const find = await lookUpOf(change);
  if (!isSameSession()) return OUTDATED;
  const outcome = await sendOnce();
  if (outcome.end === 'refused' && earlier) {
    // It may have come by now, and be why this one is refused.
    const found = (await earlier.find()) as Outcome<Data>;
    return found.ok ? takeUp(change, earlier, found) : judge(earlier.texts, outcome, found);
  }
  if (outcome.end !== 'unanswered') return outcome;
  if (!find) return unsure(change, outcome);
  const end = endOfWork(outcome);
  const shown = await lookAfter(outcome, end, find);
  if (!shown.ok) {
    const canCorrect = Boolean(change.correct);
    tries.keep(about, end, { texts: change, entered: entriesOf(change), canCorrect, find });
  }
  return judge(change, outcome, shown);
}

const entriesOf = ({ entered }: { entered?: unknown }) => JSON.stringify(entered);

/** Nothing when it isn't known what was there before. */
async function lookUpOf<Data, Before>(change: OnceOnly<Data, Before>) {
  if ('isDone' in change) return change.isDone;
  const before = await change.before();
  return before === undefined ? undefined : () => change.find(before);
}

/** An earlier try turns out to be stored: as it is entered now, or with what was entered then. */
async function takeUp<Data, Before>(
  change: Common & OnceOnly<Data, Before>,
  earlier: Earlier,
  found: Outcome<Data> & { ok: true },
): Promise<Outcome<Data>> {
  const { about, correct } = change;
  if (entriesOf(change) === earlier.entered) return found;
  if (!correct || !earlier.canCorrect) {
    tries.forget(about);
    return storedOtherwise(earlier.texts);
  }
  const send = () => correct(found.reply.data);
  // The record counts as done since the earlier try, whatever becomes of the correction.
  const outcome = await repeatable({ ...change, send, isDone: undefined });
  // It stays found, whatever it holds by now: the next press corrects it again.
  if (!outcome.ok) {
    const { mayComeUntil = 0 } = tries.of(about) ?? {};
    const corrected = { ...earlier, entered: CORRECTED, find: async () => found };
    tries.keep(about, mayComeUntil, corrected);
  }
  return outcome;
}

/** Equal to no entries. */
const CORRECTED = '';

/** The end of a change that wasn't confirmed, by what the marketplace shows of it. */
function judge<Data>(texts: Texts, failure: Failure, shown: Outcome<Data>): Outcome<Data> {
  if (shown.ok || shown.end === 'outdated') return shown;
  return mayCome(failure) || shown.end !== 'refused' ? unsure(texts, failure) : failure;
}

type Texts = Pick<Common, 'name' | 'done' | 'where'>;

/** It is there, but not with what is entered now. */
const storedOtherwise = ({ name, done = 'tersimpan', where }: Texts) =>
  inDoubt(refusedWith(`${name} sudah ${done} dengan isian sebelumnya. ${where}.`));

const unsure = ({ name, done = 'tersimpan', where }: Texts, failure: Failure) =>
  inDoubt({
    ...failure,
    // Also after a refusal, when nobody knows what it was for: he keeps what he has entered.
    end: 'unanswered',
    message: `${name} mungkin sudah ${done}. ${where} sebelum mencoba lagi.`,
  });

/** The message sends the seller to look for himself: what he finds there loads again. */
function inDoubt(failure: Failure): Failure {
  noteDoubt();
  return { ...failure, isUnsure: true };
}

function lateText({ name, done = 'tersimpan' }: Texts, outcome: Outcome): string {
  if (outcome.ok) return `${name} sudah ${done}.`;
  // This text names it already.
  return outcome.isUnsure ? outcome.message : `${name} gagal ${done}. ${readable(outcome.message)}`;
}

/** Shows why a request failed, unless there is nothing to say or the seller has read it already. */
export function tellFailure(
  outcome: Outcome,
  show: (text: string) => void = (text) => showSnackbar({ text, duration: 'long' }),
) {
  if (outcome.ok || outcome.end === 'outdated' || outcome.isAway) return;
  show(outcome.message);
}

/** Whether a record that is asked for by its id has gone, as `lookFor` tells it. */
export async function isGone(loading: Promise<Outcome>): Promise<Outcome<never>> {
  const loaded = await loading;
  if (loaded.ok) return refusedWith('');
  // The marketplace's own word: a gateway's page says nothing about the record.
  if (getRefusal(loaded.cause).code === 404) return { ok: true, reply: {} };
  return loaded.end === 'outdated' ? loaded : { ...loaded, end: 'unanswered' };
}

/** What is there before a change; nothing when it can't be loaded. */
export async function dataOf<Loaded>(
  loading: Promise<Outcome<Loaded>>,
): Promise<Loaded | undefined> {
  const loaded = await loading;
  return loaded.ok ? loaded.reply.data : undefined;
}

/**
 * Looks for a change in what is loaded again. `find` gives the record that the change made, or
 * whether it shows at all.
 *
 *     isDone: () => lookFor(dispatch(getOrder(invoice)), (order) => order?.status === 'accepted'),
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
