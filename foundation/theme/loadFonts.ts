import openSans300 from '@fontsource/open-sans/files/open-sans-latin-300-normal.woff2';
import openSans400Italic from '@fontsource/open-sans/files/open-sans-latin-400-italic.woff2';
import openSans400 from '@fontsource/open-sans/files/open-sans-latin-400-normal.woff2';
import openSans500 from '@fontsource/open-sans/files/open-sans-latin-500-normal.woff2';
import openSans600 from '@fontsource/open-sans/files/open-sans-latin-600-normal.woff2';
import openSans700 from '@fontsource/open-sans/files/open-sans-latin-700-normal.woff2';
import openSans800 from '@fontsource/open-sans/files/open-sans-latin-800-normal.woff2';
import ubuntu300 from '@fontsource/ubuntu/files/ubuntu-latin-300-normal.woff2';
import ubuntu400 from '@fontsource/ubuntu/files/ubuntu-latin-400-normal.woff2';
import ubuntu500 from '@fontsource/ubuntu/files/ubuntu-latin-500-normal.woff2';
import ubuntu700 from '@fontsource/ubuntu/files/ubuntu-latin-700-normal.woff2';
import { noop } from '../values';
import { wait } from '../wait';
import { openSans, ubuntu } from './fonts';

/** What the system's type takes over from a typeface, so that lines keep their height. */
const OPEN_SANS = { ascentOverride: '106.9%', descentOverride: '29.3%', lineGapOverride: '0%' };
const UBUNTU = { ascentOverride: '93.2%', descentOverride: '18.9%', lineGapOverride: '2.8%' };

/** A family answers for every weight: the browser would smear what it takes for too thin. */
const ANY_WEIGHT = '1 1000';

const FACES = [
  { family: openSans.light, file: openSans300, lines: OPEN_SANS },
  { family: openSans.regular, file: openSans400, lines: OPEN_SANS, weight: '1 599' },
  { family: openSans.regular, file: openSans700, lines: OPEN_SANS, weight: '600 1000' },
  { family: openSans.medium, file: openSans500, lines: OPEN_SANS },
  { family: openSans.semiBold, file: openSans600, lines: OPEN_SANS },
  { family: openSans.bold, file: openSans700, lines: OPEN_SANS },
  { family: openSans.extraBold, file: openSans800, lines: OPEN_SANS },
  { family: openSans.italic, file: openSans400Italic, lines: OPEN_SANS },
  { family: ubuntu.light, file: ubuntu300, lines: UBUNTU },
  { family: ubuntu.regular, file: ubuntu400, lines: UBUNTU, weight: '1 599' },
  { family: ubuntu.regular, file: ubuntu700, lines: UBUNTU, weight: '600 1000' },
  { family: ubuntu.medium, file: ubuntu500, lines: UBUNTU },
  { family: ubuntu.bold, file: ubuntu700, lines: UBUNTU },
];

const SYSTEM = 'local("Roboto"), local("Arial"), local("DejaVu Sans")';

/** On every first screen. */
const FIRST = [openSans.regular, openSans.bold];
const PATIENCE_MS = 100;

/**
 * Tells the browser where the letters are. It loads each face when a text first needs it, and
 * draws that text in the system's type until then. Only a kept face is worth waiting for.
 */
export async function loadFonts(): Promise<void> {
  if (typeof document === 'undefined') return;
  for (const { family, file, lines, weight = ANY_WEIGHT } of FACES) {
    document.fonts.add(new FontFace(family, SYSTEM, { weight, ...lines }));
    document.fonts.add(new FontFace(family, `url("${file}")`, { weight, display: 'swap' }));
  }
  const first = FIRST.map((family) => document.fonts.load(`1em ${family}`));
  await Promise.race([Promise.all(first).catch(noop), wait(PATIENCE_MS)]);
}

/** Brings those that the screens behind the sign-in begin with. */
export const loadNextFonts = () =>
  Promise.all(
    [openSans.semiBold, openSans.medium].map((name) => document.fonts.load(`1em ${name}`)),
  );
