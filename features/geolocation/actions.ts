/*
 * Defines the actions that put a chosen point in the store and clear it again, with two functions
 * that build them; the point travels under `data`.
 */
import { createAction } from '@reduxjs/toolkit';
import type { HeldPoint } from './types';

export const ADDRESS_COORDINATE_STATUS = {
  SET: createAction<{ data: HeldPoint }>('ADDRESS_COORDINATE_SET'),
  RESET: createAction('ADDRESS_COORDINATE_RESET'),
};

export const setAddressCoordinate = (data: HeldPoint) => ADDRESS_COORDINATE_STATUS.SET({ data });
export const resetAddressCoordinate = () => ADDRESS_COORDINATE_STATUS.RESET();
