/*
 * Plays rows of taps on a made-up clock and compares which of them count. The module under test
 * keeps the last press between calls, so each row clears it first. A row must come out the same
 * whether the press is told before the finger's end or after it; mouse clicks, which have no
 * touch, are tested apart.
 */
import type { GestureResponderEvent } from 'react-native';
import { beginTouch, cancelTouch, endTouch, pressCounts, type Shown } from './doublePress';

const PAGE: Shown = { at: -Infinity, anywhereMs: 0, samePlaceMs: 0 };

type Tap = {
  /** Since the last one ended. */
  after: number;
  on?: Shown;
  area?: string;
  /** On a disabled button nothing hears of it. */
  isDead?: boolean;
  isSwipe?: boolean;
  y?: number;
};

let now = 0;

/** Whether each tap counts. Phones tell of the press before the finger's end, browsers after it. */
function tapped(taps: Tap[], isPhone: boolean) {
  now += 10_000;
  // Forgets the last press and its place, but not its quick area.
  cancelTouch();
  const start = now;
  return taps.map(({ after, on = PAGE, area, isDead, isSwipe, y = 0 }) => {
    now += after;
    beginTouch({ x: 0, y, at: now });
    now += 50;
    // A swipe yields undefined and clears the last press, so the next tap counts at once.
    if (isSwipe) return cancelTouch();
    const press = () =>
      !isDead && pressCounts({} as GestureResponderEvent, { ...on, at: start + on.at }, area);
    // The pause runs from here in both orders: on a phone the press has already made this touch
    // the last one, and its end moves that time on.
    const end = () => endTouch({ x: 0, y, at: now });
    if (!isPhone) end();
    const counts = press();
    if (isPhone) end();
    return counts;
  });
}

/**
 * Taps at 150, 300, 450 and 600 meet it at ages 50, 200, 350 and 500: two are too early, the third
 * counts, the fourth is its double.
 */
const sheet: Shown = { at: 100, anywhereMs: 300, samePlaceMs: 0 };
const screen: Shown = { at: 100, anywhereMs: 0, samePlaceMs: 700 };
const times = (count: number, tap: Tap) => Array.from({ length: count }, () => tap);

test.each<[string, Tap[], unknown[]]>([
  ['a double press', [{ after: 0 }, { after: 450 }], [true, false]],
  ['two presses', [{ after: 0 }, { after: 550 }], [true, true]],
  ['two places', [{ after: 0 }, { after: 50, y: 44 }], [true, true]],
  ['a hand that goes on', [{ after: 0 }, ...times(3, { after: 400 })], [true, false, false, false]],
  [
    'a button that is free at last',
    [...times(4, { after: 200, isDead: true }), { after: 200 }],
    [false, false, false, false, true],
  ],
  [
    'a button that was busy, and then another',
    [{ after: 0 }, ...times(2, { after: 300, isDead: true }), { after: 300 }],
    [true, false, false, false],
  ],
  [
    'a swipe after a press, and a press after that',
    [{ after: 0 }, { after: 50, isSwipe: true }, { after: 50 }],
    [true, undefined, true],
  ],
  [
    'a field on a fresh sheet',
    [{ after: 0 }, ...times(4, { after: 100, y: 300, on: sheet })],
    [true, false, false, true, false],
  ],
  [
    'the same place on a fresh screen',
    [{ after: 0 }, { after: 600, on: screen }, { after: 400, on: screen }],
    [true, false, false],
  ],
  ['another place on it', [{ after: 0 }, { after: 100, y: 300, on: screen }], [true, true]],
  [
    '"+", which has come up under "Tambah"',
    [{ after: 0 }, ...times(3, { after: 100, area: 'stepper' })],
    [true, false, true, true],
  ],
  [
    'a walkthrough’s next step, too early and again',
    [{ after: 0, area: 'steps' }, ...times(2, { after: 200, area: 'steps', on: sheet })],
    [true, false, true],
  ],
])('%s', (_, taps, counts) => {
  expect(tapped(taps, false)).toEqual(counts);
  expect(tapped(taps, true)).toEqual(counts);
});

/** A click of a mouse, on what came up so long before. */
const click = (detail: number, age: number) =>
  pressCounts({ nativeEvent: { detail } }, { ...sheet, at: performance.now() - age }, 'steps');

test('a mouse that clicks on turns no page of a walkthrough unseen', () => {
  cancelTouch();
  // The second click is refused at age 200, below 300; the third is old enough, and passes as a
  // quick press in the area of the first.
  expect([click(1, 1000), click(2, 200), click(3, 400)]).toEqual([true, false, true]);
});
