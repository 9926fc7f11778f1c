/*
 * Renders the SVG texts of the picture modules into files as soon as it runs. Pictures and icons
 * go through `encode` to PNG or JPEG, while drawings go through `outline` and become TypeScript
 * modules. Last it puts the logo into the browser's page. Files are written one by one, so an
 * error on the way leaves the earlier ones already replaced.
 */
import { Resvg } from '@resvg/resvg-js';
import jpeg from 'jpeg-js';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import UPNG from 'upng-js';
import { colours } from './colours.ts';
import { drawings, illustrations, images, remote, seed } from './pictures.ts';
import { svg } from './scene.ts';
import { markOnDark, whiteMark } from './type.ts';

/** Draws all pictures of the app and the stand-in marketplace: `npm exec -- node scripts/pictures/draw.ts`. */

const ROOT = join(import.meta.dirname, '../..');
const TYPE = join(ROOT, 'node_modules/@expo-google-fonts/ubuntu');
/**
 * The bundler's module divides by the same number, so a banner of 375 by 146 is drawn with 1125 by
 * 438 pixels and still counts as 375 by 146 points.
 */
const { DENSITY } = createRequire(import.meta.url)('./density.cjs') as { DENSITY: number };
/**
 * In bytes: a file of exactly 61440 still passes, one more byte ends the run.
 */
const LARGEST = 60 * 1024;

/**
 * Without the system's fonts the texts come out alike on every machine.
 */
const font = {
  fontFiles: [`${TYPE}/700Bold/Ubuntu_700Bold.ttf`, `${TYPE}/500Medium/Ubuntu_500Medium.ttf`],
  loadSystemFonts: false,
  defaultFontFamily: 'Ubuntu',
};

function write(folder: string, name: string, bytes: Uint8Array | string) {
  mkdirSync(join(ROOT, folder), { recursive: true });
  writeFileSync(join(ROOT, folder, name), bytes);
}

/** The renderer gives colours already multiplied by their opacity; PNG wants them plain. */
function plain(pixels: Uint8Array): ArrayBuffer {
  // A copy, so the renderer's pixels stay as they are and the buffer returned holds nothing but
  // this picture.
  const out = new Uint8Array(pixels);
  for (let at = 0; at < out.length; at += 4) {
    const opacity = out[at + 3] ?? 255;
    // Full opacity changes nothing, and none at all would divide by zero.
    if (opacity === 0 || opacity === 255) continue;
    for (let part = at; part < at + 3; part += 1) {
      // A part of 64 at opacity 128 becomes 127.5, rounded to 128. The limit catches results that
      // rounding lifts above 255.
      out[part] = Math.min(255, Math.round(((out[part] ?? 0) * 255) / opacity));
    }
  }
  return out.buffer;
}

/**
 * The name's ending chooses the format. JPEG knows no transparency, so it gets a white ground and
 * its pixels need no `plain`. PNG is reduced to 256 colours, which keeps files small but may shift
 * fine gradations.
 */
function encode(source: string, scale: number, name: string): Uint8Array {
  const jpg = name.endsWith('.jpg');
  const options = { font, fitTo: { mode: 'zoom', value: scale } as const };
  const { width, height, pixels } = new Resvg(
    source,
    jpg ? { ...options, background: colours.white } : options,
  ).render();
  const bytes = jpg
    ? jpeg.encode({ width, height, data: pixels }, 88).data
    : new Uint8Array(UPNG.encode([plain(pixels)], width, height, 256));
  if (bytes.length > LARGEST) throw new Error(`${name} is ${bytes.length} bytes`);
  return bytes;
}

/**
 * A drawing as plain paths: its texts need no font, and its objects no nesting. Its ids carry its
 * name, as all drawings of a browser's page share one space of ids.
 */
function outline(name: string, source: string): string {
  // The order matters: numbers are shortened first, 12.50 to 12.5, then ids and both kinds of
  // reference to them get the same prefix, or fills and clips would lose their target. Joining all
  // white space puts the result on one line, which the quoted string in the written module needs.
  return new Resvg(source, { font })
    .toString()
    .replace(/-?\d+\.\d+(e-\d+)?/g, (number) => String(Number(Number(number).toFixed(2))))
    .replace(/(id="|url\(#|href="#)/g, `$1${name}-`)
    .replace(/\s+/g, ' ')
    .replaceAll('> <', '><')
    .replaceAll(' stroke="none"', '')
    .replace(/ ([A-Za-z]) /g, '$1')
    .trim();
}

const folders = {
  'src/assets/images': images,
  'src/assets/illustrations': illustrations,
  'sandbox/files/oss/mobile/seller': remote,
  'sandbox/files/seed': seed,
};
for (const [folder, pictures] of Object.entries(folders)) {
  for (const [name, source] of Object.entries(pictures)) {
    write(folder, name, encode(source, DENSITY, name));
  }
}

// The name serves as file name, constant and id prefix, so it must be a valid identifier.
for (const [name, source] of Object.entries(drawings)) {
  write(
    'src/assets/drawings',
    `${name}.ts`,
    `export const ${name} =\n  '${outline(name, source)}';\n`,
  );
}

/**
 * Centres a mark of 54 by 63 so that its height takes the given share of the side. For 1024 and
 * 0.56 the scale is about 9.1, the mark 573 high, and its corner lies near 266, 225.
 */
const sign = (side: number, share: number, ground: string, mark = markOnDark) => {
  const scale = (side * share) / 63;
  const [x, y] = [(side - 54 * scale) / 2, (side - 63 * scale) / 2];
  return svg(
    [side, side],
    `${ground}<g transform="translate(${x} ${y}) scale(${scale})">${mark}</g>`,
  );
};
const ground = `<rect width="1024" height="1024" fill="${colours.navy}"/>`;
write('src/assets/icons', 'app.png', encode(sign(1024, 0.56, ground), 1, 'app.png'));
write('src/assets/icons', 'app-front.png', encode(sign(1024, 0.4, ''), 1, 'app-front.png'));
// Android shows only its shape, in the status bar.
write('src/assets/icons', 'notice.png', encode(sign(96, 0.84, '', whiteMark), 1, 'notice.png'));
write(
  'src/assets/icons',
  'favicon.png',
  encode(
    sign(64, 0.6, `<rect width="64" height="64" rx="14" fill="${colours.navy}"/>`),
    1,
    'favicon.png',
  ),
);
write('src/assets/icons', 'splash.png', encode(drawings.logo ?? '', 4, 'splash.png'));

// The browser shows the logo before it has any script or picture.
const page = readFileSync(join(ROOT, 'public/index.html'), 'utf8');
const logo = outline('logo', drawings.logo ?? '');
// The pattern reaches from the first opening to the last closing svg tag, so the page must hold
// just one such element; whatever stood between two would vanish. A page with none is written back
// unchanged.
write('public', 'index.html', page.replace(/<svg.*<\/svg>/s, logo));
