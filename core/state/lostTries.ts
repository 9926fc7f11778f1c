import { hasTimedOut, isCutOff } from '../../foundation/errors';
import { wait } from '../../foundation/wait';
import { OUTDATED, refusedWith, type Failure, type Outcome } from './outcome';
import { sessionCheck } from './sessionCheck';

/** So long after a request got lost the marketplace may still be at work on it. */
const AT_WORK_MS = 5000;
const BETWEEN_LOOKS_MS = 1000;

/** A try whose answer never came: it may be stored, or be stored yet. */
type LostTry<Details> = {
  mayComeUntil: number;
  isSameSession: () => boolean;
  /** For what is never sent again by itself: how to find it, and what to say of it. */
  details?: Details;
};

/** The last such try of each change, by what the change is about. */
export function lostTries<Details>() {
  const tries = new Map<string, LostTry<Details>>();
  return {
    /** Those of a former seller count for nobody. */
    of(about: string) {
      const last = tries.get(about);
      return last?.isSameSession() ? last : undefined;
    },
    keep(about: string, mayComeUntil: number, details?: Details) {
      tries.set(about, { mayComeUntil, isSameSession: sessionCheck(), details });
    },
    forget: (about: string) => tries.delete(about),
  };
}

/** Whether the marketplace may still be at work on it: nobody has answered in its place either. */
export const mayCome = ({ cause }: Failure) => hasTimedOut(cause) || isCutOff(cause);

/** When the marketplace must have done with a try that has just failed. */
export const endOfWork = (failure: Failure) => (mayCome(failure) ? Date.now() + AT_WORK_MS : 0);

type Look<Data> = () => Promise<Outcome<Data>>;

/** Where nothing shows what became of a change. */
export const nobodyKnows = async (): Promise<Failure> => ({
  ...refusedWith(''),
  end: 'unanswered',
});

/** Looks for a try that has just failed: after a broken line until then, else once. */
export const lookAfter = <Data>({ cause }: Failure, end: number, look: Look<Data>) =>
  lookUntil(isCutOff(cause) ? end : 0, look);

/** Looks once, and again until this moment, unless the session ends before. */
export async function lookUntil<Data>(end: number, look: Look<Data>): Promise<Outcome<Data>> {
  const isSameSession = sessionCheck();
  while (isSameSession()) {
    const asked = Date.now();
    const shown = await look();
    // One look may take long. That nothing is there holds for when it was asked.
    const isOver = (shown.end === 'refused' ? asked : Date.now()) >= end;
    if (shown.ok || shown.end === 'outdated' || isOver) return shown;
    await wait(Math.min(BETWEEN_LOOKS_MS, end - Date.now()));
  }
  return OUTDATED;
}
