/*
 * Defines the actions for loading the list of credit terms.
 */
import { requestActions } from '../../core/state/requestActions';
import type { PaymentDueDate } from '../../services/types/settings';

export const GET_PAYMENT_DUE_DATE = requestActions<PaymentDueDate[]>()('GET_PAYMENT_DUE_DATE');
