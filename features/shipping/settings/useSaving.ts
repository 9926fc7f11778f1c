import { useActivatePickupShipment } from '../../../components/shipping/requests';
import { useAppDispatch } from '../../../core/state/appState';
import { tellFailure } from '../../../core/state/makeSure';
import type { Outcome } from '../../../core/state/outcome';
import { useChange } from '../../../core/state/useChange';
import type { SelfShipmentSettings, ShipmentUpdate } from '../../../services/types/shipping';
import { putSelfShipment, putShipment } from '../actions';
import { WHERE } from '../lookUps';

const SETTINGS = { name: 'Pengaturan pengiriman', where: WHERE };

/** Stores how the store lets its goods be sent. */
export function useSaving() {
  const dispatch = useAppDispatch();
  const { activatePickupShipmentSend } = useActivatePickupShipment();
  const places = useChange();
  const couriers = useChange();

  return {
    isSwitching: places.isBusy,
    isSaving: couriers.isBusy,
    /** Whether buyers may fetch their goods; the others wait until it is stored. */
    async switchPickup(id: string, is_active: boolean) {
      const outcome = await places.change({
        ...SETTINGS,
        about: 'pickup switch',
        send: () => activatePickupShipmentSend(id, { is_active }),
      });
      tellFailure(outcome);
      return outcome.ok;
    },
    /** Both at once; one that is refused tells more than one without an answer. */
    saveCouriers: (update: ShipmentUpdate, own: SelfShipmentSettings) =>
      couriers.change({
        ...SETTINGS,
        about: 'couriers',
        async send(): Promise<Outcome> {
          const outcomes = await Promise.all([
            dispatch(putShipment(update)),
            dispatch(putSelfShipment(own)),
          ]);
          const failures = outcomes.filter(({ ok }) => !ok);
          return failures.find(({ end }) => end === 'refused') ?? failures.at(-1) ?? outcomes[0];
        },
      }),
  };
}
