/*
 * Puts two modal notices over an order's page: one for a buyer of type klpd, one for a bill that
 * needs nothing more from the seller. Both components keep their own wish to show in state and
 * pass it through usePromptQueue, whose answer decides what is visible. The first judges while
 * rendering, as soon as it gets another order object; the second waits a moment once its condition
 * holds. Closing the first also records a flag.
 */
import { useEffect, useState } from 'react';
import { ModalInfoOrderComplete } from '../../../components/orders/ModalInfoOrderComplete';
import { ModalKlpd } from '../../../components/orders/ModalKlpd';
import { isTaxed } from '../../../components/orders/billOf';
import { usePromptQueue } from '../../../components/presenter/promptQueue';
import { useUserFlagging } from '../../../core/session/profile';
import { selectSeller } from '../../../core/session/selectors';
import { useTourEnd } from '../../../core/session/useTourEnd';
import { useAppSelector } from '../../../core/state/appState';
import { STEP } from '../../../foundation/orderStatus';
import { after } from '../../../foundation/wait';
import type { TransactionOrder } from '../../../services/types/order';
import { factsOf } from '../facts';

const KLPD_SEEN = 'modal_klpd_detail';
const SETTLE_MS = 350;

/** The two tell a seller once about orders of a kind. */
export function KlpdNotice({ order }: { order: TransactionOrder }) {
  const { checkFlag } = useUserFlagging();
  const { finish } = useTourEnd();
  const [isOpen, setOpen] = useState(false);
  const [judged, setJudged] = useState<TransactionOrder>();
  const toggle = () => setOpen(!isOpen);

  // State is set while rendering, so React renders again before its children do. Storing the
  // judged object ends the loop, and a reloaded order, being a new object, is judged again.
  if (order !== judged) {
    setJudged(order);
    const { users, status } = order;
    const isDue =
      users?.buyer?.type === 'klpd' && [STEP.BILLED, STEP.PAID].includes(status?.id ?? 0);
    if (isDue && !checkFlag(KLPD_SEEN)) toggle();
  }

  const close = () => {
    finish(KLPD_SEEN);
    toggle();
  };
  return <ModalKlpd visible={usePromptQueue(isOpen)} toggle={close} />;
}

export function AutomaticBillNotice({ order }: { order: TransactionOrder }) {
  const [isOpen, setOpen] = useState(false);
  // Strictly false: while the seller or the field is missing, the notice stays away.
  const isUnread = useAppSelector(
    (state) => selectSeller(state)?.flagging_seller_info === false && state.core.isSuccess === true,
  );
  const isPkp = useAppSelector((state) => Boolean(selectSeller(state)?.pkp_status));
  // Some orders still take a tax invoice from the seller; with the others nothing is left to do.
  const isDue =
    isUnread &&
    !factsOf(order).isRetailBuyer &&
    order.status?.id === (isTaxed(order, isPkp) ? STEP.RECEIVED : STEP.BILLED);

  // Depends on isDue alone, so a reload that leaves it true doesn't open a closed notice again.
  useEffect(() => (isDue ? after(SETTLE_MS, () => setOpen(true)) : undefined), [isDue]);
  return <ModalInfoOrderComplete visible={usePromptQueue(isOpen)} onClose={() => setOpen(false)} />;
}
