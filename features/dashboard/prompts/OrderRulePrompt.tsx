import { useState } from 'react';
import { ModalOrderLimit } from '../../../components/dialogs/ModalOrderLimit';
import { usePromptQueue } from '../../../components/presenter/promptQueue';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { usePutProfileFlagging, useUserFlagging } from '../../../core/session/profile';
import { setModalSLAStatus, setModalSLAStatusNewUser } from '../../../core/session/signIn';
import { useAppDispatch } from '../../../core/state/appState';
import { noop } from '../../../foundation/values';
import { useReview } from './useReview';
import { useSettledTerms } from './useSettledTerms';

const SEEN = 'response_order';

/**
 * Explains the time limit for answering orders: after a sign-in, and until the seller has seen it.
 */
export function OrderRulePrompt() {
  const dispatch = useAppDispatch();
  const { checkFlag } = useUserFlagging();
  const { putProfileFlaggingService } = usePutProfileFlagging();
  const [isDue, setDue] = useState(false);
  // The profile knows of it only after its next load.
  const [isClosed, setClosed] = useState(false);

  const show = () => setDue(!isClosed && !checkFlag(SEEN));
  useSettledTerms(({ user, isNewSession }) => {
    if (FEATURE_FLAG.MODAL_SLA && isNewSession && user.seller?.npwp) show();
  });
  useReview(show);

  const close = () => {
    setDue(false);
    setClosed(true);
    dispatch(setModalSLAStatus(false));
    dispatch(setModalSLAStatusNewUser(false));
    // Without the mark it shows once more: no reason for a message.
    putProfileFlaggingService({ flagging: SEEN }).catch(noop);
  };
  return <ModalOrderLimit visible={usePromptQueue(isDue)} onClose={close} />;
}
