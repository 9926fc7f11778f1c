import { writeSync } from 'node:fs';
import { setTimeout as realTimeout } from 'node:timers/promises';
import type { PlanName } from '../../sandbox/seed/plans.ts';
import { touchAlert } from './alerts.ts';
import { later } from './clock.ts';
import { start } from './device.ts';
import { send, type View } from './drawing.ts';
import { emit } from './events.ts';
import { begin } from './faults.ts';
import { closeKeyboard, focus } from './keyboard.ts';
import { market } from './market.ts';
import { modals } from './modals.ts';
import { checkList, checkSwipe } from './scrolling.ts';
import { isField, namesOf, readable, seen } from './seen.ts';
import { enter, textIn } from './textFields.ts';

export { later } from './clock.ts';

type Name = string | RegExp;

const PATIENCE_MS = 8000;
const STEP_MS = 100;
/** Nobody touches what has just come at once. */
const REACTION_MS = 400;

const fits = (name: Name) => (view: View) =>
  namesOf(view).some((own) => (name instanceof RegExp ? name.test(own) : name === own));

const isEnabled = ({ props }: View) =>
  !(props.accessibilityState as { disabled?: boolean } | undefined)?.disabled;

/**
 * The last view of this name, as what is on top is rendered last; one that is disabled gives way.
 */
function find(name: Name): View | undefined {
  const found = [...seen()].filter(([view]) => fits(name)(view));
  const enabled = found.filter(([view, around]) => [view, ...around].every(isEnabled));
  return (enabled.at(-1) ?? found.at(-1))?.[0];
}

/**
 * Waits as a seller does; what doesn't come in time fails the road. What a server streams comes in real
 * time, for which the phone's clock doesn't stop: the longer it takes, the more of it each step gives.
 */
async function until<Found>(what: string, look: () => Found | undefined | false): Promise<Found> {
  for (let waited = 0; waited < PATIENCE_MS; waited += STEP_MS) {
    const found = look();
    if (found) return found;
    await Promise.all([later(STEP_MS), realTimeout(waited / 50)]);
  }
  throw new Error(`${what} on ${screen()}, which shows: ${readable().slice(-1500)}`);
}

function log(step: string) {
  if (start.tells) writeSync(1, `- ${step}, then on ${screen()}: ${readable()}\n\n`);
}

const sees = (name: Name) => find(name) !== undefined;

export const see = (name: Name) => until(`There is no ${name}`, () => find(name));

export const seeNo = (name: Name) => until(`${name} is still there`, () => !sees(name));

type Touch = { heldMs?: number; down?: number; aside?: number };

/** How far down the finger is: all views have the same place, but hands move on between presses. */
let height = 0;
const moveOn = () => {
  height = (height + 50) % 500;
};

/** One touch, which may move down or to the right. */
async function touch(view: View, { heldMs = 60, down = 0, aside = 0 }: Touch = {}) {
  const around = seen().get(view) ?? [];
  if ([view, ...around].some(({ props }) => props.pointerEvents === 'none')) {
    throw new Error(`A touch on ${namesOf(view)[0]} goes through it, on ${screen()}`);
  }
  if (touchAlert(view)) return;
  const finger = {
    identifier: 0,
    target: view.tag,
    pageX: 20,
    pageY: height,
    locationX: 5,
    locationY: 5,
  };
  /** After a part of the way. */
  const at = (part: number) => {
    const place = { pageX: finger.pageX + aside * part, pageY: finger.pageY + down * part };
    const now = { ...finger, ...place, timestamp: Date.now(), force: 1 };
    return { ...now, touches: [now], changedTouches: [now] };
  };
  send(view, 'topTouchStart', at(0));
  checkList(view, around);
  await later(heldMs);
  const steps = Math.max(down, aside) / 20;
  for (let step = 1; step <= steps; step += 1) send(view, 'topTouchMove', at(step / steps));
  if (aside > 0) checkSwipe(around);
  send(view, 'topTouchEnd', { ...at(1), touches: [] });
  if (isField(view) && steps === 0) focus(view);
}

