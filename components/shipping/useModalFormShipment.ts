import { useState } from 'react';
import { useOnOpen } from '../../core/navigation/useOnFocus';
import { analyticsShipSubs } from '../../core/reporting/analytics';
import { tellFailure } from '../../core/state/makeSure';
import { useViewStore, viewStore } from '../../core/state/viewStore';
import { showClosable } from '../../foundation/notices';
import type { ShipsubsCourier, ShipsubsService } from '../../services/types/courierOffers';
import { chooseService, isSameService, type ShipsubsChoice } from './choice';
import { useGetShipmentSubscriptionCouriers } from './requests';

type Choosing = {
  /** The open card's `courier_code`. */
  courierFocus: string | undefined;
  /** An empty record when none is chosen. */
  selectedCourier: ShipsubsService;
  /** The company in whose card the service was pressed, whichever card is open now. */
  company: ShipsubsCourier;
};

const NOTHING: Choosing = { courierFocus: undefined, selectedCourier: {}, company: {} };

/** The chosen service if it is one of this company; else an empty record. */
export const chosenOf = ({ company, selectedCourier }: Choosing, courier: ShipsubsCourier) =>
  company === courier ? selectedCourier : NOTHING.selectedCourier;

export type ChoosingStore = ReturnType<typeof createChoosing>;

/** Which card is open and what is chosen. Each card listens to its own part of it. */
function createChoosing() {
  const store = viewStore(NOTHING);
  return {
    ...store,
    onCourierFocus({ courier_code = '' }: ShipsubsCourier) {
      const isOpen = store.get().courierFocus === courier_code;
      store.set({ courierFocus: isOpen ? undefined : courier_code });
      if (isOpen) return;
      analyticsShipSubs(`m_ss_2_sel_eks_${courier_code}`);
      analyticsShipSubs('m_ss_2_click_drpdwn_pilih_ekspedisi');
    },
    /** Pressing the chosen service again takes it back. Another company's may have the same code. */
    onCourierSelect(company: ShipsubsCourier, service: ShipsubsService) {
      const isChosen = isSameService(service, chosenOf(store.get(), company));
      store.set(isChosen ? { selectedCourier: {} } : { selectedCourier: service, company });
    },
  };
}

type Options = {
  invoiceNumber: string;
  isTempo: boolean;
  onSubmit: (choice: ShipsubsChoice, shippingCost: number) => void;
};

/** The courier offers for one order, and the seller's choice among them. */
export function useModalFormShipment({ invoiceNumber, isTempo, onSubmit }: Options) {
  const request = useGetShipmentSubscriptionCouriers();
  const { getShipmentSubscriptionCouriers, getShipmentSubscriptionCouriersLoad } = request;
  const [choosing] = useState(createChoosing);
  const selectedCourier = useViewStore(choosing, (state) => state.selectedCourier);
  const { data } = getShipmentSubscriptionCouriers;

  const load = async () =>
    tellFailure(await getShipmentSubscriptionCouriersLoad(invoiceNumber), showClosable);
  useOnOpen(() => void load());

  function submit() {
    const { service_type_code = '', price_gap = 0 } = selectedCourier;
    const gap = isTempo ? '' : `_${price_gap}`;
    analyticsShipSubs(`m_ss_2_sel_${service_type_code}${gap}`);
    analyticsShipSubs('m_ss_2_click_btn_lanjutkan');
    onSubmit(chooseService(choosing.get().company, selectedCourier), data.shipping_cost ?? 0);
  }

  return {
    getShipmentSubscriptionCouriers,
    couriers: data.shipments,
    shippingCost: data.shipping_cost,
    choosing,
    selectedCourier,
    load: () => void load(),
    submit,
  };
}
