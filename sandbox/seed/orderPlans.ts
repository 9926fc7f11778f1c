/*
 * Describes a seller's orders as plain data, without building them. Each plan names a status, a
 * buyer, an age in days and the items, and adds optional facts where its status calls for them,
 * such as a note on a refusal or the whereabouts of the income. Ages and deadlines are relative,
 * so the list holds no calendar dates that could grow stale. Statuses may repeat, to show the same
 * one with other buyers, terms or couriers.
 */
import type { BuyerKey } from './buyers.ts';
import type { Fund } from './statuses.ts';
import type { OrderChangeRequest } from './types.ts';

/**
 * The type doesn't tie the optional fields to a status, so the compiler accepts combinations that
 * make no sense together. In the list, changes go with status 30 alone, and a payout stands only
 * beside a fund.
 */
export type Plan = {
  /**
   * Any number compiles here, so a mistyped status isn't caught by the type.
   */
  status: number;
  /**
   * A key, not a display name; one that BuyerKey doesn't have fails to compile.
   */
  buyer: BuyerKey;
  /** How long ago it was made. */
  days: number;
  /**
   * Pairs keep their order, and one plan may have several: 2 of 'tas-pandan' and 1 of
   * 'tempat-tisu' make a single order. Neither the list nor a pair can be changed through this
   * type.
   */
  items: readonly (readonly [product: string, quantity: number])[];
  /** Days of credit; paid at once without. */
  term?: number;
  /**
   * Set on two of the plans with status 8, as 'QRIS' and 'CARD'. Being a plain string, it isn't
   * checked for spelling.
   */
  method?: string;
  /**
   * May be left out, even for goods. The plan with status 36 names 'store'; the ones that name
   * 'own' have status 5, 37 or 38.
   */
  courier?: 'kilat' | 'own' | 'store';
  /** Days left to send it, three unless said otherwise. */
  deadline?: number;
  /** The tax invoice is there. */
  taxed?: boolean;
  /**
   * Left out while there is no income to place. The plans with status 11 all have one, and so does
   * the one with status 21 whose payout failed.
   */
  fund?: Fund;
  /** Why the income couldn't be paid out. */
  payout?: string;
  /**
   * Free text on the plans with status 9, 10, 29 and 35, saying what was wrong.
   */
  note?: string;
  /**
   * The amounts are written out and not computed, so they must follow the items by hand. For 120
   * pieces the subtotal is 5,760,000, or 48,000 each; less the pph of 86,400, which is 1.5
   * percent, that leaves 5,673,600.
   */
  changes?: OrderChangeRequest;
};

/** The seller's orders, at least one in every status that the app knows. */
export const PLANS: Plan[] = [
  { status: 8, buyer: 'rina', days: 0.1, items: [['kemeja-batik', 1]], method: 'QRIS' },
  {
    status: 8,
    buyer: 'rina',
    days: 0.4,
    items: [
      ['tas-pandan', 2],
      ['tempat-tisu', 1],
    ],
  },
  { status: 8, buyer: 'cahaya', days: 0.8, items: [['buku-agenda', 50]], method: 'CARD' },
  { status: 3, buyer: 'energi', days: 1.2, items: [['seragam-batik', 40]], term: 30 },
  { status: 8, buyer: 'dinas', days: 1.5, items: [['pelatihan-batik', 1]] },
  { status: 5, buyer: 'cahaya', days: 2, items: [['map-dokumen', 25]] },
  { status: 5, buyer: 'rina', days: 2.5, items: [['kain-batik', 1]], deadline: 0.6 },
  { status: 5, buyer: 'dinas', days: 3, items: [['buku-agenda', 100]], term: 45, courier: 'own' },
  { status: 5, buyer: 'energi', days: 4, items: [['pelatihan-batik', 2]], term: 30 },
  { status: 36, buyer: 'rina', days: 4, items: [['tempat-tisu', 3]], courier: 'store' },
  { status: 37, buyer: 'cahaya', days: 5, items: [['seragam-batik', 20]], courier: 'own' },
  { status: 37, buyer: 'rina', days: 5, items: [['kemeja-batik', 2]] },
  { status: 38, buyer: 'dinas', days: 7, items: [['map-dokumen', 60]], courier: 'own' },
  { status: 6, buyer: 'rina', days: 7, items: [['tas-pandan', 1]] },
  { status: 43, buyer: 'cahaya', days: 8, items: [['pelatihan-batik', 1]] },
  { status: 7, buyer: 'energi', days: 12, items: [['buku-agenda', 300]], term: 30 },
  { status: 7, buyer: 'cahaya', days: 10, items: [['tempat-tisu', 40]], term: 14 },
  { status: 18, buyer: 'dinas', days: 16, items: [['seragam-batik', 75]], term: 45, taxed: true },
  {
    status: 29,
    buyer: 'energi',
    days: 18,
    items: [['map-dokumen', 80]],
    term: 30,
    note: 'Nomor PO pada tagihan tidak sesuai',
  },
  { status: 24, buyer: 'energi', days: 20, items: [['kain-batik', 15]], term: 30, taxed: true },
  { status: 21, buyer: 'cahaya', days: 21, items: [['seragam-batik', 10]] },
  {
    status: 21,
    buyer: 'rina',
    days: 22,
    items: [['kain-batik', 2]],
    taxed: true,
    fund: 64,
    payout: 'WRONG_BANK_ACCOUNT',
  },
  {
    status: 30,
    buyer: 'dinas',
    days: 14,
    items: [['buku-agenda', 120]],
    term: 30,
    changes: {
      old_data: { products: [{ ppn: true, pph_label: 'pph22' }] },
      requested_data: {
        price_subtotal_seller: 5_760_000,
        ppn: 0,
        pph: 86_400,
        price_grandtotal: 5_673_600,
        price_total_buyer: 5_784_000,
        products: [{ ppn: false, pph_label: 'pph22' }],
      },
    },
  },
  {
    status: 35,
    buyer: 'cahaya',
    days: 24,
    items: [['map-dokumen', 30]],
    taxed: true,
    note: 'NPWP pembeli pada faktur pajak salah',
  },
  { status: 9, buyer: 'rina', days: 15, items: [['kemeja-batik', 1]], note: 'Salah ukuran' },
  { status: 10, buyer: 'rina', days: 17, items: [['tas-pandan', 5]], note: 'Stok habis' },
  { status: 34, buyer: 'cahaya', days: 25, items: [['tempat-tisu', 12]] },
  { status: 11, buyer: 'rina', days: 28, items: [['kain-batik', 3]], taxed: true, fund: 61 },
  { status: 11, buyer: 'cahaya', days: 30, items: [['seragam-batik', 15]], taxed: true, fund: 61 },
  { status: 11, buyer: 'cahaya', days: 33, items: [['buku-agenda', 80]], taxed: true, fund: 62 },
  { status: 11, buyer: 'rina', days: 36, items: [['tas-pandan', 4]], taxed: true, fund: 63 },
  {
    status: 11,
    buyer: 'energi',
    days: 50,
    items: [['seragam-batik', 60]],
    term: 30,
    taxed: true,
    fund: 65,
  },
  {
    status: 11,
    buyer: 'dinas',
    days: 65,
    items: [['pelatihan-batik', 2]],
    term: 30,
    taxed: true,
    fund: 65,
  },
];
