import { wait } from '../timing/wait';
import type { BackAnswers } from './browserBack.types';

/** A step that the browser hasn't made by then it has dropped, or can't make. */
const STEP_MS = 2000;
/** By then a sheet or screen has closed, and often the next one has opened. */
const CLOSING_MS = 50;
/** Browsers keep 50 entries of a tab. Those of the pages before the app are among them. */
const MOST = 40;

/** What an entry of the tab's history holds. */
type Marks = {
  /** How many of the app's entries lie below. */
  place: number;
  /** The places of those over which a framed page has added an entry of its own. */
  framed: readonly number[];
};

/**
 * Makes the browser's back button the phone's back key: a press closes the sheet or dialog on top,
 * else the screen, and leaves the app only when nothing is left to close.
 *
 * For that, at least as many entries of the tab's history lie below the one that shows as the app can
 * answer presses: with fewer it would not hear of one. What closes by the app's own buttons leaves
 * entries too many. They stay, and serve what opens next, as a step in the history would call off a
 * reload that is on its way. Leaving the app jumps below them all. To be called before the navigation
 * starts, which would write the history by rules of its own.
 *
 * Three places count: `entry()` is where the browser stands, `home` where it was when all presses had
 * been answered, and `place()` the lowest that is enough for what is open. Below `home`, a press on
 * back has led there: `follow` counts it in `presses`. Above, "forward" has. `settle` answers the
 * presses, then brings the browser to `place()` or higher, which is the new `home`. The steps that the
 * app makes itself are reported in the same way: `way` tells them from presses.
 */
export function answerBrowserBack(app: BackAnswers) {
  const page = globalThis.window;
  if (!page?.history?.pushState) return;
  const { history, navigation } = page;
  const push = history.pushState.bind(history);
  const replace = history.replaceState.bind(history);
  const goFlat = history.go.bind(history);
  const entry = (): Marks => ({ place: 0, framed: [], ...history.state });

  history.pushState = () => {};
  history.go = () => {};
  // An address may hold a secret: the navigation takes it out of the browser's line.
  history.replaceState = (_state, title, url) => replace(history.state, title, url);

  let home = entry();
  /** Those on back that are still to be answered. */
  let presses = 0;
  let isSettling = false;
  /** Only while `lead` brings the browser to an entry: below `lowest` a press has led. */
  let way: { lowest: number; check: () => void } | undefined;
  let hasSignedOut = false;
  /** The place of the session's first screen: `endSession` leaves what lay there before below it. */
  let ground = 0;
  /** Those that have loaded a page: each further one adds an entry. */
  const frames = new WeakSet<Element>();
  /** The frame of each such entry, which `home.framed` has the place of, as long as it is open. */
  let covered: readonly Element[] = [];

  function place() {
    covered = covered.filter((frame) => frame.isConnected);
    return ground + Math.min(app.steps(), MOST) + covered.length;
  }

  /** The frames' entries stay below when a press has led down to one of them. */
  const stay = () => {
    const { place: at } = entry();
    home = { place: at, framed: home.framed.filter((below) => below <= at) };
  };

  function add(framed = home.framed) {
    push({ place: home.place + 1, framed }, '');
    home = entry();
  }

  function go(to: number, check: () => void) {
    const from = entry().place;
    const index = navigation?.currentEntry?.index ?? NaN;
    const target = navigation?.entries()[index + to - from];
    if (target) {
      const { committed, finished } = navigation.traverseTo(target.key);
      void Promise.all([committed, finished]).catch(check);
    } else {
      // Only older browsers count the entries of framed pages.
      goFlat(to - from - home.framed.filter((at) => at >= to && at <= from).length);
    }
  }

  /** Ends when a step changes nothing: the browser may have dropped that entry long ago. */
  async function lead(to: number) {
    for (let from = NaN; ![from, to].includes(entry().place); way = undefined) {
      from = entry().place;
      const lowest = Math.min(from, to);
      await new Promise<void>((check) => {
        way = { lowest, check };
        go(to, check);
        // A page that was busy hears of the step only after the clock.
        void wait(STEP_MS).then(() => wait(CLOSING_MS).then(check));
      });
    }
    home = entry();
  }

  async function press() {
    if (app.pressLayer()) return wait(CLOSING_MS);
    if (!app.goBack()) return leave();
    // The browser stays here. A sheet that now shows again gets a new entry at once: a step to the
    // last one takes time, and a press meanwhile would only cancel it.
    if (entry().place >= place()) stay();
    // The next one finds what this one has left open.
    return presses > 1 ? wait(CLOSING_MS) : undefined;
  }

  /** Below the app's first entry are the browser's own. */
  async function leave() {
    ground = 0;
    await lead(0);
    goFlat(-1);
  }

  /** Takes the place of all that "forward" would open again for whoever signs in next. */
  async function endSession() {
    await lead(0);
    add();
    ground = home.place;
  }

  async function settle() {
    if (isSettling) return;
    isSettling = true;
    for (let isDone = false; !isDone;) {
      const from = entry().place;
      if (presses > 0) {
        await press();
        presses -= 1;
      } else if (hasSignedOut) {
        hasSignedOut = false;
        await endSession();
      } else if (from < home.place && from < place()) {
        await lead(Math.min(place(), home.place));
      } else if (from < place()) {
        add();
      } else {
        stay();
        // Over the entry of a frame that has gone, a press would do nothing. This step can't wait, but
        // is done long before a hand reaches the browser's own buttons.
        const gone = home.framed[covered.length];
        if (gone !== undefined) await lead(Math.max(0, Math.min(place(), gone - 1)));
        isDone = presses === 0 && !hasSignedOut && entry().place >= place();
      }
    }
    isSettling = false;
  }

  function follow(event: PopStateEvent) {
    event.stopImmediatePropagation();
    const { place: at } = entry();
    way?.check();
    if (at < (way?.lowest ?? home.place)) {
      // A sheet that is still closing takes a second press, too: it was meant for that.
      if (!isSettling || !app.pressLayer()) presses += 1;
    } else if (!way) {
      for (; home.place < at; home = { ...home, place: home.place + 1 }) app.goForward();
    }
    void settle();
  }

  /** A press would lead through the pages of a frame, and the app not hear of it. */
  function coverFrame({ target }: Event) {
    if (!(target instanceof HTMLIFrameElement)) return;
    if (frames.has(target)) {
      covered = [...covered, target];
      add([...home.framed, home.place]);
    }
    frames.add(target);
  }

  page.addEventListener('popstate', follow, { capture: true });
  page.document.addEventListener('load', coverFrame, { capture: true });
  app.onChange(() => void settle());
  app.onSignOut(() => {
    hasSignedOut = true;
    void settle();
  });
}
