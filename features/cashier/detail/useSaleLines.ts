import { useState } from 'react';
import { useOnFocus } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { selectLinesOf } from '../selectors';
import { getDetailOrderOffline } from '../store/orders';

/** The lines of a sale, loaded again each time its screen comes into view. */
export function useSaleLines(invoice_number: string | undefined) {
  const dispatch = useAppDispatch();
  const lines = useAppSelector(selectLinesOf(invoice_number));
  const [failure, setFailure] = useState<string>();
  async function load() {
    if (!invoice_number) return;
    setFailure(undefined);
    const outcome = await dispatch(getDetailOrderOffline(invoice_number));
    if (!outcome.ok && outcome.end !== 'outdated') setFailure(outcome.message);
  }
  useOnFocus(() => void load());
  // A sale without its number has nothing to wait for.
  return { lines: invoice_number ? lines : null, failure, load: () => void load() };
}
