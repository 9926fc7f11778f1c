/*
 * Lists the orders of the seed's seller in short form: state, buyer, age in days, goods, and
 * whatever else sets an order apart. Each entry passes through plan(), which takes the first four
 * by position and the rest as one object, and settles whether the tax invoice is there. The
 * entries hold no prices, dates or invoice numbers, just what these can be worked out from. The
 * type of the entries also serves other shops' orders, and the names of the table become a type of
 * their own.
 */
import type { BuyerKey } from './buyers.ts';
import type { COURIERS } from './couriers.ts';
import type { Fund } from './statuses.ts';
import type { PayoutOutcome } from './types.ts';

/**
 * Other shops may write these as plain literals, as smallShop.ts does. Such a literal doesn't pass
 * through plan(), so its taxed stays undefined even where it has a fund.
 */
export type Plan = {
  /**
   * A code from STATUSES in statuses.ts. The type is a plain number, so a wrong code isn't caught
   * here: statusOf(99) gives the name "Status 99" instead of throwing.
   */
  status: number;
  buyer: BuyerKey;
  /** How long ago it was made. */
  days: number;
  /** How many of which products, by the keys of the seed's lists of goods. */
  items: Readonly<Record<string, number>>;
  /** Days of credit; paid at once without. */
  term?: number;
  /**
   * Nothing is filled in when this is left out; plan() passes the gap on. In the table below, no
   * order with a term names a method.
   */
  method?: PaymentMethod;
  /**
   * Must be a key of COURIERS, so a new way of sending begins there. The table uses 'own', 'store'
   * and 'pos'.
   */
  courier?: keyof typeof COURIERS;
  /** Days left to send it, three unless said otherwise. */
  deadline?: number;
  /** The tax invoice is there. */
  taxed?: boolean;
  /**
   * One of the codes 61 to 65 in FUNDS. Giving it also makes plan() set taxed, unless the entry
   * says otherwise. The entries with a payout pair it with 62 while it runs and with 64 when it
   * failed.
   */
  fund?: Fund;
  /** How the income's payout went. */
  payout?: PayoutOutcome['code'];
  /**
   * The reason in somebody's words. The table gives it to refused bills and changes, to orders
   * canceled or rejected by hand, and to a tax invoice asked for again.
   */
  note?: string;
};

/**
 * Sales over the counter don't use these values: sales.ts has 'CASH' and the product code of its
 * QRIS constant instead.
 */
export type PaymentMethod = 'BANK_TRANSFER' | 'QRIS' | 'CARD' | 'GPN' | 'DANA';

/**
 * What plan() takes by position. Leaving these keys out of its last parameter keeps an entry from
 * giving them twice, where the later spread would win. A new required field of Plan has to join
 * them and get a parameter, as the empty default of that last parameter would no longer fit its
 * type.
 */
type Basics = Pick<Plan, 'status' | 'buyer' | 'days' | 'items'>;

/**
 * The spread comes last, so an explicit taxed beats the one derived from fund. Three cases:
 * payoutFailed has fund 64 and becomes taxed, paidUntaxed has no fund and gets false, and billed
 * has no fund but says taxed: true itself and keeps it. With the spread first, billed would end up
 * untaxed.
 */
const plan = (
  status: number,
  buyer: BuyerKey,
  days: number,
  items: Plan['items'],
  more: Omit<Plan, keyof Basics> = {},
): Plan => {
  // No income goes anywhere before its tax invoice is there.
  return { status, buyer, days, items, taxed: more.fund !== undefined, ...more };
};

/**
 * All orders of the seed's seller, from INV-0001 on, by the names under which tests ask for them:
 * `market.order('newTempo')`. New ones go to the end, as the numbers follow from the order.
 */
