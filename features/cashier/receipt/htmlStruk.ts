/*
 * Writes the receipt as one HTML string with all styles inline, for the PDF. `textsOf` supplies
 * the texts, small helpers wrap them in flex rows and cells, and `htmlStruk` puts the parts in
 * order. Values of the sale pass through `plain` on their way in, so a product's name can't turn
 * into markup.
 */
import { LOGO, PAID } from './drawings';
import { COLUMNS, textsOf, THANKS, VALIDITY, type Receipt } from './receipt';

/**
 * Where the font can't be fetched, the `sans-serif` in the document's own style takes over.
 */
const FONTS = `<link rel="preconnect" href="https://fonts.googleapis.com">
<link rel="preconnect" href="https://fonts.gstatic.com" crossorigin>
<link rel="stylesheet" href="https://fonts.googleapis.com/css2?family=Ubuntu:ital,wght@0,300;0,400;0,500;0,700;1,300;1,400;1,500;1,700&amp;display=swap">`;

/**
 * The signs are replaced in a single pass, so the `&` of a fresh `&lt;` isn't escaped again.
 */
const SIGNS: Readonly<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** The text as it is, whatever HTML would read in it. */
const plain = (text: string) => text.replaceAll(/[&<>"']/g, (sign) => SIGNS[sign] ?? sign);

const RULE = '<div style="width:100%;height:2px;margin:12px 0;background:#DEE3ED"></div>';
/**
 * Ends in an open `font-weight`: whoever uses it must add a colon and the weight.
 */
const MEDIUM = 'font-size:medium;font-weight';

/**
 * Takes finished HTML and escapes nothing, so text has to go through `cell` or `plain` first.
 */
const row = (cells: string, more = '') => `<div style="display:flex;${more}">${cells}</div>`;
/**
 * `border-box` counts padding into the width. Without it the padded first column would push the
 * four shares beyond 100%.
 */
const cell = (text: string, width: number, weight: number, more = '') =>
  `<div style="box-sizing:border-box;width:${width}%;${MEDIUM}:${weight};${more}">${plain(text)}</div>`;

const columns = (texts: readonly string[], weight: number, more = '') =>
  row(
    COLUMNS.map(([, width], index) =>
      cell(texts[index] ?? '', width, weight, index === 0 ? 'padding-right:5px' : ''),
    ).join(''),
    more,
  );

/**
 * Only the value is escaped. The name is inserted as it stands and must be a fixed word.
 */
const fact = (name: string, value: string, width: number) =>
  `<div style="display:flex;width:${width}%;${MEDIUM}:400">${name} &nbsp;<span style="font-weight:600">${plain(value)}</span></div>`;

const closing = (text: string, weight: number, more = '') =>
  `<div style="${MEDIUM}:${weight};${more}">${plain(text)}</div>`;

/** The receipt as a document, for a PDF. */
export function htmlStruk(receipt: Receipt): string {
  const { number, date, method, rows, sums, printed } = textsOf(receipt);
  const names = COLUMNS.map(([name]) => name);
  // The rows of sums are split into 40, 35 and 25 percent, so the amounts stand under the table's
  // last column, which is 25 wide too.
  return `${FONTS}
<div style="width:100%;height:auto;font-family:Ubuntu,sans-serif">
${row(
  `<div style="width:70%">${LOGO}</div><div style="width:30%;${MEDIUM}:400">Nomor Transaksi<div style="font-weight:600">${plain(number)}</div></div>`,
  'align-items:baseline;min-height:40px',
)}
${RULE}
${row(fact('Tanggal', date, 70) + fact('Pembayaran', method, 30), 'align-items:center;min-height:40px')}
${RULE}
<div style="min-height:100px">
${columns(names, 400)}
${rows.map((texts) => columns(texts, 600, 'margin-top:5px')).join('\n')}
</div>
${RULE}
<div style="position:relative;width:100%;min-height:40px">
<div style="position:absolute;top:0;right:30px">${PAID}</div>
${sums.map(([name, value]) => row(cell('', 40, 400) + cell(name, 35, 400) + cell(value, 25, 600))).join('\n')}
</div>
<div style="margin-top:60px">
${closing(THANKS, 600)}
${closing(VALIDITY, 300)}
${closing(printed, 300, 'margin-top:40px')}
</div>
</div>`;
}
