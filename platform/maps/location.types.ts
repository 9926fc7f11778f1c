export type Position = { latitude: number; longitude: number };

type Wanted = {
  highAccuracy?: boolean;
  timeoutMs: number;
  /** A position that the device knows already will do when it isn't older. */
  maxAgeMs?: number;
};

export type Location = {
  /** Where the device is. Lets the system ask first; rejects with a text for the seller. */
  current(wanted: Wanted): Promise<Position>;
};

export const positionRefused = () => new Error('Izin akses lokasi belum diberikan.');
export const positionUnknown = () => new Error('Lokasi Anda tidak ditemukan, silakan coba lagi.');
