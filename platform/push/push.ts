import { appState } from '../app/appState';
import { besideApi, isTestBuild } from '../app/config';
import { listeners } from '../listeners';
import { storage } from '../storage/storage';
import type { Push, PushMessage } from './push.types';
import { tray } from './tray';

export type { PushMessage } from './push.types';

const POLL_MS = 1000;

/** What a test gives the app: a token in place of the browser's own, and the message that started it. */
export const browserPush: { token: string; initial: PushMessage | null } = {
  token: '',
  initial: null,
};

const TOKEN_KEY = 'push-token';
let ownToken: Promise<string> | undefined;

/** Each browser is a device of its own. Only the stand-in marketplace's messages reach it. */
async function findToken(): Promise<string> {
  if (!isTestBuild || typeof document === 'undefined') return '';
  const kept = await storage.get(TOKEN_KEY);
  if (kept) return kept;
  const made = `browser-${Math.random().toString(36).slice(2)}`;
  await storage.set(TOKEN_KEY, made);
  return made;
}

async function tokenNow(): Promise<string> {
  if (browserPush.token) return browserPush.token;
  ownToken ??= findToken();
  return ownToken;
}

const inFront = listeners<[PushMessage]>();
const opened = listeners<[PushMessage]>();
let inBackground: ((message: PushMessage) => void) | undefined;

/** As on a phone: behind another app the system shows a message's text, and hands over mere data. */
function receive(message: PushMessage) {
  if (appState.now() === 'active') return inFront.notify(message);
  const { notification, data = {} } = message;
  if (!notification) return inBackground?.(message);
  const { title = '', body = '' } = notification;
  tray.put({ channelId: '', sound: '', title, message: body, data }, () => opened.notify(message));
}

/** A phone gets a message once, whether or not the app starts again. */
const SEEN_KEY = 'push-seen';

/** Asks the stand-in marketplace for the messages that were sent to this browser. */
function poll() {
  let since: number | undefined;
  const ask = async (): Promise<void> => {
    since ??= Number(await storage.get(SEEN_KEY)) || 0;
    const device = await tokenNow();
    const answer = await fetch(besideApi(`/push-messages?since=${since}&device=${device}`));
    const { messages, last } = (await answer.json()) as {
      messages: { message: PushMessage }[];
      last: number;
    };
    if (last === since) return;
    const isOtherServer = last < since;
    since = isOtherServer ? 0 : last;
    await storage.set(SEEN_KEY, String(since));
    if (isOtherServer) return ask();
    for (const { message } of messages) receive(message);
  };
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  const go = async () => {
    await ask().catch(() => undefined);
    if (!isOver) timer = setTimeout(go, POLL_MS);
  };
  void go();
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}

export const push: Push = {
  token: tokenNow,
  systemToken: tokenNow,
  askPermission: () => Promise.resolve(true),
  onMessage(callback) {
    const stopCalls = inFront.add(callback);
    const stopAsking = isTestBuild ? poll() : undefined;
    return () => {
      stopCalls();
      stopAsking?.();
    };
  },
  onBackground(callback) {
    inBackground = callback;
  },
  onOpened: opened.add,
  initial: () => Promise.resolve(browserPush.initial),
};
