/*
 * Draws small interface pictures from plain SVG shapes, with `box` for nearly every rectangle,
 * `label` for text and `drawing` for objects. Pictures with one fixed look are constants, made
 * once as the module loads; those that vary by size, state, object or ground are functions that
 * return new markup at each call. Shapes are painted in the order they are written, so grounds
 * come first and marks that must cover something come later. Shared constants such as `box`,
 * `outline` and `GOODS` have to stay above the pictures that use them.
 */
import { colours } from './colours.ts';
import { drawing, svg, type Size } from './scene.ts';
import { label } from './type.ts';

// Small likenesses of screens: the store page's parts, the tax number form, the QRIS frame.

const { teal, navy, line, card, grey, white, red, ink } = colours;

/**
 * `more` is put into the tag as it is, for strokes above all. A stroke lies half on each side of
 * the edge, so outlined boxes at a picture's rim start at about half the stroke's width, or the
 * outer half would be cut off.
 */
const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  rx = 2,
  more = '',
) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${rx}" fill="${fill}" ${more}/>`;
/**
 * Meant for the phone pictures and the deadline example. The web pictures are drawn at a smaller
 * scale and pass thinner strokes of their own.
 */
const outline = `stroke="${line}" stroke-width="1"`;

export const storeHeaderPhone = svg(
  [152, 40],
  `${box(0, 0, 152, 40, white, 0)}${box(0, 0, 152, 12, navy, 0)}
  ${label(6, 8.5, '09.41', { size: 6, colour: white, bold: true })}${box(134, 4, 11, 5, white, 1.5)}
  <path d="M10 21l-4 5 4 5" fill="none" stroke="${ink}" stroke-width="1.6" stroke-linecap="round"/>
  ${box(17, 18, 104, 16, card, 4, outline)}<circle cx="25" cy="25.5" r="2.6" fill="none" stroke="${grey}" stroke-width="1.2"/>
  <path d="M27 27.5l2 2" stroke="${grey}" stroke-width="1.2" stroke-linecap="round"/>
  ${label(33, 28.5, 'Cari di toko ini', { size: 6.5, colour: grey })}
  ${drawing('shopping-cart', 128, 18, 15)}`,
);

/**
 * The first tab is the chosen one. Tabs are centred at 24, 71 and 118, and the teal bar from 6 to
 * 42 is centred on the first; it is written after the grey line so that it covers it.
 */
export const storeTabPhone = svg(
  [142, 16],
  `${box(0, 0, 142, 16, white, 0)}${['Produk', 'Etalase', 'Ulasan']
    .map((text, index) =>
      label(24 + index * 47, 10, text, {
        size: 6.5,
        bold: index === 0,
        colour: index ? grey : teal,
        anchor: 'middle',
      }),
    )
    .join('')}${box(0, 15, 142, 1, line, 0)}${box(6, 14, 36, 2, teal, 1)}`,
);

/**
 * Index 0 counts as false, which gives the first pill the tinted ground and teal text. Pills are
 * 34 wide and 38 apart, so 4 stays free between them.
 */
export const storeFilterPhone = svg(
  [142, 20],
  `${box(0, 0, 142, 20, white, 0)}${['Filter', 'Terbaru', 'Harga']
    .map((text, index) => {
      const x = 5 + index * 38;
      return `${box(x, 4.5, 34, 11, index ? white : '#E1F3F6', 5.5, outline)}${label(x + 17, 12.2, text, { size: 5.5, colour: index ? ink : teal, anchor: 'middle' })}`;
    })
    .join('')}`,
);

export const storeButtonsPhone = svg(
  [30, 20],
  `${box(0.5, 0.5, 29, 8.5, teal, 2)}${label(15, 6.6, 'Ikuti', { size: 5, colour: white, bold: true, anchor: 'middle' })}
  ${box(0.5, 11, 29, 8.5, white, 2, `stroke="${teal}" stroke-width=".8"`)}${label(15, 17, 'Chat', { size: 5, colour: teal, bold: true, anchor: 'middle' })}`,
);

/**
 * The same pair as on the phone, but side by side: the first ends at 16.6 and the second starts at
 * 18.4.
 */
export const storeButtonsWeb = svg(
  [35, 10],
  `${box(0.4, 0.4, 16.2, 9.2, teal, 1.5)}${label(8.5, 6.7, 'Ikuti', { size: 4.6, colour: white, bold: true, anchor: 'middle' })}
  ${box(18.4, 0.4, 16.2, 9.2, white, 1.5, `stroke="${teal}" stroke-width=".7"`)}${label(26.5, 6.7, 'Chat', { size: 4.6, colour: teal, bold: true, anchor: 'middle' })}`,
);

