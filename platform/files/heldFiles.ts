/** The files of this run of the page, by the addresses under which views find them. */
const held = new Map<string, Blob>();

export function holdFile(file: Blob): string {
  const hasPage = typeof document !== 'undefined';
  const uri = hasPage ? URL.createObjectURL(file) : `blob:${held.size + 1}`;
  held.set(uri, file);
  return uri;
}

export const heldFile = (uri: string) => held.get(uri);
