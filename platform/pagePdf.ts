/*
 * Turns an HTML page into a PDF whose A4 pages are pictures. The page is laid out in a frame off
 * the screen, its styles and images are written into the markup, and the markup is drawn as one
 * tall SVG picture. That is cut into page-high JPEGs, around which `pdfOfPictures` writes the PDF
 * by hand. Text in the result is therefore pixels and can't be selected.
 */
import { drawn } from './pictures';

/** A4 in points of the page, and how much finer it is drawn. */
const PAGE = { width: 794, height: 1123 };
/**
 * Each page becomes 1588 by 2246 pixels. The PDF states the same size for its images, so both have
 * to use this factor.
 */
const FINENESS = 2;
/** A4 as a PDF measures it. */
const PAPER = { width: 595, height: 842 };

/** Loads a page into a frame that runs no scripts. */
async function loadPage(html: string) {
  const page = new DOMParser().parseFromString(html, 'text/html');
  for (const script of page.querySelectorAll('script')) script.remove();
  const frame = document.createElement('iframe');
  // Without allow-scripts nothing in it runs, while allow-same-origin keeps `contentDocument`
  // readable from here.
  frame.setAttribute('sandbox', 'allow-same-origin');
  Object.assign(frame.style, { position: 'fixed', left: '-9999px', border: '0' });
  Object.assign(frame.style, { width: `${PAGE.width}px`, height: `${PAGE.height}px` });
  frame.srcdoc = page.documentElement.outerHTML;
  // Listens before the frame is attached, so that the load can't be missed.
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
  // The rules have to be read before the elements go, since a removed element takes its sheet out
  // of `styleSheets`.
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
      // With a srcset the browser could prefer one of its addresses to the src written below.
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
  // foreignObject needs well-formed XML, which outerHTML doesn't give: it leaves `<br>` unclosed.
  return new XMLSerializer().serializeToString(page.documentElement);
}

async function drawPages(html: string): Promise<Uint8Array<ArrayBuffer>[]> {
  const frame = await loadPage(html);
  try {
    const page = frame.contentDocument;
    if (!page) throw new Error('No page');
    const height = Math.max(page.documentElement.scrollHeight, 1);
    const text = await writeOut(page);
    const picture = new Image(PAGE.width, height);
    picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${PAGE.width}" height="${height}"><foreignObject width="100%" height="100%">${text}</foreignObject></svg>`,
    )}`;
    await picture.decode();
    // The last page may be partly filled: a height of 2500 gives 3 pages, the third with 254 left.
    const count = Math.ceil(height / PAGE.height);
    const pages = Array.from({ length: count }, async (_, index) => {
      const save = drawn(PAGE.width * FINENESS, PAGE.height * FINENESS, (on) => {
        on.fillStyle = 'white';
        on.fillRect(0, 0, PAGE.width * FINENESS, PAGE.height * FINENESS);
        on.scale(FINENESS, FINENESS);
        // Draws the whole picture each time, moved up by the pages before it: index 2 starts at
        // -2246, and the canvas cuts off the rest.
        on.drawImage(picture, 0, -index * PAGE.height, PAGE.width, height);
      });
      return new Uint8Array(await (await save('image/jpeg')).arrayBuffer());
    });
    return await Promise.all(pages);
  } finally {
    frame.remove();
  }
}

/** A PDF whose pages are the given JPEG pictures. */
function pdfOfPictures(pictures: readonly Uint8Array<ArrayBuffer>[]): Blob {
  const parts: (string | Uint8Array<ArrayBuffer>)[] = [];
  const starts: number[] = [];
  let length = 0;
  const write = (part: string | Uint8Array<ArrayBuffer>) => {
    parts.push(part);
    // Characters count as bytes here, so strings must stay ASCII, or the offsets in the table
    // would be off.
    length += part.length;
  };
  const object = (head: string, content?: string | Uint8Array<ArrayBuffer>) => {
    // An object's number is its place in the order of calls, so the references below depend on
    // that order.
    starts.push(length);
    write(`${starts.length} 0 obj\n`);
    if (content === undefined) write(`<<${head}>>`);
    else {
      write(`<<${head}/Length ${content.length}>>\nstream\n`);
      write(content);
      write('\nendstream');
    }
    write('\nendobj\n');
  };
  const { width, height } = PAPER;
  // The catalog is 1 and this list 2; then each picture takes three objects, so its pages are 3,
  // 6, 9.
  const pages = pictures.map((_, index) => `${3 + index * 3} 0 R`);
  write('%PDF-1.4\n');
  object('/Type/Catalog/Pages 2 0 R');
  object(`/Type/Pages/Kids[${pages.join(' ')}]/Count ${pages.length}`);
  for (const picture of pictures) {
    // Two objects exist before the first page, which becomes 3, so its contents are 4 and its
    // image 5.
    const next = starts.length + 2;
    object(
      `/Type/Page/Parent 2 0 R/MediaBox[0 0 ${width} ${height}]/Contents ${next} 0 R/Resources<</XObject<</P ${next + 1} 0 R>>>>`,
    );
    // An image fills a unit square, which this stretches over the sheet.
    object('', `${width} 0 0 ${height} 0 0 cm /P Do`);
    object(
      `/Type/XObject/Subtype/Image/Width ${PAGE.width * FINENESS}/Height ${PAGE.height * FINENESS}/ColorSpace/DeviceRGB/BitsPerComponent 8/Filter/DCTDecode`,
      picture,
    );
  }
  // Readers find an entry by its position, so each must be exactly 20 bytes long.
  const table = starts.map((start) => `${String(start).padStart(10, '0')} 00000 n \n`).join('');
  const end = length;
  // One more than the objects, for the free entry 0.
  const size = starts.length + 1;
  write(`xref\n0 ${size}\n0000000000 65535 f \n${table}`);
  write(`trailer\n<</Size ${size}/Root 1 0 R>>\nstartxref\n${end}\n%%EOF`);
  return new Blob(parts, { type: 'application/pdf' });
}

export const printPage = async (html: string) => pdfOfPictures(await drawPages(html));
