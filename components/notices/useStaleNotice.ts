import { useEffect } from 'react';
import { showSnackbar } from '../../foundation/notices';

/** Says why what shows couldn't be loaded again, and is old: for a screen that keeps it then. */
export function useStaleNotice(failure: string | undefined) {
  useEffect(() => {
    if (failure === undefined) return undefined;
    return showSnackbar({ text: failure, isMinor: true });
  }, [failure]);
}
