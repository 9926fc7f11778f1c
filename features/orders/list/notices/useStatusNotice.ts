/*
 * Once the matching list is open and the flag is unset, a short wait starts, and then the notice
 * asks the prompt queue for its turn.
 */
import { useEffect, useState } from 'react';
import { usePromptQueue } from '../../../../components/presenter/promptQueue';
import { useUserFlagging } from '../../../../core/session/profile';
import { after } from '../../../../foundation/wait';
import type { OrderListKey } from '../useOrders';

const AFTER_CHIP = 350;
const ORDER_STATUS = 1;
const READY = 3;

/** Explains the steps of a delivery by own courier, once for each list, as `ModalShipmentInformation`. */
export function useStatusNotice({ type, status }: OrderListKey, isSelfShipment: boolean) {
  const { checkFlag } = useUserFlagging();
  // Undefined until the wait ends, then true, and false once closed; as it never returns to
  // undefined, the notice can't become due again while mounted.
  const [shown, setShown] = useState<boolean>();
  const isDue =
    shown === undefined &&
    type === ORDER_STATUS &&
    status === READY &&
    isSelfShipment &&
    !checkFlag('s_dlvr_stat_info');
  useEffect(() => (isDue ? after(AFTER_CHIP, () => setShown(true)) : undefined), [isDue]);
  return { visible: usePromptQueue(shown === true), onClose: () => setShown(false) };
}
