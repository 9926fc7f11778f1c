import { useRef } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { showSnackbar } from '../../foundation/notices';

/** Leaves the screen because its document can't be shown. One page can fail more than once. */
export function useLeaveUnreadable() {
  const nav = useNav();
  const hasLeft = useRef(false);
  return () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    nav.goBack();
    showSnackbar({ text: 'File tidak dapat dimuat.', duration: 'long' });
  };
}
