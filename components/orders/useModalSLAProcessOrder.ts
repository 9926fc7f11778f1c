/*
 * Decides when a notice to the seller shows, and saves that it was acknowledged. The user flag
 * drives a delayed local state, which passes through the prompt queue before it becomes `visible`.
 */
import { useEffect, useState } from 'react';
import { getProfile, usePutProfileFlagging, useUserFlagging } from '../../core/session/profile';
import { useAppDispatch } from '../../core/state/appState';
import { setErrorMessage } from '../../foundation/errors';
import { showSnackbar } from '../../foundation/notices';
import { usePromptQueue } from '../presenter/promptQueue';

export const USER_FLAG = { SLA_PROCESS_ORDER: 'sla_process_order' } as const;

const SETTLE_MS = 500;

/** Shows the notice until the seller has acknowledged it; closed otherwise it comes back. */
export function useModalSLAProcessOrder() {
  const dispatch = useAppDispatch();
  const { checkFlag } = useUserFlagging();
  const { putProfileFlagging, putProfileFlaggingService } = usePutProfileFlagging();
  const [isDue, setDue] = useState(false);
  const isRead = checkFlag(USER_FLAG.SLA_PROCESS_ORDER);

  useEffect(() => {
    // A change of the flag restarts the wait, so a flag that turns true within the first 500 ms
    // keeps the notice from showing at all.
    const timer = setTimeout(() => setDue(!isRead), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isRead]);

  const close = () => setDue(false);
  const onSubmit = async () => {
    try {
      // If this throws, the two steps after it are skipped: the notice stays open and can be
      // submitted again.
      await putProfileFlaggingService({ flagging: USER_FLAG.SLA_PROCESS_ORDER });
      void dispatch(getProfile());
      close();
    } catch (error) {
      showSnackbar({ text: setErrorMessage(error) });
    }
  };
  return {
    visible: usePromptQueue(isDue),
    isLoading: putProfileFlagging.isLoading,
    action: { close, onSubmit },
  };
}
