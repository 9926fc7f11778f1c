import { pressedCode } from './pressedCode';

const loadPrinter = pressedCode(async () => {
  const printer = await import('../files/pagePdf');
  await printer.loadWriter();
  return printer;
});

type FileRequest = { accept: string; multiple?: boolean; camera?: boolean };

/**
 * What only a browser's page can do for files. Tests, which have no page, put their own answers
 * here.
 */
export const browserPage = {
  /** None when the seller backs out. */
  chooseFiles({ accept, multiple = false, camera = false }: FileRequest): Promise<readonly File[]> {
    return new Promise((resolve) => {
      const input = document.createElement('input');
      Object.assign(input, { type: 'file', accept, multiple, hidden: true });
      if (camera) input.setAttribute('capture', 'environment');
      const settle = () => {
        input.remove();
        resolve([...(input.files ?? [])]);
      };
      input.addEventListener('change', settle);
      input.addEventListener('cancel', settle);
      // Some browsers answer only for an input that is in the page.
      document.body.append(input);
      input.click();
    });
  },
  saveFile(file: Blob, name: string) {
    const link = document.createElement('a');
    link.href = URL.createObjectURL(file);
    link.download = name;
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  },
  /** Opens a page in a tab of its own; false when the browser blocks it. */
  openTab(address: string): boolean {
    // With "noopener" the browser wouldn't say whether it has opened one.
    const tab = window.open('', '_blank');
    if (!tab) return false;
    tab.opener = null;
    tab.location.replace(address);
    return true;
  },
  /** A page as a PDF. */
  printPage: async (html: string): Promise<Blob> => (await loadPrinter()).printPage(html),
};