/** Touches what has this text or label, as soon as it shows. */
export async function press(name: Name) {
  begin(`a press on ${name}`);
  await see(name);
  await later(REACTION_MS);
  moveOn();
  await touch(await see(name));
  await later(400);
  log(`press ${name}`);
}

/** Touches the tick box before this text, which can't be pressed itself. */
export async function tick(name: Name) {
  begin(`a tick at ${name}`);
  await see(name);
  moveOn();
  const box = [...seen().keys()].find(fits(name));
  if (box) await touch(box);
  await later(400);
  log(`tick ${name}`);
}

async function swipe(name: Name, way: Touch) {
  begin(`a swipe on ${name}`);
  await see(name);
  await later(REACTION_MS);
  moveOn();
  await touch(await see(name), way);
  await later(400);
  log(`swipe ${name}`);
}

/** Draws down what has this text or label. */
export const pullDown = (name: Name) => swipe(name, { down: 200 });

/** Pushes it to the right. */
export const pushAside = (name: Name) => swipe(name, { aside: 200 });

type Hurry = { touches?: number; pauseMs?: number; heldMs?: number; reactionMs?: number };

/**
 * Touches of a finger that doesn't wait and stays where it is: each meets the last of these that
 * shows by then.
 */
export async function hurry(names: [Name, ...Name[]], how: Hurry = {}) {
  const { touches = 5, pauseMs = 60, heldMs, reactionMs = REACTION_MS } = how;
  begin(`hurried touches on ${names[0]}`);
  await see(names[0]);
  await later(reactionMs);
  moveOn();
  for (let count = 0; count < touches; count += 1) {
    const view = names.map(find).findLast((found) => found !== undefined);
    if (view) await touch(view, { heldMs });
    await later(pauseMs);
  }
  await later(400);
  log(`hurry on ${names[0]}`);
}

const fieldIn = (view: View): View | undefined =>
  isField(view) ? view : view.children.map(fieldIn).find(Boolean);

const seeField = (name: Name) =>
  until(`There is no field ${name}`, () =>
    [...seen().keys()].filter(fits(name)).map(fieldIn).findLast(Boolean),
  );

/** Touches the field with this label or placeholder, which may be the name of other things, too. */
export async function pressField(name: Name) {
  begin(`a press on the field ${name}`);
  moveOn();
  await touch(await seeField(name));
  await later(REACTION_MS);
}

/** Types into the field with this label or placeholder. The keyboard stays open. */
export async function type(name: Name, text: string) {
  const field = await seeField(name);
  focus(field);
  await later(50);
  enter(field, text, 0, textIn(field).length);
  await later(400);
  log(`type ${text} into ${name}`);
}

/** Android's back key: the keyboard takes it first, then a sheet. Several presses come at once. */
export async function back(presses = 1) {
  await later(REACTION_MS);
  for (let press = 0; press < presses; press += 1) {
    const sheet = modals().at(-1);
    if (closeKeyboard()) continue;
    if (sheet) send(sheet, 'topRequestClose');
    else emit('hardwareBackPress');
    await later(60);
  }
  await later(440);
  log('back');
}

/** The app's own, in builds for tests. */
type TestControls = {
  signIn(token: string): void;
  screen(): string | undefined;
  screens(): string[];
  open(key: string, params?: object): void;
};

export const controls = (): TestControls => Reflect.get(globalThis, 'testControls');

/** Beranda, without the way through the sign-in screen. */
export async function signIn() {
  controls().signIn(await market.signIn());
  await see('Beranda');
}

/** Finds one of the seller's orders in the tab Transaksi. */
export async function findOrder(plan: PlanName) {
  const { sales_order_number } = await market.order(plan);
  await press('Transaksi');
  await type('Cari pesanan (pembeli,..)', sales_order_number);
  await until(`${sales_order_number} isn't all that was found`, () => {
    const numbers = [...seen().keys()].flatMap(namesOf).filter((name) => name.startsWith('VSO-'));
    return numbers.length > 0 && numbers.every((number) => number === sales_order_number);
  });
  return sales_order_number;
}

/** The key of the screen on top; a release doesn't tell it. */
export const screen = () => controls()?.screen() ?? 'some screen';
