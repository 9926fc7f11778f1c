import { pressEscapeKey } from '../input/escapeKey';
import { wait } from '../timing/wait';
import type { BackAnswers } from './browserBack.types';

/** By then a step that the navigation has asked for is done, or will never be. */
const STEP_MS = 1000;
/** A browser may drop a step when a press comes meanwhile. */
const DROPPED_MS = 300;
/** Between presses that came together, so that each finds what the last one has left open. */
const APART_MS = 50;

/** What an entry of the tab's history holds besides the navigation's own mark. */
type Marks = {
  /** How many of the app's entries lie below. */
  place: number;
  /** How many of those are of the same screen. */
  twins: number;
};

/**
 * Makes the browser's back button the phone's back key: a press closes the sheet or dialog on top,
 * else the screen, and leaves the app only when nothing is left to close. The navigation keeps a
 * record of the tab's history and would follow a press by that; it learns only of what the app does.
 * To be called before it starts.
 */
export function answerBrowserBack(app: BackAnswers) {
  const page = globalThis.window;
  if (!page?.history?.pushState) return;
  const { history, navigation } = page;
  const push = history.pushState.bind(history);
  const replace = history.replaceState.bind(history);
  const goFlat = history.go.bind(history);
  const entry = (): Marks => ({ place: 0, twins: 0, ...history.state });

  /** Of the screen that shows. A press takes the browser off it. */
  let home = entry();
  let last = home.place;
  /** Those to be answered. */
  let presses = 0;
  let ownSteps: number[] = [];
  /** While the browser is led to an entry. */
  let way: { to: number; check: () => void } | undefined;

  /** Between the two entries lie `framed` ones of a framed page. Only older browsers count them. */
  function go(steps: number, framed = 0) {
    const index = navigation?.currentEntry?.index ?? NaN;
    const target = navigation?.entries()[index + steps];
    if (!target) return goFlat(steps - framed);
    const { committed, finished } = navigation.traverseTo(target.key);
    // Its failures are nobody's: who waits for it looks where the browser is.
    void Promise.allSettled([committed, finished]);
  }

  async function lead(to: number) {
    while (entry().place !== to) {
      await new Promise<void>((check) => {
        way = { to, check };
        go(to - entry().place);
        setTimeout(check, DROPPED_MS);
      });
    }
    way = undefined;
  }

  function add(state: object, twins: number, url?: string | URL | null) {
    last = entry().place + 1;
    push({ ...state, place: last, twins }, '', url);
    home = entry();
  }

  /** Without an entry below its own, the app would never hear of the press. */
  function keepEntries() {
    if (presses > 0) return;
    while (entry().place < app.steps()) add(home, 0);
  }

  history.pushState = (state, _title, url) => {
    add(state, 0, url);
    keepEntries();
  };
  history.replaceState = (state, title, url) => {
    replace({ ...entry(), ...state }, title, url);
    home = entry();
    keepEntries();
  };
  history.go = (steps = 0) => {
    const framed = steps < 0 ? home.twins : 0;
    const to = Math.max(0, home.place + steps - framed);
    if (to === entry().place) {
      // The press that closed the screen has gone there already.
      home = entry();
      page.dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
    } else {
      ownSteps.push(Date.now());
      go(to - entry().place, framed);
    }
  };

  /** Of the navigation's own, as when a screen closes itself. */
  function isOwnStep() {
    ownSteps = ownSteps.filter((at) => Date.now() - at < STEP_MS);
    return ownSteps.shift() !== undefined;
  }

  async function press() {
    const before = app.steps();
    const isAnswered = app.pressLayer() || pressEscapeKey() || app.goBack();
    if (!isAnswered) await leave();
    // From a screen that has closed the navigation itself leads on.
    else if (app.steps() >= before) await lead(home.place);
  }

  /** Below the app's first entry are the browser's own. The screen comes along. */
  async function leave() {
    const state = { ...home, place: 0, twins: 0 };
    await lead(0);
    replace(state, '');
    home = state;
    go(-1);
  }

  async function answer() {
    for (; presses > 0; presses -= 1) {
      await press();
      if (presses > 1) await wait(APART_MS);
    }
    keepEntries();
  }

  function follow(event: PopStateEvent) {
    if (!event.isTrusted) return;
    const { place } = entry();
    const isBack = place < last;
    last = place;
    if (!way && (isOwnStep() || !isBack)) {
      home = entry();
      return;
    }
    event.stopImmediatePropagation();
    way?.check();
    if (!isBack || place === way?.to) return;
    // Once the browser is back from the last press, the sheet that this one was meant for has gone.
    if (presses > 0 && app.pressLayer()) return;
    presses += 1;
    if (presses === 1) void answer();
  }

  const frames = new WeakSet<EventTarget>();
  /** A press would lead through the pages of a frame, and the app not hear of it. */
  function coverFrame({ target }: Event) {
    if (!(target instanceof HTMLIFrameElement)) return;
    if (frames.has(target)) add(home, home.twins + 1);
    frames.add(target);
  }

  page.addEventListener('popstate', follow, { capture: true });
  page.document.addEventListener('load', coverFrame, { capture: true });
  app.onLayersChange(keepEntries);
  // It takes the place of all that a press on "forward" would open again for whoever signs in next.
  app.onSignOut(() => add(home, 0));
}
