import { cleanup, configure, screen } from '@testing-library/react-native';
import type { Marketplace } from '../../sandbox/marketplace';
import type { openApp } from '../openApp';
import { settle, settleUntil } from '../time';

// Longer than the app looks for what got lost.
configure({ asyncUtilTimeout: 8000 });

export type App = Awaited<ReturnType<typeof openApp>>;
type Name = string | RegExp;
/** Names to press one after the other, or whatever else the seller does. */
type Steps = Name[] | ((app: App) => Promise<unknown>);

/** A change whose answer gets lost. */
export type LostAnswer = {
  /** What the seller does, as "a store holiday is saved". */
  name: string;
  /** The request that changes something; `path` as `market.control.route` takes it. */
  write: { method: 'POST' | 'PUT' | 'PATCH' | 'DELETE'; path: string };
  /** Opens the screen, ready for the last press. */
  open: () => Promise<App>;
  /** The last press, or the few that end in the request. */
  press: Steps;
  /**
   * The same once more, after an unsure end, where it takes other presses then; none where the screen
   * has moved on.
   */
  again?: Steps;
  /** Enters something else, or picks another file, before pressing again; left out where there is nothing to enter. */
  correct?: (app: App) => Promise<unknown>;
  /** What only a done change shows. */
  truth: Name | ((app: App) => Promise<unknown>);
  /** What a refusal shows in place of the marketplace's own words. */
  refusal?: Name | ((app: App) => Promise<unknown>);
};

/** One after the other, each sheet having left before the next comes. */
export async function pressAll(app: App, ...names: Name[]) {
  for (const name of names) {
    await app.press(name);
    await settle(600);
  }
}

/** The buttons of what says that an end is unsure, or that the screen couldn't be loaded again. */
const CLOSERS = ['Mengerti', 'OK', 'Periksa pesanan', 'Coba Lagi'];

const isOffered = (name: Name) =>
  [...screen.queryAllByText(name), ...screen.queryAllByLabelText(name)].length > 0;

const take = (app: App, steps: Steps) =>
  typeof steps === 'function' ? steps(app) : pressAll(app, ...steps);

/** The first time, up to the request. */
async function make({ write, press }: LostAnswer, app: App) {
  const sent = () =>
    app.market.control.requests(write.path).filter(({ method }) => method === write.method).length;
  const before = sent();
  await take(app, press);
  await settleUntil(() => sent() > before);
  expect(sent()).toBeGreaterThan(before);
}

const failures = () => screen.queryAllByText(/Koneksi Anda terputus|Gagal|gagal/).length;

/** What differs from run to run: moments, and the names that the marketplace makes up. */
const PASSING =
  /(VRN|track-)\d+|(PO-)?\d{4}-\d\d-\d\d[T -][\d:.]+Z?|\b\d\d:\d\d\b|\d{13}|[\da-f]{8}(-?[\da-f]{4,}){4,}/g;

/** Reads that run side by side arrive in any order, and leave entries in that order. */
const inOrder = (_key: string, value: unknown) =>
  typeof value === 'object' && value && !Array.isArray(value)
    ? Object.fromEntries(Object.entries(value).sort())
    : value;

/** All that the sellers have, besides one-time codes, in lines, so that a difference can be read. */
const heldBy = ({ state }: Marketplace) =>
  JSON.stringify(
    state.accounts.map((account) => ({ ...account, access: undefined, codes: undefined })),
    inOrder,
    1,
  )
    .replaceAll(PASSING, '')
    .split('\n');

/** The upload's time-out, and the marketplace's own delay after it. */
const LATE_MS = 130_000;

/** So long the app looks for the first try and, where it sends another one, for that. */
const LOOKED_FOR_MS = 11_000;

/** Until the marketplace has done what the break left under way. */
const EARLY_MS = 4000;

const REFUSAL = 'Tidak dapat diproses';

/** It is there already, with what was entered the first time. */
const IS_THERE = /dengan isian sebelumnya/;

/**
 * For each change: whatever gets lost, the marketplace ends up as if every answer had come, and the
 * screen tells the truth.
 */
