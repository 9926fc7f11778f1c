/*
 * Takes the one-time code from the choice of a channel to an accepted check. Choosing a channel
 * shows the code sheet, restores the counters kept on the device and asks for a code unless that
 * channel is disabled. Typing the sixth character starts the check, and a right code hands its
 * token to `accept`. What the steps share sits in the state of the sheets, and the answer to a
 * check is dropped once another sheet has been shown.
 */
import { secondsUntil } from '../../foundation/countdowns';
import { readable } from '../../foundation/errors';
import { setPhoneNumber } from '../../foundation/numbers';
import { MOST_CODES, storeCounters, storedCounters } from './codeCounters';
import { changeCounter, sendCode, startCountdown } from './codeSending';
import { checkPassword } from './passwordSteps';
import type { SheetSteps } from './sheetSteps';
import type { AuthorisationHost, CodeChannel } from './types';

const CODE_LENGTH = 6;

/** Enough to know the number or address again: "+6281****5678". */
function maskedTarget(channel: CodeChannel, { phone_number, email }: AuthorisationHost['contact']) {
  const target = channel === 'WA' ? setPhoneNumber(phone_number) : (email ?? '');
  const masked = target.slice(0, 2) + target.slice(2, 6).replace(/./g, '*') + target.slice(6);
  return channel === 'WA' ? `+62${masked}` : masked;
}

/** What the sheets of the one-time code call: where it goes, sending it again, and its check. */
export function codeSteps(steps: SheetSteps, accept: (token: string) => Promise<void>) {
  const { state, host } = steps;

  const choose = (channel: CodeChannel) =>
    steps.from('method', async () => {
      state.set({
        verificationType: channel,
        transformValue: maskedTarget(channel, host().contact),
      });
      steps.show('code', 700);
      // Taken after `show`, which begins a new step: a check taken before it would be outdated at
      // once.
      const isCurrent = steps.stepCheck();
      const stored = await storedCounters(channel);
      if (!isCurrent()) return;
      if (stored) state.set({ codes: stored });
      // Needs the restored counters: with 42 seconds kept, the countdown ends 42 seconds from now,
      // however long the seller was away.
      startCountdown(steps);
      if (!state.get().codes[channel].isDisabled) await sendCode(steps, channel);
    });

  /** One code at a time; one typed meanwhile is checked next when the first was wrong. */
  async function verify() {
    const { otpInput: otp, process, isVerifying } = state.get();
    if (isVerifying || otp.length !== CODE_LENGTH) return;
    const isCurrent = steps.stepCheck();
    state.set({ isVerifying: true });
    const params = { otp, process_type: process, access_token: true } as const;
    const outcome = await host().requests.verifyCode({ params });
    if (!isCurrent()) return;
    // Cleared before the retry below, which would otherwise return at once.
    state.set({ isVerifying: false });
    if (outcome.ok) await accept(outcome.reply.data?.access_token ?? '');
    else if (state.get().otpInput !== otp) await verify();
    else if (outcome.end !== 'outdated')
      state.set({ verificationError: readable(outcome.message) });
  }

  async function sendAgain() {
    const { verificationType: channel, isSending } = state.get();
    if (isSending) return;
    if (host().rules.resendChecksPassword) {
      const isCurrent = steps.stepCheck();
      state.set({ isSending: true, verificationError: '' });
      // A right password also resets counters that are old enough, so `sendCode` has to read them
      // after this.
      const answer = await checkPassword(steps);
      if (!isCurrent()) return;
      if (!answer.ok) return state.set({ isSending: false, verificationError: answer.message });
    }
    await sendCode(steps, channel);
  }

  function goBack() {
    const { codes, verificationType: channel, countsUntil } = state.get();
    // `countsUntil` is a point in time, so the seconds left are frozen into `timer` for the next
    // `startCountdown`.
    const counter = { ...codes[channel], timer: secondsUntil(countsUntil) };
    const left = { ...codes, [channel]: counter };
    state.set({ codes: left, otpInput: '', verificationError: '' });
    void storeCounters(channel, left);
    if (host().rules.backFromCode === 'method') return steps.show('method', 700);
    state.set({ password: '', checkPasswordMessage: '' });
    steps.show('password', 600);
  }

  return {
    onPressWhatsappVerification: choose('WA'),
    onPressEmailVerification: choose('EMAIL'),
    onChangeInputOTPText(otpInput: string) {
      state.set({ otpInput, verificationError: '' });
      void verify();
    },
    onCountdownEnd() {
      const { codes, verificationType: channel } = state.get();
      // After the third code the counter stays as it is, so the end of the countdown doesn't offer
      // another.
      const hasMore = codes[channel].count < MOST_CODES;
      if (hasMore) changeCounter(steps, channel, { isCounting: false, isDisabled: false });
    },
    onReRequestOTP: steps.from('code', () => void sendAgain()),
    onPressBackVerification: steps.from('code', goBack),
  };
}
