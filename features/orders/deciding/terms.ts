import type { TrxTermPayment } from '../../../components/orders/ModalTrxTerm';
import type { TransactionOrder } from '../../../services/types/order';

type Terms = { kind: TrxTermPayment; flag: string };

const KKI: Terms = { kind: 'KKI', flag: 'kki_payment_modal' };
const CC: Terms = { kind: 'CC', flag: 'cc_payment_modal' };

/** The terms that a payment method's fee has, with the flag of a seller who has agreed to them. */
export function termsOf(method: string | undefined, { users }: TransactionOrder) {
  if (method === 'GPN') return KKI;
  return method === 'CARD' && users?.buyer?.type !== 'retail' ? CC : undefined;
}
