/*
 * Defines the actions through which the list of signable orders is loaded and emptied.
 */
import { recordActions } from '../../core/state/requestActions';
import type { EsignOrders } from '../../services/types/esign';

export const GET_ESIGN_ORDERS = recordActions<EsignOrders>()('GET_ESIGN_ORDERS');
