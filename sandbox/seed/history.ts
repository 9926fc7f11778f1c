/*
 * Rebuilds the log of an order from its plan, creation time and shipment. The usual route for
 * credit or direct payment is cut off at the order's status, or where a detour left it, and the
 * detour's own steps are added. The entries are spread evenly from creation to shortly before now
 * and returned newest first, below the payout entries if the plan has a payout.
 */
import { now } from '../clock.ts';
import { BUYERS } from './buyers.ts';
import { isCarried, isOwn } from './couriers.ts';
import type { Plan } from './plans.ts';
import { fundStatusOf, statusOf } from './statuses.ts';
import type { Shipment, TransactionLog } from './types.ts';

type Facts = { createdAt: string; isService: boolean; shipment: Shipment };

/** Where an order left the way that it goes without trouble, and by what. */
const DETOURS: Record<number, readonly [after: number, ...more: number[]]> = {
  9: [8],
  10: [8],
  20: [21],
  29: [18],
  30: [7],
  31: [7, 30],
  32: [7, 30],
  34: [8],
  35: [21],
};

/** What a buyer wants changed. */
export const WISH = 'Pesanan ini bebas PPN';

/** What an order has been through, newest first. */
export function historyOf(plan: Plan, { createdAt, isService, shipment }: Facts): TransactionLog[] {
  const sending = isService ? [43] : sendingOf(plan, shipment);
  const way = plan.term
    ? [1, 3, 5, ...sending, 7, 18, 24, 21, 11]
    : [1, 23, 8, 5, ...sending, 7, 21, 11];
  // Status 31 gives after 7 and more [30], so the route is cut at 7 and goes on with 30 and 31. A
  // status without a detour is its own end.
  const [after = plan.status, ...more] = DETOURS[plan.status] ?? [];
  // An order on credit is approved where another one is paid.
  const last = way.indexOf(after === 8 && plan.term ? 3 : after);
  // Status 24 without a term ends here, for example, as only the credit route holds it.
  if (last < 0) throw new Error(`An order of this kind never comes to status ${plan.status}`);
  const steps = [...way.slice(0, last + 1), ...more];
  if (after !== plan.status) steps.push(plan.status);

  const start = Date.parse(createdAt);
  // The one added keeps room after the last step for a payout. Four steps over 2.5 days lie half a
  // day apart, the last of them a day ago.
  const stride = (now() - start) / (steps.length + 1);
  const at = (index: number) => new Date(start + stride * index).toISOString();
  const logs = steps.map((id, index) => ({
    id: `log-${index + 1}`,
    status_id: id,
    status: statusOf(id),
    notes: (id === plan.status && plan.note) || (id === 30 ? WISH : ''),
    createdAt: at(index),
    user: whoMakes(id, plan, shipment),
  }));
  // One that failed was on its way before.
  const sent = payoutLog({ payout: 'PROCESSED' }, at(steps.length - 0.5));
  const end = payoutLog(plan, at(steps.length));
  const payouts = plan.payout === 'PROCESSED' ? [end] : [end, sent];
  return [...(plan.payout ? payouts : []), ...logs.toReversed()];
}

/**
 * Status 6 takes the place of 38, so that the route holds it and the search for it succeeds.
 */
function sendingOf({ status }: Plan, shipment: Shipment) {
  if (status === 6) return [37, 6];
  return isCarried(shipment) || isOwn(shipment) ? [37, 38] : [36];
}

function whoMakes(status: number, plan: Plan, shipment: Shipment) {
  // A carried 38 has to be caught here, before the seller's list, which holds 38 too.
  if (status === 6 || (status === 38 && isCarried(shipment))) return 'Kurir';
  if ([5, 10, 18, 31, 32, 36, 37, 38, 43].includes(status)) return 'Penjual';
  if ([11, 20, 21, 34].includes(status)) return 'Sistem';
  return BUYERS[plan.buyer].profile.name;
}

type Payout = Pick<Plan, 'fund' | 'payout'>;

const payoutLog = ({ fund = 62, payout }: Payout, createdAt: string): TransactionLog => ({
  id: `log-payout-${fund}`,
  status_id: fund,
  status: fundStatusOf(fund),
  notes: '',
  createdAt,
  user: 'Sistem',
  disbursement_status: { code: payout },
});