/**
 * The teal button lies on the last 10 units of the search field, from 196 to 206, so it must be
 * written after the field.
 */
export const storeHeaderWeb = svg(
  [293, 16],
  `${box(0, 0, 293, 16, white, 0)}${box(0, 15.4, 293, 0.6, line, 0)}
  ${label(20, 10.6, 'Vorna', { size: 7.5, colour: navy, bold: true })}${label(42, 10.6, 'UMKM', { size: 4, colour: teal, bold: true })}
  ${box(66, 3.5, 140, 9, card, 2, `stroke="${line}" stroke-width=".6"`)}${label(71, 9.7, 'Cari barang atau jasa', { size: 4.6, colour: grey })}
  ${box(196, 3.5, 10, 9, teal, 2)}${drawing('shopping-cart', 216, 3.5, 9)}
  ${box(240, 3.5, 33, 9, navy, 2)}${label(256.5, 9.7, 'Masuk', { size: 4.6, colour: white, bold: true, anchor: 'middle' })}`,
);

const GOODS = ['laptop', 'headphone', 't-shirt', 'chair', 'camera', 'watch'];

/**
 * A tile is always 36 high and only its width varies. The picture is 16 wide and is centred by
 * taking 8 from the middle; the bars for name, price and detail are shares of the width, 25.9,
 * 18.5 and 12.95 for a tile of 37.
 */
function product(name: string, x: number, y: number, width: number): string {
  return `${box(x, y, width, 36, white, 2, `stroke="${line}" stroke-width=".6"`)}${box(x + 1.5, y + 1.5, width - 3, 19, card, 1.5)}
    ${drawing(name, x + width / 2 - 8, y + 3, 16)}${box(x + 3, y + 23.5, width * 0.7, 2.2, '#C7CCDB', 1)}
    ${box(x + 3, y + 27.5, width * 0.5, 2.4, teal, 1)}${box(x + 3, y + 31.7, width * 0.35, 1.8, line, 0.9)}`;
}

/**
 * Six goods followed by the same six backwards make twelve, of which ten are shown, five to a row.
 * The second row therefore starts with two watches and goes back to the shirt. `toReversed`
 * returns a copy; reversing in place would change `GOODS` itself before it is joined. The last
 * column ends at 51 + 4 * 41 + 37 = 252, just inside the picture's 253.
 */
export const storeBodyWeb = svg(
  [253, 85],
  `${box(0, 0, 253, 85, white, 0)}${box(0, 2, 46, 81, white, 2, `stroke="${line}" stroke-width=".6"`)}
  ${label(5, 11, 'Filter', { size: 5.5, bold: true })}${[0, 1, 2, 3, 4, 5]
    .map(
      (row) =>
        `${box(5, 17 + row * 10, 4.5, 4.5, white, 1, `stroke="${grey}" stroke-width=".6"`)}${box(12, 18 + row * 10, 28 - (row % 3) * 5, 2.4, '#C7CCDB', 1)}`,
    )
    .join('')}
  ${GOODS.concat(GOODS.toReversed())
    .slice(0, 10)
    .map((name, index) => product(name, 51 + (index % 5) * 41, 3 + Math.floor(index / 5) * 41, 37))
    .join('')}`,
);

/**
 * `y` is the baseline of the title; the field runs from `y + 9` to `y + 55`. A calendar moves the
 * value from 30 to 60 to make room and turns it from grey to ink, as for a value already filled
 * in.
 */
function taxNumberField(y: number, title: string, value: string, calendar = false): string {
  return `${label(16, y, title, { size: 14 })}${box(16.5, y + 9, 342, 46, white, 4, `stroke="${line}" stroke-width="1.2"`)}
    ${calendar ? drawing('calendar', 28, y + 21, 22) : ''}${label(calendar ? 60 : 30, y + 37, value, { size: 14, colour: calendar ? ink : grey })}`;
}

