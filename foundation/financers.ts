/**
 * Picks financers out of a list and turns a status into the badge that stands for it. Both
 * selections compare by slug, keep the financers' own order and hand back the same objects; a
 * missing list counts as empty, so the caller gets an empty array and no null. The status
 * functions read two fixed tables and give null where there is no badge.
 */
type Slugged = { slug?: string | null };

/** The financers that are among the vendors. */
export function setFinancersData<Financer extends Slugged>(
  financers?: readonly Financer[] | null,
  vendors?: readonly Slugged[] | null,
): Financer[] {
  return (financers ?? []).filter(({ slug }) => vendors?.some((vendor) => vendor.slug === slug));
}

/**
 * The order of the slugs has no effect: with ['b', 'a'] and the financers a, b, c the result is a,
 * b.
 */
export function setCompareFinancersData<Financer extends Slugged>(
  financers?: readonly Financer[] | null,
  slugs?: readonly string[] | null,
): Financer[] {
  return (financers ?? []).filter(({ slug }) => slugs?.some((wanted) => wanted === slug));
}

/** The filter's choices, without the one financer that it never offers. */
export function setFinancersFilterData<Value, Label>(
  options?: readonly { value: Value; label: Label }[] | null,
): { id: Value; name: Label }[] {
  return (options ?? [])
    .filter(({ value }) => value !== 'koinworks')
    .map(({ value, label }) => ({ id: value, name: label }));
}

type StatusBadge = { color: string; backgroundColor: string; label: string };

const waiting = (label: string) => ({ label, color: '#F7931E', backgroundColor: '#FDE8D0' });
const good = (label: string) => ({ label, color: '#25974C', backgroundColor: '#DDF2E4' });

const FINANCING_BADGES: Readonly<Record<string, StatusBadge>> = {
  pending_buyer: waiting('Menunggu Persetujuan Pembeli'),
  pending_financier: good('Menunggu Proses Pengajuan'),
  approved_buyer: good('Disetujui oleh Pembeli'),
  rejected_buyer: { label: 'Ditolak Pembeli', color: '#EE3124', backgroundColor: '#FCD1CE' },
};

const REGISTRATION_BADGES: Readonly<Record<string, StatusBadge>> = {
  pending: waiting('Menunggu Registrasi Disetujui'),
  active: good('Registrasi Disetujui'),
  approved: good('Registrasi Disetujui'),
};

/**
 * 'pending' stands only in the registration table, so here it gives null.
 */
export function handleStatusPoFinancing(status: string | null | undefined): StatusBadge | null {
  return FINANCING_BADGES[status ?? ''] ?? null;
}

export function handleRegisterPo(status: string | null | undefined): StatusBadge | null {
  return REGISTRATION_BADGES[status ?? ''] ?? null;
}
