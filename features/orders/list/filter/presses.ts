import type { FilterOption } from '../../../../foundation/constants/orders';
import { toDate, type Moment } from '../../../../foundation/dates';
import { logOption, logRange } from './events';
import { ticks, toggle } from './ticks';

/** What the presses in the filter change. Nothing is filtered until the seller confirms it. */
export function pressSort(title: string) {
  ticks.set({ sort: ticks.get().sort === title ? undefined : title });
  logOption(title);
}

export function pressCourier(title: string) {
  const { courier } = ticks.get();
  const others = courier.filter((other) => other !== title);
  ticks.set({ courier: others.length < courier.length ? others : [...others, title] });
  logOption(title);
}

export const pressOneOf =
  (kind: 'payment' | 'product', options: readonly FilterOption[]) => (title: string) => {
    ticks.set({ [kind]: toggle(options, ticks.get()[kind], title) });
    logOption(title);
  };

export function setRange(first: Moment, last: Moment) {
  const [start, end] = [toDate(first), toDate(last)];
  ticks.set({ start, end });
  if (start) logRange(start, end ?? start);
}
