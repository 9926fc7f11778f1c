import { drawn } from '../files.ts';
import type { Financer, PoApplicationStatus } from './types.ts';

export const FINANCERS = [
  {
    slug: 'modal-nusantara',
    name: 'Modal Nusantara',
    type: 'konvensional',
    icon: drawn('logo-modal-nusantara.png'),
    plafon: 'Rp1.000.000 - Rp2.000.000.000',
    interest: '1,2% per bulan',
    tenor: '14 - 180 hari',
  },
  {
    slug: 'dana-cakrawala',
    name: 'Dana Cakrawala',
    type: 'konvensional',
    icon: drawn('logo-dana-cakrawala.png'),
    plafon: 'Rp1.000.000 - Rp500.000.000',
    interest: '1,5% per bulan',
    tenor: '14 - 90 hari',
    notes: 'Pencairan dalam satu hari kerja',
  },
  {
    slug: 'amanah-syariah',
    name: 'Amanah Syariah',
    type: 'syariah',
    icon: drawn('logo-amanah-syariah.png'),
    plafon: 'Rp2.000.000 - Rp1.000.000.000',
    interest: '1,1% per bulan',
    tenor: '14 - 120 hari',
  },
] satisfies Financer[];

/** In this order the app's filter numbers them from 7 on. */
export const STAGES = ['Diproses', 'Diterima', 'Ditolak', 'Dicairkan', 'Lunas'] as const;
type Stage = (typeof STAGES)[number];

export type Loan = {
  invoice_number: string;
  kind: 'invoice' | 'po';
  slug: string;
  stage: Stage;
  /** The buyer agrees to a loan against a purchase order. */
  application?: PoApplicationStatus;
  tenor: number;
  /** When it was asked for. */
  at: string;
  /** Newest first. */
  history: { created_at: string; status: string; notes: string }[];
  /** Why the buyer refused. */
  rejected_reason?: string;
  /** Somebody has decided on it since the seller's list was last loaded. */
  hasMoved?: boolean;
};

/** What a lender gives on an order's value. */
export const SHARE = 0.8;
