/*
 * Keeps the text and open state of a failure dialog in a store made once for each mounted screen,
 * and decides for each refusal between that dialog and showMessage. The effect records whether the
 * screen has focus, show reads that record after a pause, and the returned sheets pass the store
 * on for rendering.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { reasonOr, type Failure } from '../../../core/state/outcome';
import { viewStore } from '../../../core/state/viewStore';
import { STEP } from '../../../foundation/orderStatus';
import { wait } from '../../../foundation/wait';
import type { TransactionOrder } from '../../../services/types/order';
import type { OrderHost, ScreenOfOrders } from '../flows.types';
import { showMessage } from '../showMessage';

const AFTER_SHEET = 500;
const NOT_BY_PHONE =
  'Terjadi kendala dalam proses unggah dokumen melalui mobile. Silahkan mengakses website untuk melanjutkan proses unggah dokumen.';

export const createFailure = () => viewStore({ text: '', isOpen: false, isScreenThere: false });

/** Shows why an action was refused, also to a seller who has left the screen meanwhile. */
export function useFailure({ name, reload }: ScreenOfOrders) {
  const isFocused = useIsFocused();
  const [failure] = useState(createFailure);
  useEffect(() => {
    failure.set({ isScreenThere: isFocused });
    // Runs on loss of focus and on unmount, so a dialog left open is not there when the seller
    // comes back.
    return () => failure.set({ isScreenThere: false, isOpen: false });
  }, [failure, isFocused]);

  async function show(reason: Failure, order: TransactionOrder) {
    // The focus is read after this wait, not before: a seller who leaves in the meantime gets the
    // message instead of a dialog.
    await wait(AFTER_SHEET);
    if (name === 'list' || !failure.get().isScreenThere) return showMessage(reason.message);
    const isUpload = order.status?.id === STEP.TAX_INVOICE_ASKED;
    failure.set({ text: isUpload ? reasonOr(reason, NOT_BY_PHONE) : reason.message, isOpen: true });
  }
  const fail: OrderHost['fail'] = (reason, order) => void show(reason, order);
  return { fail, sheets: { failure, reload } };
}
