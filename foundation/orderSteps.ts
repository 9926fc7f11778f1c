/**
 * What shows the status of an order: the heading and the history of its page, its card in the list,
 * the page of its steps alone, the sales order and the invoice.
 */
type View = 'heading' | 'steps' | 'card' | 'history' | 'salesOrder' | 'invoice';
/**
 * Every view is optional, and a key set to undefined counts the same as a missing one: both
 * lookups below use ??, so either way the fallback applies. Entries rely on this to take a single
 * view back out of a spread.
 */
type Views<Value> = { [Name in View]?: Value };

/**
 * Gives all six views one value. Keys written after the spread win, so exceptions must follow it:
 * status 18 reads "Kirim Tagihan" everywhere but in its heading. The const type parameter keeps
 * 'success' a literal type instead of widening it to string, which the colour table needs.
 */
const everywhere = <const Value>(value: Value) => ({
  heading: value,
  steps: value,
  card: value,
  history: value,
  salesOrder: value,
  invoice: value,
});

/** A view without a name here takes the one that the marketplace sends, as `name` has it. */
const NAMES: Readonly<Record<number, { slug?: string; name?: string } & Views<string>>> = {
  1: { slug: 'created', name: 'Pesanan Dibuat' },
  2: { slug: 'waiting-approval', name: 'Menunggu Persetujuan' },
  3: { slug: 'approved', name: 'Disetujui', ...everywhere('Pesanan Baru'), invoice: undefined },
  4: { slug: 'rejected', name: 'Ditolak' },
  5: { slug: 'processed', name: 'Diproses Penjual', heading: 'Diproses', card: 'Diproses' },
  6: { slug: 'sent', name: 'Dikirim', heading: 'Dikirim' },
  7: { slug: 'received', name: 'Diterima', ...everywhere('Pesanan Diterima') },
  8: { slug: 'paid', name: 'Dibayar', ...everywhere('Pesanan Baru') },
  9: { slug: 'canceled', name: 'Dibatalkan', heading: 'Dibatalkan Pembeli' },
  10: { slug: 'rejected-by-vendor', name: 'Ditolak Penjual', heading: 'Pesanan Ditolak' },
  11: { slug: 'done', name: 'Selesai', heading: 'Selesai' },
  12: { slug: 'revised', name: 'Revisi' },
  13: { slug: 'cc-pending-settlement', name: 'Menunggu Pembayaran Kartu Kredit' },
  14: { slug: 'payment-code-pending', name: 'Menunggu Pembayaran Payment Code' },
  15: { slug: 'expired', name: 'Expired' },
  16: { slug: 'complaint', name: 'Komplain' },
  17: { slug: 'complain-resolved', name: 'Komplain Selesai' },
  18: {
    slug: 'charged',
    name: 'Tagihan Dikirim',
    ...everywhere('Kirim Tagihan'),
    heading: 'Penagihan ke Pembeli',
  },
  19: { slug: 'charge-accepted', name: 'Tagihan Diterima' },
  20: { slug: 'payment-processed', name: 'Selesai', heading: 'Selesai' },
  21: {
    slug: 'payment-verified',
    name: 'Pembayaran Terverifikasi',
    heading: 'Pembayaran Terverifikasi',
  },
  22: { slug: 'request-receive', name: 'Permintaan Penerimaan' },
  23: { slug: 'prepaid-pending-payment', name: 'Menunggu Pembayaran' },
  24: {
    slug: 'postpaid-pending-payment',
    name: 'Menunggu Pembayaran',
    heading: 'Menunggu Pembayaran',
  },
  25: { slug: 'postpaid-paid', name: 'Dibayar' },
  26: { slug: 'payment-expired', name: 'Waktu Pembayaran Habis' },
  27: { slug: 'refund', name: 'Refund' },
  28: { slug: 'refunded', name: 'Refund Selesai' },
  29: { slug: 'charge-rejected', name: 'Tagihan Ditolak', heading: 'Tagihan Ditolak' },
  30: { slug: 'change-requested', name: 'Permintaan Perubahan', heading: 'Permintaan Perubahan' },
  31: { slug: 'change-approved', name: 'Perubahan Diterima', heading: 'Perubahan Diterima' },
  32: { slug: 'change-rejected', name: 'Perubahan Ditolak', heading: 'Perubahan Ditolak' },
  34: { heading: 'Dibatalkan Otomatis' },
  35: { heading: 'Permintaan Ulang Faktur Pajak' },
  36: { heading: 'Menunggu Diambil' },
  37: { heading: 'Siap Dikirim' },
  38: { heading: 'Dalam Pengiriman' },
  43: { heading: 'Diperiksa Pembeli' },
};

/**
 * One object shared by many slugs, so it must not be changed in place; an exception spreads it
 * into a new object first.
 */
const GOOD = everywhere('success');
/**
 * Shared in the same way: 'expired' copies it and drops the card, so an expired order is red in
 * five views and without a colour in the list.
 */
const BAD = everywhere('rejected');

/** By slug. A view without a colour here shows the status as one that goes on. */
const COLOURS: Readonly<Record<string, Views<'success' | 'rejected'>>> = {
  sent: GOOD,
  'on-sent': { card: 'success' },
  'ready-sent': { card: 'success' },
  done: GOOD,
  received: GOOD,
  paid: GOOD,
  'payment-processed': GOOD,
  'payment-verified': GOOD,
  approved: GOOD,
  'change-approved': GOOD,
  'charge-accepted': GOOD,
  processed: { card: 'success', steps: 'success' },
  rejected: BAD,
  canceled: BAD,
  'change-rejected': { ...BAD, salesOrder: undefined },
  'charge-rejected': BAD,
  'rejected-by-vendor': BAD,
  expired: { ...BAD, card: undefined },
  'canceled-automatic': { steps: 'rejected', history: 'rejected' },
};

/**
 * Names are found by id and colours by slug, so a status that lacks one of the two can still get
 * the other.
 */
type Status = { id?: number; name?: string; slug?: string };

/**
 * The table's text for the view wins over the name sent with the status, and the entry's own
 * `name` is not consulted. Id 6 with the name "X" reads "Dikirim" in the heading but "X" on a
 * card. An unknown id keeps the sent name, and with no name the result is ''. The defaults cover
 * undefined, not null.
 */
export const stepName = (view: View, { id = 0, name = '' }: Status = {}) =>
  NAMES[id]?.[view] ?? name;

/**
 * Gives '' for a missing slug, an unknown one, or a view without a colour: 'processed' is
 * 'success' on a card but '' in the heading.
 */
export const stepColour = (view: View, { slug = '' }: Status = {}) => COLOURS[slug]?.[view] ?? '';

/** The statuses that the server's numbers mean. */
export const statusArr = Object.entries(NAMES).flatMap(([id, { name, slug }]) =>
  name && slug ? [{ id: Number(id), name, slug }] : [],
);

/**
 * Derives the slug lists from the card colours, so they can't drift from what cards show.
 * 'expired' and 'canceled-automatic' have no card colour and land in neither list, though other
 * views show them as rejected.
 */
const onCards = (colour: 'success' | 'rejected'): readonly string[] =>
  Object.keys(COLOURS).filter((slug) => COLOURS[slug]?.card === colour);

/** Order-status slugs shown as a success. */
export const statusSuccessTrx = onCards('success');

/** Order-status slugs shown as an error. */
export const statusErrorTrx = onCards('rejected');
