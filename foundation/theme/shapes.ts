import type { Palette } from './palettes';

/** What many styles begin with: `{ ...row, gap: 8 }`. */
export const row = { flexDirection: 'row', alignItems: 'center' } as const;
export const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** The frame of a field that waits for a file. */
export const dashed = { borderWidth: 1, borderRadius: 5, borderStyle: 'dashed' } as const;

/** A word or two on a ground of their own: `{ ...text.bold12, ...tag, backgroundColor: c.card }`. */
export const tag = {
  overflow: 'hidden',
  paddingHorizontal: 8,
  paddingVertical: 2,
  borderRadius: 4,
} as const;

/** A round thing of this diameter: `{ ...disc(40), backgroundColor: c.card }`. */
export const disc = (size: number) =>
  ({ ...centred, width: size, height: size, borderRadius: size / 2 }) as const;

/** A number on a ground of its own: `{ ...bubble, backgroundColor: c.badge }`. */
export const bubble = {
  ...centred,
  minWidth: 20,
  height: 20,
  paddingHorizontal: 4,
  borderRadius: 10,
} as const;

/** What holds one line: a field, a button, a chosen file. `{ ...boxed, backgroundColor: c.card }` */
export const boxed = {
  ...row,
  gap: 8,
  minHeight: 44,
  paddingHorizontal: 12,
  borderRadius: 5,
} as const;

/** The thin line that parts things or frames them: `{ ...lineBelow(c), padding: 16 }`. */
export const lineBelow = (c: Palette) => ({ borderBottomWidth: 1, borderColor: c.border });
export const lineAbove = (c: Palette) => ({ borderTopWidth: 1, borderColor: c.border });
export const outlined = (c: Palette) => ({ borderWidth: 1, borderColor: c.border });

/** What is over the page, with its shadow on it. */
export const floating = (c: Palette) => ({
  backgroundColor: c.container,
  elevation: c.elevationMedium,
  boxShadow: '0 2px 8px #00000033',
});

/** What can be pressed to narrow a list down. */
export const chip = (c: Palette) =>
  ({
    ...row,
    ...outlined(c),
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
  }) as const;

/** A notice in its row, with a broad edge at the left: `{ ...edged(c.blue, c.lightBlue), padding: 16 }`. */
export const edged = (borderColor: string | undefined, backgroundColor: string) =>
  ({
    ...row,
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderLeftWidth: 4,
    borderRadius: 8,
    borderColor,
    backgroundColor,
  }) as const;
