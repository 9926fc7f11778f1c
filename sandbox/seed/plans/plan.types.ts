import type { BuyerKey } from '../buyers.ts';
import type { COURIERS } from '../couriers.ts';
import type { Fund } from '../statuses.ts';
import type { PayoutOutcome } from '../types.ts';

export type Plan = {
  status: number;
  buyer: BuyerKey;
  /** How long ago it was made. */
  days: number;
  /** How many of which products, by the keys of the seed's lists of goods. */
  items: Readonly<Record<string, number>>;
  /** Days of credit; paid at once without. */
  term?: number;
  method?: PaymentMethod;
  courier?: keyof typeof COURIERS;
  /** Days left to send it, three unless said otherwise. */
  deadline?: number;
  /** The tax invoice is there. */
  taxed?: boolean;
  fund?: Fund;
  /** How the income's payout went. */
  payout?: PayoutOutcome['code'];
  note?: string;
};

export type PaymentMethod = 'BANK_TRANSFER' | 'QRIS' | 'CARD' | 'GPN' | 'DANA';

/** By the names under which tests ask for them: `market.order('newTempo')`. */
export type Plans = Record<string, Plan>;
