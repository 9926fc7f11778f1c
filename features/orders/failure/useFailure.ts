import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { viewStore } from '../../../core/state/viewStore';
import { wait } from '../../../foundation/wait';
import type { TransactionOrder } from '../../../services/types/order';
import type { OrderHost, ScreenOfOrders } from '../flows.types';
import { tell } from '../tell';
import { failureText } from './failureText';

const AFTER_SHEET = 500;

export const createFailure = () => viewStore({ text: '', isOpen: false, isScreenThere: false });

/** Tells the seller that a deed was refused, also one who has left the screen meanwhile. */
export function useFailure({ name, reload }: ScreenOfOrders) {
  const isFocused = useIsFocused();
  const [failure] = useState(createFailure);
  useEffect(() => {
    failure.set({ isScreenThere: isFocused });
    return () => failure.set({ isScreenThere: false, isOpen: false });
  }, [failure, isFocused]);

  async function show(message: string, order: TransactionOrder) {
    await wait(AFTER_SHEET);
    if (name === 'list' || !failure.get().isScreenThere) return tell(failureText(message));
    failure.set({ text: failureText(message, order), isOpen: true });
  }
  const fail: OrderHost['fail'] = (message, order) => void show(message, order);
  return { fail, sheets: { failure, reload } };
}
