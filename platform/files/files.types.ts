import { UserError } from '../userError';

/** A file as the document picker hands it over. One that the server keeps has no copy and no size. */
export type PickedDocument = {
  name: string;
  /** In bytes. */
  size?: number;
  type?: string;
  uri: string;
  /** A copy of the app's own, where the picker made one. */
  fileCopyUri?: string;
};

/** A file from any picker: photos say `fileName` and `fileSize`, documents `name` and `size`. */
export type PickedFile = {
  uri: string;
  type?: string;
  name?: string;
  size?: number;
  fileName?: string;
  fileSize?: number;
  fileCopyUri?: string;
};

const BY_ENDING = {
  pdf: 'application/pdf',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  p12: 'application/x-pkcs12',
} as const;

/** "any" is for files whose type phones don't know, and so wouldn't offer: certificates. */
export const DOCUMENT_TYPES = { images: 'image/*', any: '*/*', ...BY_ENDING } as const;

export type DocumentKind = keyof typeof DOCUMENT_TYPES;

/** What the ending says counts: not every device knows a type for each. */
export function typeOf({ name, type = '' }: { name: string; type?: string }): string {
  const ending = name.slice(name.lastIndexOf('.') + 1).toLowerCase();
  return Object.entries(BY_ENDING).find(([known]) => known === ending)?.[1] ?? type;
}

/** A photo as the document picker would hand it over. */
export const documentOf = ({ uri, fileName = 'file', fileSize, type }: PickedFile) => ({
  name: fileName,
  size: fileSize,
  type,
  uri,
  fileCopyUri: uri,
});

export type Files = {
  /**
   * Lets the seller choose files; null when they chose none or the picker failed. Photos come as
   * those of the gallery do.
   */
  pick(options: {
    types: readonly DocumentKind[];
    multiple?: boolean;
    /** A photo of more bytes is made smaller; 5 MB when left out. */
    maxBytes?: number;
  }): Promise<PickedDocument[] | null>;
  /**
   * Copies a picked file into the app's own store. A pick's address is good for this run only, the
   * one that comes back also for later ones, until it is forgotten.
   */
  keep(picked: { uri: string; name?: string; fileName?: string }): Promise<string>;
  forget(uri: string): Promise<void>;
  /** Forgets every kept file. */
  forgetAll(): Promise<void>;
  /** The bytes of a picked, a kept or a server's file. Rejects with a text for the seller. */
  read(uri: string): Promise<Blob>;
  /** Where a view of this run finds the file. */
  locate(uri: string): Promise<string>;
  /** Shows a file of the device outside the app. */
  openExternal(uri: string): Promise<void>;
  /**
   * Copies a file of the device into the download folder and gives the copy's address. An iPhone has
   * no such folder: there the file stays, to be opened.
   */
  toDownloads(uri: string, name: string): Promise<string>;
  /** Draws a page, without running its scripts, and gives the PDF's address. */
  htmlToPdf(page: { html: string; name: string }): Promise<string>;
  /**
   * The same with a file of the server, by its whole address. `isWanted` is asked once it has come: one
   * that was cancelled meanwhile isn't saved, and rejects.
   */
  download(file: { url: string; name: string; isWanted?: () => boolean }): Promise<string>;
};

const KEPT = 'kept://';

export const isKept = (uri: string) => uri.startsWith(KEPT);

/** Of the name only its ending stays, which tells the type: Android's uploads find no encoded names. */
export const keptAddress = (id: string, name: string) =>
  `${KEPT}${id}/file${/\.[a-z\d]+$/i.exec(name)?.[0] ?? ''}`;

/**
 * Names come from the server and from messages too: none may lead to another folder, and Android
 * takes no address with brackets.
 */
export function safeFileName(name: string): string {
  const safe = name
    // oxlint-disable-next-line no-control-regex
    .replaceAll(/[/\\:*?"<>|[\]\u0000-\u001F\u007F]/g, '-')
    .replace(/^\.+$/, '-');
  return safe || 'file';
}

export const fileGone = () => new UserError('File tidak ditemukan, silakan pilih ulang.');
export const fileUnwanted = () => new UserError('Unduhan dibatalkan.');
export const fileUnreadable = () => new UserError('File tidak dapat dimuat.');
