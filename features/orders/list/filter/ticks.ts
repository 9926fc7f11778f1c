import { onSignOut } from '../../../../core/session/onSignOut';
import { viewStore } from '../../../../core/state/viewStore';
import {
  courierActive,
  paymentTypeTrx,
  productTypeTrx,
  sequenceArrTrx,
  type FilterOption,
} from '../../../../foundation/constants/orders';
import { formatDate } from '../../../../foundation/dates';
import type { FilterChoice } from '../../types';

type Titles = readonly string[];

const NONE = {
  sort: undefined as string | undefined,
  payment: [] as Titles,
  product: [] as Titles,
  courier: [] as Titles,
  start: null as Date | null,
  end: null as Date | null,
};

type Ticks = typeof NONE;

/** What is ticked in the filter. It is one for all lists, and outlives the tab as the filter does. */
export const ticks = viewStore(NONE);
export const clearTicks = () => ticks.set(NONE);
onSignOut(clearTicks);

/** What the store's couriers and the two that every store has add to a query. */
export const courierOptions = (couriers: readonly { courier_name?: string }[]): FilterOption[] =>
  couriers.length === 0
    ? []
    : [
        ...couriers.map(({ courier_name = '' }) => ({
          title: courier_name,
          param: { shipping_agency_name: courier_name },
          active: false,
        })),
        ...courierActive,
      ];

/**
 * After an option of a list was pressed that begins with "all": that one follows the others, and
 * they follow it.
 */
export function toggle(options: readonly FilterOption[], chosen: Titles, pressed: string): Titles {
  const [all = '', ...single] = options.map(({ title }) => title);
  const isOn = !chosen.includes(pressed);
  if (pressed === all) return isOn ? [all, ...single] : [];
  const rest = single.filter((title) => (title === pressed ? isOn : chosen.includes(title)));
  return rest.length > 1 ? [all, ...rest] : rest;
}

const first = (options: readonly FilterOption[], titles: Titles) =>
  options.filter(({ title }) => titles.includes(title)).slice(0, 1);

/** The choices that are submitted: of payments and products the first, of couriers all. */
export function choicesOf(chosen: Ticks, couriers: readonly FilterOption[]): FilterChoice[] {
  const agencies = couriers
    .filter(({ title }) => chosen.courier.includes(title))
    .map(({ param }) => param.shipping_agency_name);
  const [start, end] = [chosen.start, chosen.end ?? chosen.start].map((day) =>
    formatDate(day, 'YYYY-MM-DD'),
  );
  return [
    ...first(sequenceArrTrx, chosen.sort ? [chosen.sort] : []),
    ...first(paymentTypeTrx, chosen.payment),
    ...first(productTypeTrx, chosen.product),
    ...(agencies.length > 0
      ? [{ title: 'Shipment', param: { shipping_agency_name: agencies.join(',') }, active: true }]
      : []),
    // The marketplace takes the blank at the end.
    ...(start ? [{ param: { date_start: `${start} 00:00:00 ` } }] : []),
    ...(end ? [{ param: { date_end: `${end} 23:59:59 ` } }] : []),
  ];
}

/** The chosen days as the seller reads them. */
export function rangeLabel({ start, end }: Ticks) {
  if (!start || !end) return formatDate(start, 'YYYY-MM-DD');
  return `${formatDate(start, 'DD-MM-YYYY')} - ${formatDate(end, 'DD-MM-YYYY')}`;
}
