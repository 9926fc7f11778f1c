import type { Position } from '../../platform/maps/location.types';

/** A point, and its address when the map gave it. */
export type HeldPoint = Position & { places?: string | null };

/** The point that was last chosen on a map, for the screen that asked. 0/0: none is held. */
export type AddressCoordinateState = { value: HeldPoint; location: string | null };
