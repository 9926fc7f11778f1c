import { drawn } from './pictures';

/** A4 in points of the page, and how much finer it is rendered. */
const PAGE = { width: 794, height: 1123 };
const FINENESS = 2;
/** A4 as a PDF measures it. */
const PAPER = { width: 595, height: 842 };

/** Loads a page into a frame that runs no scripts. */
async function loadPage(html: string) {
  const page = new DOMParser().parseFromString(html, 'text/html');
  for (const script of page.querySelectorAll('script')) script.remove();
  // Their rules can't be read, and so never reach the drawing: nobody waits for them.
  for (const link of page.querySelectorAll('link')) {
    if (!link.href.startsWith(location.origin)) link.remove();
  }
  const frame = document.createElement('iframe');
  frame.setAttribute('sandbox', 'allow-same-origin');
  // A scrollbar would make its lines shorter than those that are drawn.
  frame.setAttribute('scrolling', 'no');
  Object.assign(frame.style, { position: 'fixed', left: '-9999px', border: '0' });
  Object.assign(frame.style, { width: `${PAGE.width}px`, height: `${PAGE.height}px` });
  frame.srcdoc = page.documentElement.outerHTML;
  const loaded = new Promise((resolve) => {
    frame.addEventListener('load', resolve, { once: true });
  });
  document.body.append(frame);
  await loaded;
  return frame;
}

async function asText(uri: string): Promise<string> {
  const answer = await fetch(uri);
  if (!answer.ok) throw new Error('No picture');
  const file = await answer.blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.addEventListener('load', () => resolve(String(reader.result)));
    reader.addEventListener('error', () => reject(reader.error));
    reader.readAsDataURL(file);
  });
}

/** A drawing may fetch nothing: pictures and style sheets are written into the page. */
async function writeOut(page: Document): Promise<string> {
  const rules = [...page.styleSheets].flatMap((sheet) => {
    try {
      return [...sheet.cssRules].map((rule) => rule.cssText);
    } catch {
      return []; // another site's
    }
  });
  for (const element of page.querySelectorAll('link, style')) element.remove();
  await Promise.all(
    [...page.images].map(async (image) => {
      image.removeAttribute('srcset');
      await asText(image.src).then(
        (text) => image.setAttribute('src', text),
        () => image.remove(),
      );
    }),
  );
  const style = page.createElement('style');
  style.textContent = rules.join('\n');
  page.head.append(style);
  return new XMLSerializer().serializeToString(page.documentElement);
}

type Band = { top: number; bottom: number };

/** A table's row or a heading is no higher; what is higher is text that may go on. */
const ROW = 120;

/** What no page may cut through: each picture, row and line of text. */
function unbreakable(page: Document): Band[] {
  const bands: Band[] = [...page.body.querySelectorAll('*')].flatMap((part) => {
    const place = part.getBoundingClientRect();
    return place.height <= (part.matches('img, svg') ? PAGE.height : ROW) ? place : [];
  });
  const texts = page.createTreeWalker(page.body, NodeFilter.SHOW_TEXT);
  const range = page.createRange();
  while (texts.nextNode()) {
    range.selectNodeContents(texts.currentNode);
    bands.push(...range.getClientRects());
  }
  return bands;
}

/** The page from `top` on ends above the first of them that it has no room for. */
function pageFrom(top: number, bands: readonly Band[]): Band {
  let bottom = top + PAGE.height;
  const isCut = (band: Band) => band.top > top && band.top < bottom && band.bottom > bottom;
  for (let cut = bands.find(isCut); cut; cut = bands.find(isCut)) bottom = cut.top;
  return { top, bottom };
}

function pagesOf(page: Document, height: number): Band[] {
  const bands = unbreakable(page);
  const pages = [pageFrom(0, bands)];
  for (let last = pages[0]; last && last.bottom < height; last = pages.at(-1)) {
    pages.push(pageFrom(last.bottom, bands));
  }
  return pages;
}

async function drawPages(html: string): Promise<Uint8Array[]> {
  const frame = await loadPage(html);
  try {
    const page = frame.contentDocument;
    if (!page) throw new Error('No page');
    const text = await writeOut(page);
    const height = Math.max(page.documentElement.scrollHeight, 1);
    const picture = new Image(PAGE.width, height);
    picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${PAGE.width}" height="${height}"><foreignObject width="100%" height="100%">${text}</foreignObject></svg>`,
    )}`;
    await picture.decode();
    const pages = pagesOf(page, height).map(async ({ top, bottom }) => {
      const save = drawn(PAGE.width * FINENESS, PAGE.height * FINENESS, (on) => {
        on.fillStyle = 'white';
        on.fillRect(0, 0, PAGE.width * FINENESS, PAGE.height * FINENESS);
        on.scale(FINENESS, FINENESS);
        on.drawImage(picture, 0, -top, PAGE.width, height);
        on.fillRect(0, bottom - top, PAGE.width, PAGE.height);
      });
      return new Uint8Array(await (await save('image/jpeg')).arrayBuffer());
    });
    return await Promise.all(pages);
  } finally {
    frame.remove();
  }
}

/** Loaded with the first PDF. Of the package's forms only this one includes its helpers. */
export const loadWriter = (): Promise<typeof import('pdf-lib')> =>
  import('pdf-lib/dist/pdf-lib.esm.min.js' as string);

/** A PDF whose pages are the given JPEG pictures. */
async function pdfOfPictures(pictures: readonly Uint8Array[]): Promise<Blob> {
  const { PDFDocument } = await loadWriter();
  const pdf = await PDFDocument.create();
  for (const picture of pictures) {
    const page = pdf.addPage([PAPER.width, PAPER.height]);
    page.drawImage(await pdf.embedJpg(picture), PAPER);
  }
  return new Blob([new Uint8Array(await pdf.save())], { type: 'application/pdf' });
}

export const printPage = async (html: string) => pdfOfPictures(await drawPages(html));
