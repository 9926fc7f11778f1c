import { setRegisterNibAddressData, setRegisterNibKbliData } from '../../foundation/lists';
import type { KbliEntry, NibRegion } from '../../services/types/nib';

export const GENDER_ENTRIES = [
  ['L', 'Laki-laki'],
  ['P', 'Perempuan'],
] as const;

/** A stored region as the pickers name it. */
export const regionChoice = (region?: NibRegion | null) =>
  setRegisterNibAddressData(region ? [region] : [])[0];

/** A stored business class as the pickers name it. */
export const classChoice = (entry?: KbliEntry | null) =>
  setRegisterNibKbliData(entry ? [entry] : [])[0];

export type RegionChoice = NonNullable<ReturnType<typeof regionChoice>>;
export type ClassChoice = NonNullable<ReturnType<typeof classChoice>>;