export const PLANS = {
  newByQris: plan(8, 'rina', 0.1, { 'kemeja-batik': 1 }, { method: 'QRIS' }),
  newTwoProducts: plan(8, 'rina', 0.4, { 'tas-pandan': 2, 'tempat-tisu': 1 }),
  newByCard: plan(8, 'cahaya', 0.8, { 'buku-agenda': 50 }, { method: 'CARD' }),
  newTempo: plan(3, 'energi', 1.2, { 'seragam-batik': 40 }, { term: 30 }),
  newService: plan(8, 'dinas', 1.5, { 'pelatihan-batik': 1 }),
  accepted: plan(5, 'cahaya', 2, { 'map-dokumen': 25 }),
  acceptedLate: plan(5, 'rina', 2.5, { 'kain-batik': 1 }, { deadline: 0.6 }),
  acceptedTempo: plan(5, 'dinas', 3, { 'buku-agenda': 100 }, { term: 45, courier: 'own' }),
  acceptedService: plan(5, 'energi', 4, { 'pelatihan-batik': 2 }, { term: 30 }),
  atPickup: plan(36, 'rina', 4, { 'tempat-tisu': 3 }, { courier: 'store' }),
  readyOwnCourier: plan(37, 'cahaya', 5, { 'seragam-batik': 20 }, { courier: 'own' }),
  ready: plan(37, 'rina', 5, { 'kemeja-batik': 2 }),
  onTheWay: plan(38, 'dinas', 7, { 'map-dokumen': 60 }, { courier: 'own' }),
  sent: plan(6, 'rina', 7, { 'tas-pandan': 1 }),
  serviceInspected: plan(43, 'cahaya', 8, { 'pelatihan-batik': 1 }),
  receivedTempo: plan(7, 'energi', 12, { 'buku-agenda': 300 }, { term: 30 }),
  receivedShortTempo: plan(7, 'cahaya', 10, { 'tempat-tisu': 40 }, { term: 14 }),
  billed: plan(18, 'dinas', 16, { 'seragam-batik': 75 }, { term: 45, taxed: true }),
  billRefused: plan(
    29,
    'energi',
    18,
    { 'map-dokumen': 80 },
    { term: 30, note: 'Nomor PO pada tagihan tidak sesuai' },
  ),
  awaitingPayment: plan(24, 'energi', 20, { 'kain-batik': 15 }, { term: 30, taxed: true }),
  paidUntaxed: plan(21, 'cahaya', 21, { 'seragam-batik': 10 }),
  payoutFailed: plan(
    21,
    'rina',
    22,
    { 'kain-batik': 2 },
    { fund: 64, payout: 'WRONG_BANK_ACCOUNT' },
  ),
  changeAsked: plan(30, 'dinas', 14, { 'buku-agenda': 120 }, { term: 30 }),
  taxInvoiceAsked: plan(
    35,
    'cahaya',
    24,
    { 'map-dokumen': 30 },
    { taxed: true, note: 'NPWP pembeli pada faktur pajak salah' },
  ),
  canceled: plan(9, 'rina', 15, { 'kemeja-batik': 1 }, { note: 'Salah ukuran' }),
  rejected: plan(10, 'rina', 17, { 'tas-pandan': 5 }, { note: 'Stok habis' }),
  canceledBySystem: plan(34, 'cahaya', 25, { 'tempat-tisu': 12 }),
  inBalance: plan(11, 'rina', 28, { 'kain-batik': 3 }, { fund: 61 }),
  inBalanceCompany: plan(11, 'cahaya', 30, { 'seragam-batik': 15 }, { fund: 61 }),
  inPayout: plan(11, 'cahaya', 33, { 'buku-agenda': 80 }, { fund: 62 }),
  balanceFailed: plan(11, 'rina', 36, { 'tas-pandan': 4 }, { fund: 63 }),
  paidOutTempo: plan(11, 'energi', 50, { 'seragam-batik': 60 }, { term: 30, fund: 65 }),
  paidOutService: plan(11, 'dinas', 65, { 'pelatihan-batik': 2 }, { term: 30, fund: 65 }),
  unpaid: plan(23, 'doni', 0.2, { 'kopi-gayo': 2 }),
  newByGpn: plan(8, 'cahaya', 0.3, { 'kertas-a4': 20 }, { method: 'GPN' }),
  newByWallet: plan(8, 'lestari', 0.5, { nastar: 2 }, { method: 'DANA' }),
  newByRetailCard: plan(8, 'doni', 0.6, { wajan: 1 }, { method: 'CARD' }),
  newOwnCourier: plan(8, 'griya', 0.7, { 'sabun-tangan': 12 }, { courier: 'own' }),
  newPostal: plan(8, 'lestari', 0.9, { selendang: 1 }, { courier: 'pos' }),
  newStorePickup: plan(8, 'rina', 1, { bakpia: 5 }, { courier: 'store' }),
  newGoodsAndService: plan(8, 'griya', 1.1, { 'kopi-toraja': 10, 'pelatihan-kopi': 1 }),
  newPreOrder: plan(8, 'kereta', 1.3, { 'plakat-kayu': 15 }),
  newServiceTempo: plan(3, 'puskesmas', 1.4, { 'bersih-kantor': 3 }, { term: 30 }),
  acceptedOwnCourier: plan(5, 'rina', 1.8, { 'kursi-rotan': 2 }, { courier: 'own' }),
  acceptedPostal: plan(5, 'doni', 2.2, { 'teh-melati': 4 }, { courier: 'pos' }),
  acceptedPreOrder: plan(5, 'griya', 3.5, { 'meja-kerja': 2 }, { deadline: 12 }),
  acceptedServicePaid: plan(5, 'cahaya', 3, { 'servis-ac': 8 }),
  readyPostal: plan(37, 'lestari', 4.5, { 'vas-gerabah': 2 }, { courier: 'pos' }),
  sentTempo: plan(6, 'kereta', 8, { 'rompi-proyek': 120 }, { term: 30 }),
  onTheWayPaid: plan(38, 'doni', 6, { 'rak-buku': 1 }, { courier: 'own' }),
  serviceInspectedTempo: plan(43, 'energi', 9, { 'pelatihan-excel': 2 }, { term: 30 }),
  received: plan(7, 'cahaya', 9, { 'helm-proyek': 40 }),
  receivedService: plan(7, 'griya', 11, { 'foto-produk': 1 }),
  receivedServiceTempo: plan(7, 'dinas', 13, { 'katering-rapat': 60 }, { term: 30 }),
  billedService: plan(18, 'kereta', 17, { 'dekorasi-acara': 1 }, { term: 30, taxed: true }),
  dueSoon: plan(24, 'griya', 12, { 'piring-rotan': 30 }, { term: 14, taxed: true }),
  changeAccepted: plan(31, 'puskesmas', 15, { 'kotak-p3k': 25 }, { term: 30 }),
  changeRefused: plan(
    32,
    'dinas',
    16,
    { 'buku-tulis': 60 },
    { term: 30, note: 'Pesanan dikenai PPN sesuai aturan' },
  ),
  paidTempo: plan(21, 'kereta', 35, { 'sepatu-safety': 30 }, { term: 30, fund: 61 }),
  payoutRunning: plan(21, 'cahaya', 26, { 'kursi-kantor': 4 }, { fund: 62, payout: 'PROCESSED' }),
  payoutBroken: plan(21, 'doni', 27, { 'lampu-meja': 2 }, { fund: 64, payout: 'GENERAL_ERROR' }),
  canceledTempo: plan(
    9,
    'dinas',
    19,
    { 'kertas-f4': 80 },
    { term: 30, note: 'Anggaran dialihkan' },
  ),
  processed: plan(20, 'energi', 48, { 'kaos-sablon': 150 }, { term: 30, fund: 65 }),
  paidOut: plan(11, 'lestari', 44, { 'set-mandi': 6 }, { fund: 65 }),
};

/**
 * A union of the literal names, which it stays as long as PLANS has no wider annotation. Declared
 * as Record<string, Plan>, the table would turn this into string, and a misspelled name would pass
 * the type check.
 */
export type PlanName = keyof typeof PLANS;
