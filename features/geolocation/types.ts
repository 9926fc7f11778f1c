import type { Position } from '../../platform/maps/location.types';

/** A point, and its address where somebody knows one. */
export type HeldPoint = Position & { places?: string };

/** The point that was chosen on a map which no screen had opened. 0/0: none is held. */
export type AddressCoordinateState = { value: HeldPoint };
