import { useState } from 'react';
import { analyticsShipSubs } from '../../core/reporting/analytics';
import { usePulled } from '../../core/state/usePulled';
import type { ShipmentPaymentMethod, ShipmentPaymentMethods } from '../../services/types/shipping';
import { useGetPaymentShipmentList } from './requests';

const GROUPS = ['virtual_account', 'e_wallet', 'credit_card', 'qris'] as const;

/** What the marketplace offers but the app has no way to pay with, by the name that sellers know. */
export const NOT_IN_APP: { [Key in (typeof GROUPS)[number]]?: string } = {
  e_wallet: 'e-wallet',
  credit_card: 'kartu',
};

type Group = { key: (typeof GROUPS)[number]; methods: ShipmentPaymentMethod[] };

/** In the order of the sheet, whatever the reply's. LinkAja is one of the e-wallets. */
const groupMethods = (all: ShipmentPaymentMethods): Group[] =>
  GROUPS.map((key) => ({
    key,
    methods: Object.entries(all)
      .filter(([name]) => (name === 'link_aja' ? 'e_wallet' : name) === key)
      .flatMap(([, methods]) => methods ?? []),
  })).filter(({ methods }) => methods.length > 0);

/** The ways to pay for a courier, and the one that the seller picks. */
export function usePaymentShipment() {
  const { getPaymentShipmentList, getPaymentShipmentListLoad: load } = useGetPaymentShipmentList();
  const [selected, setSelected] = useState<ShipmentPaymentMethod>({});
  // A failure shows in the list's place.
  const pulled = usePulled(load);

  function onPaymentSelect(method: ShipmentPaymentMethod) {
    if (method.productCode === selected.productCode) return setSelected({});
    analyticsShipSubs(`m_ss_4_sel_pay_${method.productCode ?? ''}`);
    setSelected(method);
  }

  const groups = groupMethods(getPaymentShipmentList.data);
  return {
    ...pulled,
    getPaymentShipmentList,
    groups,
    selected,
    canPay: groups.some(
      ({ key, methods }) =>
        !NOT_IN_APP[key] &&
        methods.some(({ productCode }) => productCode && productCode === selected.productCode),
    ),
    load: () => void load(),
    onPaymentSelect,
  };
}
