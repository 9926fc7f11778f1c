/*
 * Draws two cards, several official letters and a few logos, and gathers them by file name in one
 * table. The cards share `card` and the letters share `letter`; both lay the ground first, then
 * the content, and `specimen` last, so that its pale red word lies over everything. `rows` sets
 * the pairs of name and value for the identity card and the letters alike. All pictures are built
 * while the module loads, so the helpers held in constants must stand above their first use.
 */
import { colours, tints } from './colours.ts';
import { lenderMark } from './partners.ts';
import { blob, drawing, svg, type Size } from './scene.ts';
import { label } from './type.ts';

// The sample company's papers and signs. All data are made up, and each paper says so.

const { navy, teal, orange, red, green, blue, grey, ink, white } = colours;

/**
 * Turns the word about the middle of the paper. Text is placed by its baseline, so it is lowered
 * by 0.36 of its size to look centred: on a card, 95 + 58 * 0.36 = 115.88.
 */
const specimen = ([width, height]: Size, size: number) =>
  `<g transform="rotate(-24 ${width / 2} ${height / 2})" opacity=".2">${label(width / 2, height / 2 + size * 0.36, 'CONTOH', { size, colour: red, bold: true, anchor: 'middle', spacing: 4 })}</g>`;

/**
 * The ground in `card` and the positions in both card bodies repeat these measures as plain
 * numbers, so a change here must be made there too.
 */
const CARD: Size = [300, 190];

function card(ground: string, far: string, body: string): string {
  // Later shapes cover earlier ones: ground, the two blobs in the second colour, the body, then
  // the specimen word.
  return svg(
    CARD,
    `<rect width="300" height="190" fill="${ground}"/><path d="${blob(250, 40, 130, 90)}" fill="${far}"/>
    <path d="${blob(30, 190, 120, 60, 1)}" fill="${far}"/>${body}${specimen(CARD, 58)}`,
  );
}

/**
 * `x` and `y` give the baseline of the first name. Nothing is wrapped or shortened, so long texts
 * run on past their column.
 */
const rows = (x: number, y: number, pairs: readonly (readonly [string, string])[]) =>
  pairs
    .map(([name, value], index) => {
      // Seven rows from 76 end at 76 + 6 * 13.5 = 157 on the identity card; four rows from 130 end
      // at 170.5 in a letter, above the grey bars at 188.
      const line = y + index * 13.5;
      // Values start at a fixed 78 to the right, which lines up the colons whatever the length of
      // the names.
      return `${label(x, line, name, { size: 8.5 })}${label(x + 78, line, `: ${value}`, { size: 8.5, colour: navy, bold: true })}`;
    })
    .join('');

/**
 * The person is drawn 76 wide behind a window of 64, from 216 to 292 against 222 to 286. Without
 * the clip path the figure would spill 6 over each side of the photograph.
 */
const identity = card(
  '#D6ECF7',
  '#C3E2F2',
  `${label(150, 20, 'PROVINSI DKI JAKARTA', { size: 11, colour: navy, bold: true, anchor: 'middle' })}
  ${label(150, 33, 'KOTA JAKARTA SELATAN', { size: 11, colour: navy, bold: true, anchor: 'middle' })}
  ${label(14, 56, 'NIK', { size: 12, bold: true })}${label(48, 56, ': 3174052304780001', { size: 13, colour: navy, bold: true, spacing: 0.6 })}
  ${rows(14, 76, [
    ['Nama', 'BUDI SANTOSO'],
    ['Tempat/Tgl Lahir', 'JAKARTA, 23-04-1978'],
    ['Jenis Kelamin', 'LAKI-LAKI'],
    ['Alamat', 'JL. MELAWAI RAYA 12'],
    ['Pekerjaan', 'WIRASWASTA'],
    ['Kewarganegaraan', 'WNI'],
    ['Berlaku Hingga', 'SEUMUR HIDUP'],
  ])}
  <clipPath id="photo"><rect x="222" y="66" width="64" height="82" rx="3"/></clipPath>
  <g clip-path="url(#photo)"><path d="M222 66h64v82h-64z" fill="#D9463B"/>${drawing('person', 216, 74, 76)}</g>
  ${label(254, 164, 'JAKARTA SELATAN', { size: 7, anchor: 'middle' })}${label(254, 174, '01-02-2018', { size: 7, anchor: 'middle' })}`,
);

/**
 * Texts keep a margin of 16 on both sides: those on the left start at 16, and those in the navy
 * strip end at 284 through the `end` anchor.
 */
const taxCard = card(
  '#FFF1C9',
  '#FFE59B',
  `<path d="M0 0h300v40H0z" fill="${navy}"/><path d="M0 40h300v4H0z" fill="${colours.amber}"/>
  ${label(16, 27, 'NPWP', { size: 20, colour: white, bold: true, spacing: 1 })}
  ${label(284, 19, 'Nomor Pokok', { size: 9, colour: white, anchor: 'end' })}${label(284, 31, 'Wajib Pajak', { size: 9, colour: white, anchor: 'end' })}
  ${label(16, 76, '01.234.567.8-901.000', { size: 20, colour: navy, bold: true, spacing: 0.4 })}
  ${label(16, 102, 'PT MAJU JAYA SENTOSA', { size: 12, colour: navy, bold: true })}
  ${label(16, 120, 'JL. MELAWAI RAYA NO. 12', { size: 10 })}${label(16, 134, 'KEBAYORAN BARU, JAKARTA SELATAN', { size: 10 })}
  ${label(16, 168, 'Terdaftar: 12 Maret 2018', { size: 9 })}${drawing('classical-building', 238, 126, 46)}`,
);

