import { html, raw } from 'hono/html';
import { logo } from '../../src/assets/drawings/logo.ts';

export type Content = ReturnType<typeof html>;

const font = (weight: number) => `
  @font-face {
    font-family: 'Open Sans';
    font-weight: ${weight};
    src: url('/files/open-sans-latin-${weight}-normal.woff2') format('woff2');
  }`;

/** The app's own looks. */
const STYLE = `${font(400)}${font(700)}
  body { margin: 0; background: #f6f9fc; color: #444b55; font: 14px/1.6 'Open Sans', sans-serif; }
  header { top: 0; display: flex; align-items: center; gap: 12px; padding: 8px 16px; background: #fff; }
  .sticky { position: sticky; }
  header svg { width: 64px; height: 36px; }
  #navbar-border-b { height: 1px; background: #dee3ed; }
  main { max-width: 640px; margin: 0 auto; padding: 16px; }
  h1 { margin: 0 0 16px; font-size: 18px; line-height: 1.4; }
  h2 { margin: 24px 0 4px; font-size: 14px; }
  .in-app .said { display: none; }
  p, ul, ol { margin: 0 0 12px; }
  ul, ol { padding-left: 20px; }
  table { width: 100%; margin: 16px 0; border: 1px solid #dee3ed; border-radius: 8px; border-spacing: 0; background: #fff; }
  th, td { padding: 12px; text-align: left; vertical-align: top; }
  tr + tr > * { border-top: 1px solid #dee3ed; }
  td:last-child:not(:only-child), th:last-child { text-align: right; }
  button { width: 100%; min-height: 44px; padding: 8px 12px; border: 0; border-radius: 5px; background: #0092ac; color: #fff; font: inherit; font-weight: 700; cursor: pointer; }
  img { max-width: 100%; border-radius: 8px; }
  footer { padding: 16px; color: #686e76; font-size: 12px; text-align: center; }
`;

/** Screens of the app that have the title of their page in their own header. */
const SAID = [
  'Biaya Transaksi Penjual',
  'Proforma Invoice',
  'Surat Jalan',
  'Syarat dan Ketentuan',
  'Syarat dan Ketentuan PO Financing',
];

const KNOW_APP = raw(`<script>
  if (window.ReactNativeWebView || parent !== window) document.documentElement.className = 'in-app';
</script>`);

/** A page of a web site that the app opens. The app hides its bar and its footer on some screens. */
export const page = (site: string, title: string, content: Content | Promise<Content>) => html`
  <!doctype html>
  <html lang="id">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        ${raw(STYLE)}
      </style>
      ${KNOW_APP}
    </head>
    <body>
      <header class="sticky" id="navbar">${raw(logo)} ${site}</header>
      <div id="navbar-border-b"></div>
      <main>
        <div>
          <h1 class="${SAID.includes(title) ? 'said' : ''}">${title}</h1>
          ${content}
        </div>
      </main>
      <footer>Vorna UMKM, marketplace usaha kecil Indonesia</footer>
    </body>
  </html>
`;

/** Sends a text to the app that shows the page; a phone has a way of its own for it. */
export const tell = (expression: string) =>
  `(window.ReactNativeWebView ?? parent).postMessage(${expression}, '*')`;
