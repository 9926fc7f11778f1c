import type { Finishing, OrderHost } from '../flows.types';
import { unbuilt } from '../unbuilt';

/** Finishes service orders with a note and files. */
export function useFinishing(_host: OrderHost): Finishing {
  return { start: unbuilt('Selesaikan Pekerjaan'), sheets: {} };
}
