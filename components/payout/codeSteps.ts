import { secondsUntil } from '../../foundation/countdowns';
import { readable } from '../../foundation/errors';
import { setPhoneNumber } from '../../foundation/numbers';
import {
  FIRST_CODES,
  isLimitOver,
  MOST_CODES,
  rememberCode,
  storeCounters,
  storedCounters,
  waitAfter,
  type CodeCounter,
} from './codeCounters';
import type { Run } from './run';
import type { AuthorisationHost, CodeChannel } from './types';

const CODE_LENGTH = 6;

/** Enough to know the number or address again: "+6281****5678". */
function maskedTarget(channel: CodeChannel, { phone_number, email }: AuthorisationHost['contact']) {
  const target = channel === 'WA' ? setPhoneNumber(phone_number) : (email ?? '');
  const masked = target.slice(0, 2) + target.slice(2, 6).replace(/./g, '*') + target.slice(6);
  return channel === 'WA' ? `+62${masked}` : masked;
}

/** The one-time code: where it goes, how often it may be sent, and its check. */
export function codeSteps(run: Run, accept: (token: string) => void) {
  const { state } = run;

  function count(channel: CodeChannel, change: Partial<CodeCounter>) {
    const { codes } = state.get();
    state.set({ codes: { ...codes, [channel]: { ...codes[channel], ...change } } });
    if (change.timer !== undefined) startCountdown(channel);
  }

  function startCountdown(channel: CodeChannel) {
    const { codes, verificationType } = state.get();
    if (channel !== verificationType) return;
    state.set({ countsUntil: Date.now() + codes[channel].timer * 1000 });
  }

  /** Whether the seller reads that the code was sent there. */
  const isTold = (channel: CodeChannel) =>
    state.get().verificationType === channel && (run.isGoingTo('code') || run.isGoingTo('leave'));

  /** Late answers count too: the marketplace has sent the code, or refuses any further one. */
  async function request(channel: CodeChannel) {
    const { process, codes } = state.get();
    const sent = codes[channel].count;
    if (sent < MOST_CODES) {
      count(channel, { count: sent + 1, timer: waitAfter(sent + 1), isCounting: true });
    }
    state.set({ verificationError: '' });
    const params = { send_via: channel, process_type: process };
    const outcome = await run.host().requests.requestCode({ params });
    if (outcome.ok) {
      void rememberCode();
      const total = outcome.reply.data?.count ?? state.get().codes[channel].count;
      count(channel, { count: total, timer: waitAfter(total), isCounting: true });
    } else if (outcome.code === 429) {
      count(channel, { count: MOST_CODES, timer: 0, isCounting: true });
    } else if (!outcome.isOutdated && isTold(channel)) {
      state.set({ verificationError: readable(outcome.message) });
    }
  }

  async function choose(channel: CodeChannel) {
    if (!run.isAt('method')) return;
    state.set({
      verificationType: channel,
      transformValue: maskedTarget(channel, run.host().contact),
    });
    run.show('code', 700);
    const isCurrent = run.turn();
    const stored = await storedCounters(channel);
    if (!isCurrent()) return;
    if (stored) state.set({ codes: stored });
    startCountdown(channel);
    if (!state.get().codes[channel].isDisabled) await request(channel);
  }

  /** One code at a time; one typed meanwhile has its turn when the first was wrong. */
  async function verify() {
    const { otpInput: otp, process, isVerifying } = state.get();
    if (isVerifying || otp.length !== CODE_LENGTH) return;
    const isCurrent = run.turn();
    state.set({ isVerifying: true });
    const params = { otp, process_type: process, access_token: true } as const;
    const outcome = await run.host().requests.verifyCode({ params });
    if (!isCurrent()) return;
    state.set({ isVerifying: false });
    if (outcome.ok) accept(outcome.reply.data?.access_token ?? '');
    else if (state.get().otpInput !== otp) await verify();
    else if (!outcome.isOutdated) state.set({ verificationError: readable(outcome.message) });
  }

  return {
    request,
    onPressWhatsappVerification: () => void choose('WA'),
    onPressEmailVerification: () => void choose('EMAIL'),
    onChangeInputOTPText(otpInput: string) {
      state.set({ otpInput, verificationError: '' });
      void verify();
    },
    onCountdownEnd() {
      const { codes, verificationType: channel } = state.get();
      const hasMore = codes[channel].count < MOST_CODES;
      if (hasMore) count(channel, { isCounting: false, isDisabled: false });
    },
    onPressBackVerification() {
      if (!run.isAt('code')) return;
      const { codes, verificationType: channel, countsUntil } = state.get();
      const counter = { ...codes[channel], timer: secondsUntil(countsUntil) };
      const left = { ...codes, [channel]: counter };
      state.set({ codes: left, otpInput: '', verificationError: '' });
      void storeCounters(channel, left);
      if (run.host().rules.backFromCode === 'method') return run.show('method', 700);
      state.set({ password: '', checkPasswordMessage: '' });
      run.show('password', 600);
    },

    /** After a checked password: codes that are old enough no longer count. */
    async forgetOldCodes() {
      if (!(await isLimitOver())) return;
      state.set({ codes: FIRST_CODES });
      await storeCounters(state.get().verificationType, FIRST_CODES);
    },
  };
}