/** The form for one tax number or, in the taller picture, for a range. */
export function taxNumberForm(size: Size, range: boolean): string {
  // Only the white sheet follows the width. Fields, tabs and buttons have fixed places for a width
  // of 375, so another width would leave them off centre.
  const [width, height] = size;
  // `Number(range)` is 0 or 1 and so picks the tab: the first for one number, the second for a
  // range. Each tab is 171.5 wide, and the two together run from 16 to 359.
  const tabs = ['Satuan', 'Banyak Sekaligus'].map((text, index) => {
    const chosen = index === Number(range);
    const x = 16 + index * 171.5;
    return `${label(x + 86, 96, text, { size: 14, bold: chosen, colour: chosen ? teal : grey, anchor: 'middle' })}
      ${box(x, 110, 171.5, 2, chosen ? teal : line, 1)}`;
  });
  // Fields follow each other at steps of 87: the date at 137, then 224 and, for a range, 311.
  const fields = range
    ? taxNumberField(224, 'Nomor Awal', '000-00.00000000') +
      taxNumberField(311, 'Nomor Akhir', '000-00.00000000')
    : taxNumberField(224, 'Nomor Seri Faktur Pajak', '000-00.00000000');
  // Places the tick box below the last field, which ends at 366 for a range and at 279 otherwise.
  const tick = range ? 392 : 304;
  // The upper corners are rounded and the lower ones square. The buttons are measured from the
  // bottom, at `height - 64`, so the taller form moves them down by itself: to 464 for 528 and to
  // 377 for 441.
  return svg(
    size,
    `<path d="M0 ${height}V16A16 16 0 0 1 16 0H${width - 16}A16 16 0 0 1 ${width} 16V${height}z" fill="${white}"/>
    ${label(16, 42, 'Tambah NSFP', { size: 18, bold: true })}
    <path d="M343 30l12 12m0-12l-12 12" stroke="${ink}" stroke-width="2" stroke-linecap="round"/>
    ${tabs.join('')}${taxNumberField(137, 'Tanggal NSFP Dibuat', '01/10/2024', true)}${fields}
    ${box(16.5, tick, 18, 18, white, 4, `stroke="${grey}" stroke-width="1.2"`)}
    ${label(44, tick + 8, 'Pastikan nomor yang diisi sudah benar', { size: 13 })}${label(44, tick + 25, 'karena tidak bisa diubah.', { size: 13 })}
    ${box(16.5, height - 64, 166, 46, white, 6, `stroke="${teal}" stroke-width="1.2"`)}${label(99, height - 36, 'Batal', { size: 15, bold: true, colour: teal, anchor: 'middle' })}
    ${box(192, height - 64, 166.5, 46, teal, 6)}${label(275, height - 36, 'Simpan', { size: 15, bold: true, colour: white, anchor: 'middle' })}`,
  );
}

/** The code stands on the white ground, at another height in each place: nothing marks it. */
export const qrisFrame = svg(
  [360, 432],
  `${box(1, 1, 358, 430, white, 16, `stroke="${line}" stroke-width="2"`)}
  <path d="M1 76V17A16 16 0 0 1 17 1h326a16 16 0 0 1 16 16v59z" fill="${navy}"/>
  ${label(24, 49, 'QRIS', { size: 28, colour: white, bold: true, spacing: 1 })}${label(336, 37, 'Satu kode', { size: 11, colour: white, anchor: 'end' })}
  ${label(336, 52, 'untuk semua pembayaran', { size: 11, colour: white, anchor: 'end' })}`,
);

/**
 * Consecutive days, the first being the 4th: the date shown is the index plus 4, so the eleventh
 * is the 14th. Without the weekends, six days follow the first. Eleven cells at steps of 27.7 just
 * fill the row, so a longer list would leave the picture.
 */
const DAYS = ['Jum', 'Sab', 'Min', 'Sen', 'Sel', 'Rab', 'Kam', 'Jum', 'Sab', 'Min', 'Sen'];

/** Six working days: an order of Friday the 4th must be sent by Monday the 14th. */
export const deadlineExample = svg(
  [327, 112],
  `${box(0.5, 0.5, 326, 111, card, 8, outline)}${label(12, 21, 'Contoh batas waktu pesanan', { size: 11.5, bold: true })}
  ${DAYS.map((day, index) => {
    const off = day === 'Sab' || day === 'Min';
    const end = index === 0 || index === DAYS.length - 1;
    const x = 12 + index * 27.7;
    const fill = end ? (index ? red : teal) : off ? line : '#E1F3F6';
    return `${box(x, 33, 25.5, 36, fill, 5)}
      ${label(x + 12.75, 46, day, { size: 8, colour: end ? white : off ? grey : ink, anchor: 'middle' })}
      ${label(x + 12.75, 61, String(index + 4), { size: 12, bold: true, colour: end ? white : off ? grey : ink, anchor: 'middle' })}`;
  }).join('')}
  ${label(12, 84, 'Pesanan diproses', { size: 9.5, colour: teal, bold: true })}${label(12, 98, 'Jumat, 10.00', { size: 9.5 })}
  ${label(163, 91, 'Sabtu & Minggu tidak dihitung', { size: 9, colour: grey, anchor: 'middle' })}
  ${label(315, 84, 'Batas akhir', { size: 9.5, colour: red, bold: true, anchor: 'end' })}${label(315, 98, 'Senin, 10.00', { size: 9.5, anchor: 'end' })}`,
);

