/*
 * Loads either an order's service types or the couriers of one service type, and keeps the marked
 * row and the search text for a picker. The first render and each new `serviceType` start a load,
 * whose rows are numbered and put in `found`; the search then derives `data` from them. A failed
 * load goes to `tellFailure` and leaves `found` as it was. Marking a row only changes `selected`;
 * the parent hears of it when `handleSubmit` passes the entry to `onSubmit`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { analyticsShipSubs } from '../../core/reporting/analytics';
import { loadGuard } from '../../core/state/loadGuard';
import { tellFailure } from '../../core/state/makeSure';
import type { CourierPrice, ShipmentServiceType } from '../../services/types/courierOffers';
import { useMarked } from '../choices/useMarked';
import { useGetShipmentServiceType, useGetShipmentSubscription } from './requests';

/** A service type or a courier, by its place in the list. A chosen courier says what it gains. */
export type ShipmentEntry = ShipmentServiceType &
  CourierPrice & { id?: number; name?: string; description?: string; diffStatus?: string };

export type ShipmentPickerProps = {
  /** "shipment-service" lists the order's service types, any other the couriers of `serviceType`. */
  type?: string;
  invoiceNumber?: string;
  serviceType?: string;
  value?: ShipmentEntry | null;
  /** The seller pays the courier itself: prices gain and lose nothing. */
  isTempo?: boolean;
  /** The seller will bring the goods. */
  onSelfKurir?: () => void;
};

type ModalProps = ShipmentPickerProps & {
  visible?: boolean;
  /**
   * Called with the marked entry only; a submit with nothing marked ends before it.
   */
  onSubmit?: (entry: ShipmentEntry) => void;
};

/**
 * Replaced as a whole by an answer, so a list of service types, which brings no cost, also clears
 * the cost of an earlier courier list.
 */
type Found = { entries: ShipmentEntry[]; shippingCost?: number };

/**
 * Ids are places in the full list, from 1, given before the search filters: the third row keeps id
 * 3 even when it is the only match. `id` and `name` come after the spread, so they win over fields
 * of the same name in the reply. No list gives an empty one.
 */
const numbered = <Entry extends object>(
  entries: Entry[] | undefined,
  nameOf: (entry: Entry) => string | undefined,
) => (entries ?? []).map((entry, index) => ({ ...entry, id: index + 1, name: nameOf(entry) }));

/**
 * For event names: "Same Day" becomes "Same-Day", and a missing text an empty string.
 */
const dashed = (text = '') => text.replaceAll(' ', '-');

/** What the shipment subscription offers for an order, and the row that is marked. */
export function useModalShipmentCourier(props: ModalProps) {
  const { type, visible = false, invoiceNumber, serviceType, value, isTempo, onSubmit } = props;
  const isServiceType = type === 'shipment-service';
  const { getShipmentServiceType, getShipmentServiceTypeLoad } = useGetShipmentServiceType();
  const { getShipmentSubscription, getShipmentSubscriptionLoad } = useGetShipmentSubscription();
  const [found, setFound] = useState<Found>({ entries: [] });
  // The function itself is the initializer, so one guard lasts for the component's life and all
  // loads ask the same one.
  const [loads] = useState(loadGuard);
  const [selected, setSelected] = useMarked(visible, value);
  const [search, setSearch] = useState('');

  // `service_type_code` matters only for couriers; the service types are asked for by invoice
  // number alone.
  async function load(service_type_code?: string) {
    const isLatest = loads.begin();
    const show = (answer: Found) => {
      // Asked once the answer is in, not when the load starts, so that a slow answer can't replace
      // the rows of a load begun after it.
      if (isLatest()) setFound(answer);
    };
    if (isServiceType) {
      const outcome = await getShipmentServiceTypeLoad(invoiceNumber);
      if (!outcome.ok) return tellFailure(outcome);
      const { data: types } = outcome.reply;
      if (!types?.length) analyticsShipSubs('m_ss_2_layanan_not_found');
      return show({ entries: numbered(types, (entry) => entry.service_type_name) });
    }
    const outcome = await getShipmentSubscriptionLoad(invoiceNumber, { service_type_code });
    if (!outcome.ok) return tellFailure(outcome);
    // A reply without `data` gives no rows and no shipping cost.
    const { shipments, shipping_cost: shippingCost } = outcome.reply.data ?? {};
    return show({ entries: numbered(shipments, (entry) => entry.courier_name), shippingCost });
  }
  // Lets the effect read the present `type` and `invoiceNumber` while it depends on `serviceType`
  // alone; a change of those two by itself starts no load.
  const loadFor = useEffectEvent(load);
  useEffect(() => void loadFor(serviceType), [serviceType]);

  // An empty search leaves every row. Upper and lower case are alike, so "reg" finds "Reguler"; a
  // row without a name stays only while the search is empty.
  const data = found.entries.filter(({ name = '' }) =>
    name.toLowerCase().includes(search.toLowerCase()),
  );

  // A courier whose gap is 0 or missing reports nothing. With a gap of 1500, "Kurir A" sends
  // `m_ss_2_sel_eks_Kurir-A_untung`, with -500 the ending is `_kurang`, and with `isTempo` there
  // is no ending.
  function report({ name, service_type_name, price_gap = 0 }: ShipmentEntry) {
    if (isServiceType) analyticsShipSubs(`m_ss_2_sel_layanan_${dashed(service_type_name)}`);
    else if (price_gap !== 0) {
      const outcome = price_gap > 0 ? '_untung' : '_kurang';
      analyticsShipSubs(`m_ss_2_sel_eks_${dashed(name)}${isTempo ? '' : outcome}`);
    }
  }

  return {
    isServiceType,
    state: isServiceType ? getShipmentServiceType : getShipmentSubscription,
    entries: found.entries,
    /** Those that the search leaves. */
    data,
    shippingCost: found.shippingCost,
    selected,
    search,
    action: {
      handleSelectChange(entry: ShipmentEntry) {
        // Pressing the marked row takes the mark back and reports nothing. Ids are compared
        // because each load builds new entry objects.
        if (entry.id === selected?.id) return setSelected(undefined);
        report(entry);
        return setSelected(entry);
      },
      handleSubmit() {
        if (!selected) return;
        analyticsShipSubs(`m_ss_2_click_btn_gunakan_ekspedisi_${isServiceType ? 1 : 2}`);
        const { price_gap = 0 } = selected;
        if (!isServiceType && price_gap > 0) analyticsShipSubs('m_ss_2_display_keuntungan');
        if (!isServiceType && price_gap < 0) analyticsShipSubs('m_ss_2_display_selisih');
        onSubmit?.(selected);
      },
      onSearchData: setSearch,
      onFocus: () => analyticsShipSubs('m_ss_2_click_search_box'),
      onBlur() {
        // Counts the rows that the search leaves. When there are none, this event goes out first
        // and the searched text still follows.
        if (data.length === 0) analyticsShipSubs('m_ss_2_ekspedisi_not_found');
        analyticsShipSubs(`m_ss_2_input_search_box_${dashed(search)}`);
      },
      // Repeats the load for the same service type. It calls `load` itself, since an effect event
      // may be called only from effects.
      onErrorFetchAPI: () => void load(serviceType),
    },
  };
}
