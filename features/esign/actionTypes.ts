import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../core/state/requestActions';
import type { EsignOrders } from '../../services/types/esign';

export const GET_ESIGN_ORDERS = {
  ...requestActions<EsignOrders>()('GET_ESIGN_ORDERS'),
  reset: createAction('GET_ESIGN_ORDERS_RESET'),
};
