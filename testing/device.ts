import { browserPage } from '../platform/web/browserPage';

type FileRequest = Parameters<typeof browserPage.chooseFiles>[0];

/**
 * Answers for the seller whenever the app asks for files, each request with the next of the lists;
 * an empty list backs out. What the app saves comes back in `saved`, the addresses that it opens
 * outside in `opened`.
 */
export function openDevice(...picks: File[][]) {
  const asked: FileRequest[] = [];
  const saved: { name: string; file: Blob }[] = [];
  const opened: string[] = [];
  Object.assign(browserPage, {
    chooseFiles: async (request: FileRequest) => {
      asked.push(request);
      return picks.shift() ?? [];
    },
    saveFile: (file: Blob, name: string) => saved.push({ name, file }),
    openTab: (address: string) => opened.push(address) > 0,
    printPage: async (html: string) => new Blob([html], { type: 'application/pdf' }),
  } satisfies Partial<Record<keyof typeof browserPage, unknown>>);
  return { asked, saved, opened };
}

/** A file of the given size. */
export const fileOf = (name: string, type: string, size = 10) =>
  new File([new Uint8Array(size)], name, { type });
