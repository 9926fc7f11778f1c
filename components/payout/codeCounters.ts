import { getCachedData, retrieveData, setCachedData } from '../../foundation/deviceStorage';
import type { CodeChannel } from './types';

export type CodeCounter = {
  /** Codes sent, 1 to 3. */
  count: number;
  /** Seconds until the next one may be asked for. */
  timer: number;
  /** The countdown shows in place of "Kirim Ulang". */
  isCounting: boolean;
  isDisabled: boolean;
};

type CodeCounters = Record<CodeChannel, CodeCounter>;

/** The counters of both channels as the device keeps them. */
export type OtpMeta = {
  waCount: number;
  waTimer: number;
  isWaCounting: boolean;
  disableWa: boolean;
  emailCount: number;
  emailTimer: number;
  isEmailCounting: boolean;
  disableEmail: boolean;
};

const FIRST: CodeCounter = { count: 1, timer: 60, isCounting: true, isDisabled: false };
export const FIRST_CODES: CodeCounters = { WA: FIRST, EMAIL: FIRST };

export const MOST_CODES = 3;
const LIMIT_LASTS = 15 * 60 * 1000;

const SENT_AT = 'DATE_TIME';
const KEYS = { WA: 'WHATSAPP_OTP_COUNTER', EMAIL: 'EMAIL_OTP_COUNTER' };

/** The seconds of waiting after the first, second and third code. */
export const waitAfter = (count: number) => (count === 1 ? 60 : count === 2 ? 180 : 300);

/** Keeps both counters for the next time that this channel is chosen. */
export function storeCounters(channel: CodeChannel, { WA, EMAIL }: CodeCounters) {
  const value: OtpMeta = {
    waCount: WA.count,
    waTimer: WA.timer,
    isWaCounting: WA.isCounting,
    disableWa: WA.isDisabled,
    emailCount: EMAIL.count,
    emailTimer: EMAIL.timer,
    isEmailCounting: EMAIL.isCounting,
    disableEmail: EMAIL.isDisabled,
  };
  return setCachedData({ key: KEYS[channel], value });
}

/** Nothing when none are kept, or none that can be read. */
export async function storedCounters(channel: CodeChannel): Promise<CodeCounters | undefined> {
  let counters: CodeCounters | undefined;
  await getCachedData({
    key: KEYS[channel],
    onSuccess: (text) => {
      const meta = JSON.parse(text) as OtpMeta | null;
      if (!meta?.waCount || !meta.emailCount) return;
      counters = {
        WA: {
          count: meta.waCount,
          timer: meta.waTimer,
          isCounting: meta.isWaCounting,
          isDisabled: meta.disableWa,
        },
        EMAIL: {
          count: meta.emailCount,
          timer: meta.emailTimer,
          isCounting: meta.isEmailCounting,
          isDisabled: meta.disableEmail,
        },
      };
    },
  });
  return counters;
}

export const rememberCode = () => setCachedData({ key: SENT_AT, value: Date.now() });

/** Whether the last code is so old that the marketplace counts from the start again. */
export async function isLimitOver(): Promise<boolean> {
  const sentAt = await retrieveData(SENT_AT);
  return Boolean(sentAt) && Date.now() - Number(sentAt) >= LIMIT_LASTS;
}
