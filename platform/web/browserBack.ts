import type { BackAnswers } from './browserBack.types';

/** By then a step that the navigation has asked for is done, or will never be. */
const STEP_MS = 1000;
/** A browser drops a step when a press comes meanwhile. */
const DROPPED_MS = 300;
/** A second press so soon was meant for the same sheet, not for the screen under it. */
const HURRY_MS = 400;
/** Between presses that came together, so that each finds what the last one has left open. */
const APART_MS = 50;

/** What each of the tab's entries holds besides the navigation's own mark. */
type Entry = { place: number; screen?: string };

/**
 * Leads the browser's back button to sheets and dialogs, which have no entry in its history: a press
 * over them takes the browser off the screen's entry, so it is led there again. It also passes
 * entries of closed screens, which several leave that close at once. The navigation keeps a record
 * of the entries and mustn't learn of either. To be called before it starts.
 */
export function answerBrowserBack(app: BackAnswers) {
  const page = globalThis.window;
  if (!page?.history?.pushState) return;
  const { history } = page;
  const push = history.pushState.bind(history);
  const replace = history.replaceState.bind(history);
  const go = history.go.bind(history);
  const entry = (): Entry => ({ place: 0, ...history.state });

  let last = entry().place;
  let ownSteps: number[] = [];
  /** Back presses that wait until the browser is at the screen's entry again. */
  let presses = 0;
  let home = last;
  let answeredAt = -Infinity;
  let late: ReturnType<typeof setTimeout> | undefined;

  const mark = (state: unknown, place: number) => ({
    ...(state as object),
    place,
    screen: app.screen(),
  });
  history.pushState = (state, title, url) => {
    last = entry().place + 1;
    push(mark(state, last), title, url);
  };
  history.replaceState = (state, title, url) => replace(mark(state, entry().place), title, url);
  history.go = (steps) => {
    ownSteps.push(Date.now());
    go(steps);
  };

  /** Of the navigation's own, as when a screen closes itself under a message. */
  function isOwnStep() {
    ownSteps = ownSteps.filter((at) => Date.now() - at < STEP_MS);
    return ownSteps.shift() !== undefined;
  }

  function leadHome() {
    clearTimeout(late);
    const steps = home - entry().place;
    if (steps !== 0) {
      go(steps);
      late = setTimeout(leadHome, DROPPED_MS);
      return;
    }
    for (let press = 0; press < presses; press += 1) setTimeout(app.pressBack, press * APART_MS);
    presses = 0;
    answeredAt = Date.now();
  }

  function follow(event: PopStateEvent) {
    const { place, screen } = entry();
    const from = last;
    last = place;
    const isBack = place < from;
    if (presses > 0) {
      event.stopImmediatePropagation();
      if (isBack) presses += 1;
      else leadHome();
    } else if (isOwnStep() || !isBack) {
      // The navigation's to follow.
    } else if (app.hasLayer() || Date.now() - answeredAt < HURRY_MS) {
      event.stopImmediatePropagation();
      presses = 1;
      home = from;
      leadHome();
    } else if (screen && (screen === app.screen() || !app.isOpen(screen))) {
      event.stopImmediatePropagation();
      go(-1);
    }
  }

  page.addEventListener('popstate', follow, { capture: true });
  app.onLayersChange(() => {
    // Before the tab's first entry the app has none to come back from.
    if (app.hasLayer() && entry().place === 0) history.pushState(history.state, '');
  });
}
