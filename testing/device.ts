import { browserPage } from '../platform/browserPage';

type FileRequest = Parameters<typeof browserPage.chooseFiles>[0];

/**
 * Answers for the seller whenever the app asks for files, each request with the next of the lists;
 * an empty list backs out. What the app saves or shows outside comes back in `saved`.
 */
export function openDevice(...picks: File[][]) {
  const asked: FileRequest[] = [];
  const saved: { name: string; file: Blob }[] = [];
  Object.assign(browserPage, {
    chooseFiles: async (request: FileRequest) => {
      asked.push(request);
      return picks.shift() ?? [];
    },
    saveFile: (file: Blob, name: string) => saved.push({ name, file }),
    showFile: (file: Blob) => saved.push({ name: '', file }),
    printPage: async (html: string) => new Blob([html], { type: 'application/pdf' }),
  } satisfies Partial<Record<keyof typeof browserPage, unknown>>);
  return { asked, saved };
}

/** A file of the given size. */
export const fileOf = (name: string, type: string, size = 10) =>
  new File([new Uint8Array(size)], name, { type });
