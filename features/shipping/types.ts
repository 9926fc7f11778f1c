import type { Courier } from '../../services/types/shipping';

/** A courier company of the store, with what the seller has chosen of it. */
export type StoreCourier = Courier & {
  /** The codes of the chosen services. */
  value: string[];
  /** Its services are folded away. */
  isColapsed: boolean;
};
