import { hasLayer } from '../../../components/presenter/layers';
import { NO_CHOICE } from '../../../components/shipping/choice';
import { viewStore } from '../../../core/state/viewStore';
import type { TransactionOrder } from '../../../services/types/order';
import type { ScreenOfOrders } from '../flows.types';

export type DeliveryType = 'pickup' | 'dropoff';

type Sheet = 'promotion' | 'courier' | 'pickup' | 'payment' | 'voucher' | 'failure' | 'busy';

const INITIAL = {
  sheet: undefined as Sheet | undefined,
  order: {} as TransactionOrder,
  /** The subscription's courier; without one the buyer's courier fetches the parcel. */
  dataShippingSubs: NO_CHOICE,
  /** What the buyer paid for shipping. */
  shippingCost: 0,
  deliveryType: 'pickup' as DeliveryType,
  /** Why the order couldn't be sent. */
  failure: '',
};

/** A sheet has left by then. */
export const PAUSE = 500;

/**
 * One order on its way through the sheets, of which one shows at a time. What was chosen for the
 * order before never reaches it: each start clears that.
 */
export function createFlow() {
  const state = viewStore(INITIAL);
  let timer: ReturnType<typeof setTimeout> | undefined;

  function show(sheet: Sheet | undefined) {
    clearTimeout(timer);
    state.set({ sheet });
  }

  /** Unless another sheet opens first. */
  function plan(next: () => void) {
    timer = setTimeout(next, PAUSE);
  }

  return {
    state,
    show,
    begin(order: TransactionOrder) {
      show(undefined);
      state.set({ ...INITIAL, order });
    },
    /** Closes the sheet; `next` follows once it has left. */
    leave(next?: Sheet | (() => void)) {
      show(undefined);
      if (next) plan(typeof next === 'string' ? () => show(next) : next);
    },
    /** Whether the seller has opened neither another order's sheets since nor others of the screen. */
    isWith({ invoice_number }: TransactionOrder) {
      const { sheet, order } = state.get();
      return order.invoice_number === invoice_number && (sheet !== undefined || !hasLayer());
    },
    /** The order list shows a spinner first. */
    openPickup(host: ScreenOfOrders) {
      show(host.name === 'list' ? 'busy' : 'pickup');
      if (host.name === 'list') plan(() => show('pickup'));
    },
    /** The handler of a sheet's button: a further press while the sheet leaves does nothing. */
    from:
      <Args extends unknown[]>(sheet: Sheet, act: (...args: Args) => void) =>
      (...args: Args) => {
        if (state.get().sheet === sheet) act(...args);
      },
  };
}

export type Flow = ReturnType<typeof createFlow>;
