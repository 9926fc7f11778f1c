const SIZE_UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB'];

export function bytesToSize(bytes: number): string {
  if (bytes === 0) return '0 Byte';
  let unit = 0;
  while (unit < SIZE_UNITS.length - 1 && bytes >= 1024 ** (unit + 1)) unit += 1;
  return `${Math.round(bytes / 1024 ** unit)} ${SIZE_UNITS[unit]}`;
}

/** The part after the last "."; a name without one comes back whole. */
export function getExtFile(fileName: string): string {
  return fileName.slice(fileName.lastIndexOf('.') + 1);
}

export function isDocumentType(fileName: string): boolean {
  return ['pdf', 'xlsx', 'xls', 'docx', 'doc'].includes(getExtFile(fileName).toLowerCase());
}

/** The server stores picture addresses without their scheme. */
export function setImageUrl<Address extends string | null | undefined>(
  address: Address,
): Address | string {
  if (!address || /https?:\/\//.test(address)) return address;
  return `https://${address}`;
}

/** The payment gateway keeps each bank's logo as SVG and as PNG. */
export function convertBankLogoToPng(address: string): string {
  return address.replaceAll('svg', 'png');
}
