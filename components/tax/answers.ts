/** What a cancellation reads while the buyer has yet to agree. */
export const PENDING = 'Pembatalan dalam proses.';

/** The refusal of a seller whose e-Faktur is off: it differs from others by its text alone. */
export const isSwitchedOff = (message: string) => message.includes('belum diaktifkan');

export const CANCELED = 'E-Faktur Berhasil Dibatalkan';
