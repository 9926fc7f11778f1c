/** From the first to the last code point, both included. */
type Run = readonly [number, number];

const FACES: readonly Run[] = [
  [0x1f600, 0x1f644],
  [0x1f910, 0x1f917],
  [0x1f920, 0x1f92f],
  [0x1f970, 0x1f976],
  [0x1f493, 0x1f49f],
];
const HANDS: readonly Run[] = [
  [0x1f446, 0x1f450],
  [0x1f64b, 0x1f64f],
  [0x1f918, 0x1f91f],
];
const NATURE: readonly Run[] = [
  [0x1f400, 0x1f43e],
  [0x1f330, 0x1f37f],
];
const THINGS: readonly Run[] = [
  [0x1f380, 0x1f393],
  [0x1f4a0, 0x1f4fc],
  [0x1f680, 0x1f6a4],
];

/**
 * The `+ 1` keeps the last code point: 0x1f600 to 0x1f644 gives 68 + 1 = 69 emojis.
 */
const emojisOf = (runs: readonly Run[]) =>
  runs.flatMap(([first, last]) =>
    Array.from({ length: last - first + 1 }, (_, index) => String.fromCodePoint(first + index)),
  );

/** Those that say how somebody feels. */
export const smileys: readonly string[] = emojisOf(FACES);

/**
 * The runs don't overlap, so no emoji comes twice; `EmojiGrid` relies on that for its keys. The
 * order here is the order on screen.
 */
export const emojis: readonly string[] = emojisOf([...FACES, ...HANDS, ...NATURE, ...THINGS]);
