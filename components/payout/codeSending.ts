import { readable } from '../../foundation/errors';
import {
  FIRST_CODES,
  isLimitOver,
  MOST_CODES,
  rememberCode,
  storeCounters,
  waitAfter,
  type CodeCounter,
} from './codeCounters';
import type { SheetSteps } from './sheetSteps';
import type { CodeChannel } from './types';

export function changeCounter(
  { state }: SheetSteps,
  channel: CodeChannel,
  change: Partial<CodeCounter>,
) {
  const { codes } = state.get();
  state.set({ codes: { ...codes, [channel]: { ...codes[channel], ...change } } });
}

export function startCountdown({ state }: SheetSteps) {
  const { codes, verificationType } = state.get();
  state.set({ countsUntil: Date.now() + codes[verificationType].timer * 1000 });
}

/** Sends a code, and counts it: the marketplace sends few of them. */
export async function sendCode(steps: SheetSteps, channel: CodeChannel) {
  const { state, isGoingTo } = steps;
  const { process, codes } = state.get();
  const before = codes[channel];

  const isChosen = () => state.get().verificationType === channel;
  function count(total: number, timer = waitAfter(total)) {
    changeCounter(steps, channel, { count: total, timer, isCounting: true });
    if (isChosen()) startCountdown(steps);
  }

  if (before.count < MOST_CODES) count(before.count + 1);
  state.set({ verificationError: '', isUnsent: false, isSending: true });
  const params = { send_via: channel, process_type: process };
  const outcome = await steps.host().requests.requestCode({ params });
  if (isChosen()) state.set({ isSending: false });
  // Late answers count too: the marketplace has sent the code, or refuses any further one.
  if (outcome.ok) {
    void rememberCode();
    count(outcome.reply.data?.count ?? state.get().codes[channel].count);
  } else if (outcome.code === 429) {
    count(MOST_CODES, 0);
    if (isChosen()) state.set({ isUnsent: true });
  } else if (outcome.end === 'refused' || outcome.end === 'unanswered') {
    // It doesn't count, and the next one may be asked for at once. One that was held back isn't told:
    // the answer to the one before it comes here, too.
    changeCounter(steps, channel, { ...before, isCounting: false });
    if (isChosen() && (isGoingTo('code') || isGoingTo('leave'))) {
      state.set({ verificationError: readable(outcome.message), isUnsent: true });
    }
  }
}

/** After a checked password: codes that are old enough no longer count. */
export async function forgetOldCodes({ state }: SheetSteps) {
  if (!(await isLimitOver())) return;
  state.set({ codes: FIRST_CODES });
  await storeCounters(state.get().verificationType, FIRST_CODES);
}
