/** A file as pickers and drafts keep it: an address that can be read later. */
export type FilePart = { uri: string; name: string; type: string };

/** The parts of a multipart body, in the order in which they are sent. */
export type Form = readonly (readonly [
  name: string,
  value: FilePart | string | number | boolean | null | undefined,
])[];
