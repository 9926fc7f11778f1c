import type { OrderStatus } from '../../services/types/order';

const NAMES: Readonly<Record<number, string>> = {
  3: 'Pesanan Baru',
  7: 'Pesanan Diterima',
  8: 'Pesanan Baru',
  18: 'Kirim Tagihan',
};

/** What histories and documents call a status. */
export const stepName = ({ id = 0, name = '' }: OrderStatus = {}) => NAMES[id] ?? name;

const GOOD = [
  'sent',
  'done',
  'received',
  'paid',
  'payment-processed',
  'payment-verified',
  'approved',
  'change-approved',
  'charge-accepted',
];
const BAD = ['rejected', 'canceled', 'expired', 'charge-rejected', 'rejected-by-vendor'];
const ALL_BAD = [...BAD, 'change-rejected', 'canceled-automatic'];

const colours =
  (good: readonly string[], bad: readonly string[]) =>
  ({ slug = '' }: OrderStatus = {}) => {
    if (good.includes(slug)) return 'success';
    return bad.includes(slug) ? 'rejected' : '';
  };

/** The colour of a status is not quite the same in each view. */
export const stepColour = {
  detail: colours([...GOOD, 'processed'], ALL_BAD),
  history: colours(GOOD, ALL_BAD),
  salesOrder: colours(GOOD, BAD),
};
