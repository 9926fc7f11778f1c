import { html, raw } from 'hono/html';
import { logo } from '../../src/assets/drawings/logo.ts';

export type Content = ReturnType<typeof html>;

const STYLE = `
  body { margin: 0; background: #f6f9fc; color: #444b55; font: 15px/1.6 'Open Sans', Roboto, Arial, sans-serif; }
  header { top: 0; display: flex; align-items: center; gap: 12px; padding: 8px 16px; background: #fff; }
  .sticky { position: sticky; }
  header svg { width: 64px; height: 36px; }
  #navbar-border-b { height: 1px; background: #dee3ed; }
  main { max-width: 640px; margin: 0 auto; padding: 16px; }
  h1, h2, strong { color: #0e2457; }
  h1 { margin: 8px 0 16px; font-size: 22px; line-height: 1.3; }
  h2 { margin: 24px 0 4px; font-size: 16px; }
  p, ul, ol { margin: 0 0 12px; }
  ul, ol { padding-left: 20px; }
  table { width: 100%; margin: 16px 0; border-collapse: collapse; background: #fff; }
  th, td { padding: 8px; border: 1px solid #dee3ed; text-align: left; vertical-align: top; }
  td:last-child:not(:only-child), th:last-child { text-align: right; }
  button { width: 100%; padding: 12px; border: 0; border-radius: 8px; background: #0092ac; color: #fff; font: bold 15px inherit; }
  img { max-width: 100%; border-radius: 8px; }
  footer { padding: 16px; background: #0e2457; color: #fff; font-size: 13px; text-align: center; }
`;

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
    </head>
    <body>
      <header class="sticky" id="navbar">${raw(logo)} ${site}</header>
      <div id="navbar-border-b"></div>
      <main>
        <div>
          <h1>${title}</h1>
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
