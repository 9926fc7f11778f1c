import { pressedCode } from '../web/pressedCode';
import { holdFile } from './heldFiles';
import { drawn } from './pictures';

export type PdfPage = { address: string; width: number; height: number };

/** Loaded with the first PDF: the reader is larger than the rest of the app. */
const loadReader = pressedCode(async () => {
  const [reader] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.mjs'),
    // Its worker, which makes itself known and then runs in the page.
    import('pdfjs-dist/legacy/build/pdf.worker.mjs' as string),
  ]);
  return reader;
});

/** It warns of running in the page, as it is meant to. */
const ONLY_ERRORS = 0;

/** Sharp on a phone's screen. */
const WIDTH = 1000;

/** Draws a PDF page by page. Rejects when it is none. */
export async function drawPdf(file: Blob, onPage: (page: PdfPage) => void) {
  const data = new Uint8Array(await file.arrayBuffer());
  // Tests can't draw.
  if (typeof document === 'undefined') return;
  const { getDocument } = await loadReader();
  const task = getDocument({ data, useSystemFonts: true, verbosity: ONLY_ERRORS });
  const pdf = await task.promise;
  for (let number = 1; number <= pdf.numPages; number += 1) {
    const page = await pdf.getPage(number);
    const viewport = page.getViewport({ scale: WIDTH / page.getViewport({ scale: 1 }).width });
    const [width, height] = [WIDTH, Math.round(viewport.height)];
    const save = drawn(
      width,
      height,
      (on) => page.render({ canvas: on.canvas, canvasContext: on, viewport }).promise,
    );
    onPage({ address: holdFile(await save('image/png')), width, height });
  }
  await task.destroy();
}