export function loseAnswers(changes: readonly LostAnswer[]) {
  const open = async ({ open: begin }: LostAnswer) => {
    const app = await begin();
    return { app, failedBefore: failures() };
  };
  const tellsTruth = async ({ truth }: LostAnswer, app: App) =>
    typeof truth === 'function' ? truth(app) : app.waitFor(truth);

  /** Whether there was anything to press again: a screen that has loaded afresh may show it as done. */
  async function again(change: LostAnswer, app: App, correct?: LostAnswer['correct']) {
    for (const name of CLOSERS) if (app.sees(name)) await pressAll(app, name);
    const steps = change.again ?? change.press;
    if (Array.isArray(steps) && !steps.slice(0, 1).some(isOffered)) return false;
    await correct?.(app);
    const asked = () => app.market.control.requests().length;
    const before = asked();
    await take(app, steps);
    // A look-up, or the change itself.
    await settleUntil(() => asked() > before);
    return true;
  }

  /** What the marketplace holds when nothing gets lost. */
  async function walk(change: LostAnswer, isCorrected = false) {
    const { app } = await open(change);
    if (isCorrected) await change.correct?.(app);
    await make(change, app);
    await tellsTruth(change, app);
    const held = heldBy(app.market);
    await cleanup();
    return held;
  }
  const walked = new Map<LostAnswer, Promise<string[]>>();
  /** The same, once for all tests of a change. */
  function smoothly(change: LostAnswer) {
    const ends = walked.get(change) ?? walk(change);
    walked.set(change, ends);
    return ends;
  }

  test.each(changes)('$name, and the answer gets lost', async (change) => {
    const expected = await smoothly(change);
    const { app, failedBefore } = await open(change);
    app.market.control.route({ ...change.write, drop: 'after', times: 1 });
    await make(change, app);
    await tellsTruth(change, app);
    expect(heldBy(app.market)).toEqual(expected);
    expect(failures()).toBeLessThanOrEqual(failedBefore);
  });

  // The button answers again only once the end is known, or the marketplace has had its time.
  test.each(changes)('$name some seconds after the line broke', async (change) => {
    const expected = await smoothly(change);
    const { app, failedBefore } = await open(change);
    app.market.control.route({ ...change.write, drop: 'early', times: 1 });
    await make(change, app);
    await settle(500);
    expect(failures()).toBeLessThanOrEqual(failedBefore);
    const isTold = await tellsTruth(change, app).then(
      () => true,
      () => false,
    );
    if (!isTold) {
      await again(change, app);
      await tellsTruth(change, app);
    }
    await settle(EARLY_MS);
    expect(heldBy(app.market)).toEqual(expected);
  });

  test.each(changes)('it is refused that $name', async (change) => {
    const { app } = await open(change);
    await settle(1000);
    const before = heldBy(app.market);
    app.market.control.route({ ...change.write, refuse: REFUSAL });
    await make(change, app);
    const { refusal = new RegExp(`^${REFUSAL}`) } = change;
    await (typeof refusal === 'function' ? refusal(app) : app.waitFor(refusal));
    expect(heldBy(app.market)).toEqual(before);
  });

  test.each(changes)('$name, and it comes after the time-out', async (change) => {
    const expected = await smoothly(change);
    const { app } = await open(change);
    app.market.control.route({ ...change.write, drop: 'late', times: 1 });
    await make(change, app);
    await settle(LATE_MS);
    if ((await again(change, app)) && !app.sees(IS_THERE)) await tellsTruth(change, app);
    expect(heldBy(app.market)).toEqual(expected);
  });

  test.each(changes)('$name, nothing comes, and it is pressed again', async (change) => {
    const { app } = await open(change);
    app.market.control.route({ ...change.write, drop: 'cut', times: 1 });
    await make(change, app);
    await settle(LOOKED_FOR_MS);
    const first = heldBy(app.market);
    app.market.control.clearRoutes();
    const isPressed = await again(change, app, change.correct);
    await settle(1000);
    const held = heldBy(app.market);
    if (app.sees(IS_THERE)) return expect(held).toEqual(first);
    if (isPressed) await tellsTruth(change, app);
    await cleanup();
    return expect(held).toEqual(isPressed ? await walk(change, true) : first);
  });

  // A gateway answers so during maintenance, a hotel's network before the login.
  const pages = [true, 'record'] as const;
  test.each(changes.flatMap((change) => pages.map((page) => ({ ...change, page }))))(
    'it never reads as if $name, when a gateway’s page comes for an answer: $page',
    async ({ page, ...change }) => {
      const { app } = await open(change);
      app.market.control.route({ ...change.write, page });
      await make(change, app);
      await settle(1000);
      await expect(tellsTruth(change, app)).rejects.toThrow();
    },
  );
}