const PAGE: Size = [240, 340];
/**
 * Bars for unreadable text, 9 apart. They have no fill of their own and take it from the group
 * around them; outside such a group they would be black.
 */
const bars = (y: number, widths: readonly number[]) =>
  widths
    .map(
      (width, index) => `<rect x="24" y="${y + index * 9}" width="${width}" height="3" rx="1.5"/>`,
    )
    .join('');

/** An office's letter: its title may take two lines. */
function letter(title: readonly string[], number: string, mark: string = teal): string {
  // Title lines have baselines at 76 and 90 and the number stands at 107; a third line would fall
  // at 104 and run into it. `mark` colours both the strip along the top and the round stamp, which
  // is how the letters are told apart.
  return svg(
    PAGE,
    `<rect width="240" height="340" fill="${white}"/><path d="M0 0h240v5H0z" fill="${mark}"/>
    ${drawing('classical-building', 22, 17, 28)}<g fill="#C7CCDB"><rect x="60" y="22" width="120" height="5" rx="2.5"/><rect x="60" y="33" width="84" height="3.5" rx="1.7"/></g>
    <path d="M22 54h196M22 56.5h196" stroke="${ink}" stroke-width="1"/>
    ${title.map((line, index) => label(120, 76 + index * 14, line, { size: 11.5, colour: navy, bold: true, anchor: 'middle' })).join('')}
    ${label(120, 107, `Nomor: ${number}`, { size: 9, anchor: 'middle' })}
    ${rows(24, 130, [
      ['Nama Usaha', 'PT MAJU JAYA SENTOSA'],
      ['Pemilik', 'BUDI SANTOSO'],
      ['Alamat', 'JL. MELAWAI RAYA 12'],
      ['Kota', 'JAKARTA SELATAN'],
    ])}
    <g fill="${colours.line}">${bars(188, [192, 186, 192, 120])}${bars(230, [192, 178, 90])}</g>
    ${label(176, 274, 'Jakarta, 12 Maret 2019', { size: 7.5, anchor: 'middle' })}
    <path d="M150 300c8-18 14-18 12-4s10-14 14-10-4 14 4 8 8-8 22-6" fill="none" stroke="${navy}" stroke-width="1.6" stroke-linecap="round"/>
    <g fill="none" stroke="${mark}" opacity=".7"><circle cx="150" cy="296" r="17" stroke-width="1.8"/><circle cx="150" cy="296" r="12.5" stroke-width=".8"/></g>
    <path d="M146 318h62" stroke="${grey}" stroke-width=".8"/>${specimen(PAGE, 50)}`,
  );
}

/**
 * One ellipse, 26 to the right of the disc's centre at (100, 78), is turned about that centre four
 * times. It reaches at most 26 + 24 = 50 outwards and so stays within the disc's radius of 58. The
 * list of colours is read by the same index, so a further turn needs a further colour.
 */
const petals = [45, 135, 225, 315].map(
  (turn, index) =>
    `<ellipse cx="126" cy="78" rx="24" ry="14" fill="${[teal, orange, teal, navy][index]}" transform="rotate(${turn} 100 78)"/>`,
);
const company = svg(
  [200, 200],
  `<rect width="200" height="200" fill="${white}"/><circle cx="100" cy="78" r="58" fill="${tints.teal.blob}"/>${petals.join('')}
  ${label(100, 170, 'MAJU JAYA', { size: 25, colour: navy, bold: true, anchor: 'middle', spacing: 0.6 })}
  ${label(100, 187, 'SENTOSA', { size: 11, colour: teal, bold: true, anchor: 'middle', spacing: 5 })}`,
);

/**
 * `seed` spreads this table before `logos`, so a file name used in both would take its picture
 * from there.
 */
export const papers: Record<string, string> = {
  'identity_file.png': identity,
  'npwp_file.png': taxCard,
  'nib_file.png': letter(['NOMOR INDUK BERUSAHA', '(NIB)'], '1234567890123'),
  'sppkp_file.png': letter(
    ['SURAT PENGUKUHAN', 'PENGUSAHA KENA PAJAK'],
    'S-123PKP/WPJ.04/2019',
    colours.amber,
  ),
  'siup_file.png': letter(['SURAT IZIN', 'USAHA PERDAGANGAN'], '510/1123/SIUP/2019', green),
  'akta_pendirian_file.png': letter(['AKTA PENDIRIAN', 'PERSEROAN TERBATAS'], 'AHU-0012345', red),
  'skb_pph23_file.png': letter(
    ['SURAT KETERANGAN BEBAS', 'PPh PASAL 23'],
    'KET-00045/SKB/2025',
    colours.amber,
  ),
  'logo-maju-jaya.png': company,
  'logo-modal-nusantara.png': lenderMark({ name: 'MN', colour: blue, sign: 'islands' }),
  'logo-dana-cakrawala.png': lenderMark({ name: 'DC', colour: red, sign: 'sunrise' }),
  'logo-amanah-syariah.png': lenderMark({ name: 'AS', colour: green, sign: 'leaf' }),
};
