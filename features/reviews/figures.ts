const LABELS: Record<number, string> = {
  1: 'Sangat Tidak Puas',
  2: 'Tidak Puas',
  3: 'Cukup',
  4: 'Puas',
};

/** How satisfied buyers are who give so many stars. It reads them unrounded. */
export const renderRatingText = (stars = 0) => LABELS[Math.floor(stars)] ?? 'Sangat Puas';

/** With one decimal, the half upwards: 4.25 reads "4.3". */
export const oneDecimal = (stars = 0) => (Math.round(stars * 10) / 10).toFixed(1);
