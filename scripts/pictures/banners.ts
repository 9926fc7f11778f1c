/*
 * Builds the home banners as SVG texts, keyed by the name of their picture file. Each entry gives
 * its words, a ground and its objects, and one function lays them out on the same 375 by 146
 * sheet. SVG paints in the order written, so soft forms come first, then the shadow, the objects
 * and last the texts.
 */
import { colours } from './colours.ts';
import { blob, drawing, svg, type Size } from './scene.ts';
import { label } from './type.ts';

type Banner = {
  title: readonly string[];
  below: string;
  ground: keyof typeof GROUNDS;
  /** Object, its left and upper edge, and its side; later ones lie in front. */
  objects: readonly (readonly [name: string, x: number, y: number, side: number])[];
};

/**
 * `full` fills the sheet, `far` colours the outer forms and `near` the one behind the objects.
 * `below` is no ground but the colour of the small line under the title.
 */
const GROUNDS = {
  teal: { full: '#007C96', far: '#0089A3', near: '#12A3BD', below: '#D5EEF3' },
  navy: { full: colours.navy, far: '#17326E', near: '#25458C', below: '#D6E0FF' },
  orange: { full: '#B4520A', far: '#C66212', near: '#E58124', below: '#FEF2E6' },
  green: { full: '#157631', far: '#1C8439', near: '#37A65A', below: '#E5F0E9' },
} as const;

/** As wide as a phone. Beranda cuts a little of each side off where the screen is wider. */
const SIZE: Size = [375, 146];

function banner({ title, below, ground, objects }: Banner): string {
  const [width, height] = SIZE;
  const fill = GROUNDS[ground];
  // Keeps the title's middle at 68 however many lines it has. Two lines start at 54 and stand at
  // 54 and 82, with the small line at 107; a single one stands at 68, with the small line at 93.
  const top = 82 - title.length * 14;
  return svg(
    SIZE,
    `<rect width="${width}" height="${height}" fill="${fill.full}"/>
    <path d="${blob(316, 66, 152, 118)}" fill="${fill.far}"/><path d="${blob(300, 78, 76, 62, 1)}" fill="${fill.near}"/>
    <path d="${blob(16, 160, 84, 44, 2)}" fill="${fill.far}"/>
    <ellipse cx="300" cy="124" rx="62" ry="4.5" fill="${colours.navy}" opacity=".22"/>
    ${objects.map((object) => drawing(...object)).join('')}
    ${title.map((line, index) => label(16, top + index * 28, line, { size: 24, colour: colours.white, bold: true })).join('')}
    ${label(16, top + title.length * 28 - 3, below, { size: 13, colour: fill.below })}`,
  );
}

export const banners: Record<string, string> = {
  'banner-pusat-edukasi.png': banner({
    title: ['Pusat Edukasi', 'Penjual'],
    below: 'Panduan dan kelas gratis',
    ground: 'teal',
    objects: [
      ['laptop', 248, 30, 100],
      ['graduation-cap', 228, 10, 54],
      ['light-bulb', 318, 14, 40],
    ],
  }),
  'banner-biaya-transaksi.png': banner({
    title: ['Biaya Transaksi', 'Terbaru'],
    below: 'Cek rincian biaya toko Anda',
    ground: 'navy',
    objects: [
      ['receipt', 250, 22, 100],
      ['rupiah', 232, 76, 46],
      ['magnifying-glass-tilted-left', 306, 66, 54],
    ],
  }),
  'banner-promo-lama.png': banner({
    title: ['Promo Akhir', 'Tahun'],
    below: 'Pasang diskon di produk Anda',
    ground: 'orange',
    objects: [
      ['shopping-bags', 252, 28, 94],
      ['label', 230, 74, 48],
      ['party-popper', 318, 20, 42],
    ],
  }),
  'banner-gratis-ongkir.png': banner({
    title: ['Gratis Ongkir'],
    below: 'Untuk pembeli baru toko Anda',
    ground: 'green',
    objects: [
      ['delivery-truck', 240, 18, 112],
      ['package', 232, 82, 44],
    ],
  }),
};