/**
 * Two groups share one turn. The word stands in the second because the first passes its green
 * stroke on to its children and would thicken the letters. The white box covers the rings where
 * the word goes.
 */
export const paidStamp = svg(
  [70, 70],
  `<g transform="rotate(-16 35 35)" fill="none" stroke="${colours.green}">
    <circle cx="35" cy="35" r="31" stroke-width="3"/><circle cx="35" cy="35" r="25.5" stroke-width="1.2" stroke-dasharray="2 2.6"/>
    ${box(2, 25, 66, 20, white, 4, 'stroke-width="2.6"')}</g>
  <g transform="rotate(-16 35 35)">${label(35, 40.5, 'LUNAS', { size: 15.5, colour: colours.green, bold: true, anchor: 'middle', spacing: 0.8 })}</g>`,
);

/**
 * A corner radius of 13, half the height, makes the ends fully round.
 */
export const premiumBadge = svg(
  [92, 26],
  `${box(0, 0, 92, 26, navy, 13)}${drawing('crown', 7, 4.5, 16)}${label(28, 17, 'Premium', { size: 12, colour: '#FFD76A', bold: true })}`,
);

export const closeCross = svg(
  [24, 24],
  `<path d="M6 6l12 12M18 6L6 18" fill="none" stroke="${ink}" stroke-width="2" stroke-linecap="round"/>`,
);

export const photoSlot = svg(
  [24, 24],
  `<g fill="none" stroke="#B8BBCE" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"><rect x="3" y="3" width="18" height="18" rx="3"/><circle cx="9" cy="9" r="1.8"/><path d="M21 15l-4-4L6 21"/></g>`,
);

/**
 * The paths carry no fill or stroke, since `step` sets both on the group around them. The keys are
 * also the kinds that `step` accepts.
 */
const STEPS = {
  document: `<path d="M17 11h9l6 6v16a2 2 0 0 1-2 2H17a2 2 0 0 1-2-2V13a2 2 0 0 1 2-2zM26 11v6h6M19 23h9M19 28h9"/>`,
  company: `<path d="M13 34V15a2 2 0 0 1 2-2h9a2 2 0 0 1 2 2v19M26 21h6a2 2 0 0 1 2 2v11M11 34h26M17 18h5M17 23h5M17 28h5"/>`,
};

/** A step's sign in the progress row: filled while its step is reached. */
export function step(kind: keyof typeof STEPS, active: boolean): string {
  // Ground and sign swap colours: white lines on teal when active, ink lines on white when not.
  // The radius of 22.5 and half the stroke make 23.5, which stays inside the 24 available.
  return svg(
    [48, 48],
    `<circle cx="24" cy="24" r="22.5" fill="${active ? teal : white}" stroke="${active ? teal : '#C7CCDB'}" stroke-width="2"/>
    <g fill="none" stroke="${active ? white : ink}" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round">${STEPS[kind]}</g>`,
  );
}

/** A product's sample photograph. */
export function sample(name: string, ground: string): string {
  // The shadow is written before the object, which spans 12 to 104 in height and so stands on the
  // ellipse centred at 103.
  return svg(
    [160, 120],
    `${box(0, 0, 160, 120, ground, 0)}<ellipse cx="80" cy="103" rx="44" ry="4.5" fill="${navy}" opacity=".1"/>${drawing(name, 34, 12, 92)}`,
  );
}

export const placeholder = svg(
  [160, 160],
  `${box(0, 0, 160, 160, '#F1F3F7', 0)}<g fill="none" stroke="#B8BFCE" stroke-width="6" stroke-linecap="round" stroke-linejoin="round">
  <rect x="46" y="50" width="68" height="60" rx="9"/><circle cx="66" cy="69" r="6"/><path d="M114 96L95 78 62 109"/></g>`,
);

/**
 * The clip also cuts the ground, so the corners outside the circle stay transparent and the
 * portrait is round on a page of any colour.
 */
export function portrait(ground: string): string {
  return svg(
    [96, 96],
    `<clipPath id="round"><circle cx="48" cy="48" r="48"/></clipPath><g clip-path="url(#round)">${box(0, 0, 96, 96, ground, 0)}${drawing('person', 12, 14, 72)}</g>`,
  );
}
