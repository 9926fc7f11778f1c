import { config, isTestBuild } from '../platform/app/config';
import type { PickedFile } from '../platform/files/files';
import type { FilePart } from '../platform/files/form';
import { asText } from './text';

const SIZE_UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB'];

export function bytesToSize(bytes: number): string {
  if (bytes === 0) return '0 Byte';
  let unit = 0;
  while (unit < SIZE_UNITS.length - 1 && bytes >= 1024 ** (unit + 1)) unit += 1;
  return `${Math.round(bytes / 1024 ** unit)} ${SIZE_UNITS[unit]}`;
}

/** The part after the last ".", in small letters; a name without one comes back whole. */
export function getExtFile(fileName: string): string {
  return fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase();
}

export function isDocumentType(fileName: string): boolean {
  return ['pdf', 'xlsx', 'xls', 'docx', 'doc'].includes(getExtFile(fileName));
}

/** The host of the development marketplace's files, which the build's own setting replaces. */
const SAMPLE_HOST = /^https?:\/\/files\.umkm\.example(?=\/)/;

/** The server stores picture addresses without their scheme. */
export function setImageUrl<Address extends string | null | undefined>(
  address: Address,
): Address | string {
  if (!address) return address;
  const url = /https?:\/\//.test(address) ? address : `https://${address}`;
  return isTestBuild ? url.replace(SAMPLE_HOST, config('FILES_ORIGIN')) : url;
}

/** A path of the app's own site, or an address of another kind than the web's. */
const WHOLE = /^(\/|(?!https?:)[a-z]+:(\/\/|[^/\d]))/i;

/** Where a file is: one that the server keeps, or one of the device or the app. */
export function fileUrl(stored: string): string {
  return WHOLE.test(stored) ? stored : setImageUrl(stored);
}

/** Whether a viewer shows it as a PDF. Scanners write the ending in capitals. */
export const isPdf = (address: string) => address.toLowerCase().includes('.pdf');

/** The name at the end of a file's address. */
export const fileNameIn = (address: string): string =>
  address
    .replace(/[?#].*$/s, '')
    .split('/')
    .at(-1) ?? '';

/** The payment gateway keeps each bank's logo as SVG and as PNG. */
export function convertBankLogoToPng(address: string): string {
  return address.replaceAll('svg', 'png');
}

/**
 * A record's stored file as the form's field shows it, under this name with the ending that it has
 * there; nothing for a record without one.
 */
export function storedAttachment(
  stored: string | null | undefined,
  name: string,
): PickedFile[] | null {
  if (!stored) return null;
  const ending = getExtFile(asText(stored).replace(/[?#].*$/s, '')).trim();
  const picture = `image/${['png', 'jpg', 'jpeg'].includes(ending) ? ending : ''}`;
  const type = ending === 'pdf' ? 'application/pdf' : picture;
  return [{ uri: fileUrl(stored), type, name: `${name}.${ending}` }];
}

/** A picked file as a form sends it. */
export function filePart({ uri, fileCopyUri, name, fileName, type }: PickedFile): FilePart {
  return { uri: fileCopyUri ?? uri, name: name ?? fileName ?? 'file', type: type ?? '' };
}

/**
 * The part of a form for a record's file; none while that is the stored one, which stays as it is.
 */
export function newFile(
  part: string,
  picked: readonly PickedFile[] | null,
  stored: string | null | undefined,
) {
  const [file] = picked ?? [];
  const isNew = file && file.uri !== (stored && fileUrl(stored));
  return isNew ? [[part, filePart(file)] as const] : [];
}
