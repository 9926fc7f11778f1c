const LABELS: Record<number, string> = {
  1: 'Sangat Tidak Puas',
  2: 'Tidak Puas',
  3: 'Cukup',
  4: 'Puas',
};

/** How satisfied buyers are who give so many stars. It reads them unrounded. */
export const renderRatingText = (stars = 0) => LABELS[Math.floor(stars)] ?? 'Sangat Puas';
