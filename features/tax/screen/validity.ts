/** How long the certificate is good for: "warning" means four weeks at most. */
export type Validity = 'good' | 'warning' | 'bad';

/** Of a certificate with so many days left; one that doesn't say counts as good. */
export function validityOf(days: number | undefined): Validity {
  if (days === undefined || days > 28) return 'good';
  return days > 0 ? 'warning' : 'bad';
}

/** What the badge beside the certificate's last day says. */
export function timeLeft(days: number): string {
  if (days <= 0) return 'Habis Masa Berlaku';
  const weeks = Math.floor(days / 7);
  return weeks === 0 ? `${days} Hari Lagi` : `${weeks} Minggu Lagi`;
}
