/*
 * Builds small pictures as SVG text from named flat drawings. `scene` derives all measures from
 * the size it is given, then layers a tinted form, accents, a shadow, one or two objects and a
 * seal; later parts cover earlier ones, so their order matters. `drawing`, `blob` and `svg` also
 * serve pictures composed elsewhere. Nothing is kept between calls, and the same input gives the
 * same text.
 */
import { icons } from '@iconify-json/fluent-emoji-flat';
import { colours, tints, type Tint } from './colours.ts';
import { own } from './own.ts';

export type Size = readonly [width: number, height: number];

/** A round sign that says how things went. */
type Seal = 'done' | 'failed' | 'caution' | 'question' | 'wait';

export type Scene = {
  /** The object in the middle: the name of a flat drawing. */
  main: string;
  /** The smaller object that overlaps its right side. */
  small?: string | undefined;
  seal?: Seal | undefined;
  tint?: Tint | undefined;
  /** Which of the ground's forms; neighbours on a screen should differ. */
  form?: number | undefined;
};

/** One object as an SVG part. Its ids are made its own, as two drawings may use the same ones. */
export function drawing(name: string, x: number, y: number, side: number): string {
  // A drawing in `own` wins over one of the same name in the icon set. An unknown name throws, so
  // a misspelling stops the run instead of leaving a gap.
  const found = own[name] ?? icons.icons[name]?.body;
  if (!found) throw new Error(`No flat drawing is called "${name}"`);
  // Definitions and references get the same prefix, or gradients and clips would lose their
  // target: in a drawing called "box", `id="a"` becomes `id="box-a"` and `url(#a)` becomes
  // `url(#box-a)`.
  const body = found.replace(/(id="|url\(#|href="#)/g, `$1${name}-`);
  return `<svg x="${x}" y="${y}" width="${side}" height="${side}" viewBox="0 0 32 32" overflow="visible">${body}</svg>`;
}

/**
 * Each row has eight factors, one per point around the middle, that push the radius slightly in or
 * out. `blob` takes the row by remainder, so form 4 looks like form 1.
 */
const FORMS = [
  [1, 1.04, 0.96, 0.98, 1, 1.05, 0.95, 0.97],
  [0.97, 0.96, 1, 1.05, 0.97, 0.97, 1, 1.04],
  [1, 0.95, 0.98, 1.05, 0.98, 0.97, 1.01, 1.03],
];

/** A soft closed form through points around the middle. */
export function blob(cx: number, cy: number, rx: number, ry: number, form = 0): string {
  const radii = FORMS[form % FORMS.length] ?? [];
  const points = radii.map((radius, index) => {
    const angle = (index / radii.length) * 2 * Math.PI - 0.3;
    return [cx + rx * radius * Math.cos(angle), cy + ry * radius * Math.sin(angle)] as const;
  });
  // Wraps around in both directions, so that the curve closes without a corner: of eight points,
  // -1 gives the last and 8 the first.
  const at = (index: number) => points[(index + points.length) % points.length] ?? [cx, cy];
  const curves = points.map((_, index) => {
    // The handles at a point lie along the line between its two neighbours, a sixth of that
    // distance away. Adjoining curves thus share a direction at each point, which keeps the
    // outline smooth.
    const [before, from, to, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const first = [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6];
    const second = [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6];
    return `C${[...first, ...second, ...to].map((value) => value.toFixed(1)).join(' ')}`;
  });
  return `M${at(0)
    .map((value) => value.toFixed(1))
    .join(' ')}${curves.join('')}Z`;
}

/**
 * Signs are strokes around 0 0, inside a circle of radius 10.2. Tiny strokes such as `v.2` show as
 * dots because `seal` draws round ends.
 */
const SEALS: Record<Seal, { colour: string; sign: string }> = {
  done: { colour: colours.green, sign: 'M-4.6 .4l3.2 3.2 6-6.6' },
  failed: { colour: colours.red, sign: 'M-3.5-3.5l7 7M3.5-3.5l-7 7' },
  caution: { colour: colours.orange, sign: 'M0-5v5.6M0 4.6v.2' },
  question: { colour: colours.teal, sign: 'M-2.9-2.6a3 3 0 1 1 4.4 2.7Q0 .9 0 2M0 5.1v.1' },
  wait: { colour: colours.amber, sign: 'M0-4.6V0l3.2 2.2' },
};

function seal(kind: Seal, cx: number, cy: number, side: number): string {
  const { colour, sign } = SEALS[kind];
  return `<g transform="translate(${cx} ${cy}) scale(${side / 24})">
    <circle r="12" fill="#fff"/><circle r="10.2" fill="${colour}"/>
    <path d="${sign}" fill="none" stroke="#fff" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
  </g>`;
}

function accents(cx: number, cy: number, rx: number, ry: number, tint: Tint, form: number): string {
  // Odd forms mirror the accents from left to right, so neighbours differ in more than their
  // outline.
  const turn = form % 2 === 0 ? 1 : -1;
  const place = (x: number, y: number) => `translate(${cx + turn * x * rx} ${cy + y * ry})`;
  const unit = ry / 60;
  const { accent } = tints[tint];
  return `<g fill="none" stroke="${accent}" stroke-width="${2.2 * unit}" stroke-linecap="round">
    <circle transform="${place(-0.94, -0.62)}" r="${3.4 * unit}"/>
    <path transform="${place(0.9, -0.78)} scale(${unit})" d="M-4.5 0h9M0-4.5v9"/>
  </g>
  <g fill="${accent}">
    <circle transform="${place(-1.02, 0.3)}" r="${2.6 * unit}"/>
    <circle transform="${place(0.74, -0.98)}" r="${1.9 * unit}"/>
  </g>`;
}

/**
 * Sizes are only a `viewBox`, so the picture scales to its place. The `xlink` namespace is needed
 * for drawings that refer to their parts with `xlink:href`.
 */
export function svg([width, height]: Size, body: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 ${width} ${height}">${body}</svg>`;
}

/** The family's picture: a tinted form, a ground shadow, one object and a smaller one over its edge. */
export function scene(size: Size, { main, small, seal: sign, tint = 'teal', form = 0 }: Scene) {
  const [width, height] = size;
  // The shorter side sets the height, and the width caps `rx`: 200 by 100 gives `ry` 45 and `rx`
  // 63.9, while 200 by 200 gives 90 and 92.
  const ry = Math.min(height, width) * 0.45;
  const rx = Math.min(width * 0.46, ry * 1.42);
  const [cx, cy] = [width / 2, height / 2];
  const object = ry * 1.3;
  const less = object * 0.56;
  // The main object moves left to make room for the smaller one; the shadow stays in the middle.
  const lean = small ? -object * 0.1 : 0;
  const ground = cy + object * 0.5;
  const smallX = cx + object * 0.46;
  return svg(
    size,
    `<path d="${blob(cx, cy, rx, ry, form)}" fill="${tints[tint].blob}"/>
    ${accents(cx, cy, rx, ry, tint, form)}
    <ellipse cx="${cx}" cy="${ground}" rx="${object * 0.56}" ry="${object * 0.055}" fill="${colours.navy}" opacity=".1"/>
    ${drawing(main, cx - object / 2 + lean, cy - object * 0.52, object)}
    ${small ? drawing(small, smallX - less / 2, ground - less * 0.94, less) : ''}
    ${sign ? seal(sign, cx + object * 0.42, cy + object * 0.28, object * 0.42) : ''}`,
  );
}
