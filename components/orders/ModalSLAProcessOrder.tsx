/*
 * Shows the rules for processing an order until the seller's profile carries the flag that he has
 * read them. The hook compares the flag with the profile, asks the prompt queue for a turn, and
 * saves the flag on submit; the component only connects this to ProcessRules.
 */
import { useEffect, useState } from 'react';
import { getProfile, usePutProfileFlagging, useUserFlagging } from '../../core/session/profile';
import { useAppDispatch } from '../../core/state/appState';
import { tellFailure } from '../../core/state/makeSure';
import { after } from '../../foundation/wait';
import { usePromptQueue } from '../presenter/promptQueue';
import { ProcessRules } from './ProcessRules';

/**
 * The same value is looked up in the profile and sent on submit; if the two differed, the notice
 * would keep coming back.
 */
export const USER_FLAG = { SLA_PROCESS_ORDER: 'sla_process_order' } as const;

const SETTLE_MS = 500;

/** Tells each seller once how long an accepted order may wait. It decides itself whether to show. */
export function ModalSLAProcessOrder() {
  const { visible, isLoading, action } = useModalSLAProcessOrder();
  return (
    <ProcessRules
      visible={visible}
      isLoading={isLoading}
      onClose={action.close}
      onSubmit={() => void action.onSubmit()}
    />
  );
}

/** Shows the notice until the seller has acknowledged it; closed otherwise it comes back. */
export function useModalSLAProcessOrder() {
  const dispatch = useAppDispatch();
  const { checkFlag } = useUserFlagging();
  const { putProfileFlagging, putProfileFlaggingSend } = usePutProfileFlagging();
  const [isDue, setDue] = useState(false);
  const isRead = checkFlag(USER_FLAG.SLA_PROCESS_ORDER);

  // Runs on mount and when the flag changes, not after close, so a dismissed notice stays away
  // until the next mount.
  useEffect(() => after(SETTLE_MS, () => setDue(!isRead)), [isRead]);

  const close = () => setDue(false);
  const onSubmit = async () => {
    const outcome = await putProfileFlaggingSend({ flagging: USER_FLAG.SLA_PROCESS_ORDER });
    // After a failure isDue stays true, and the seller can press again.
    if (!outcome.ok) return tellFailure(outcome);
    void dispatch(getProfile());
    close();
  };
  // Being due is only a request: the queue's answer decides whether it shows.
  return {
    visible: usePromptQueue(isDue),
    isLoading: putProfileFlagging.isLoading,
    action: { close, onSubmit },
  };
}
