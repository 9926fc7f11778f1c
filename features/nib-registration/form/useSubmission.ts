import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { showSnackbar } from '../../../foundation/notices';
import type { NibSubmissionBody } from '../../../services/types/nib';
import { postRegisterNib, updateRegisterNib } from '../actions';
import { selectIsSendingNib } from '../selectors';

/** While the dialog goes away. */
const LEAVING_MS = 500;

/** The application's way from "Simpan" to its detail page. */
export function useSubmission(isRevision: boolean) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const isFocused = useIsFocused();
  const isSending = useAppSelector(selectIsSendingNib);
  const [stage, setStage] = useState<'typing' | 'asking' | 'sent' | 'leaving'>('typing');

  const showDetail = useEffectEvent(() => nav.replace('register-nib-detail'));
  useEffect(() => {
    // It would take the place of whatever covers the form.
    if (stage !== 'leaving' || !isFocused) return undefined;
    const timer = setTimeout(showDetail, LEAVING_MS);
    return () => clearTimeout(timer);
  }, [stage, isFocused]);

  async function send(body: NibSubmissionBody) {
    setStage('typing');
    const outcome = await dispatch(isRevision ? updateRegisterNib(body) : postRegisterNib(body));
    if (outcome.ok) setStage('sent');
    else if (!outcome.isOutdated) showSnackbar({ text: outcome.message, isError: true });
  }

  return {
    isSending,
    isAsking: isFocused && stage === 'asking',
    isSent: isFocused && stage === 'sent',
    askFirst: () => setStage('asking'),
    cancel: () => setStage('typing'),
    send: (body: NibSubmissionBody) => void send(body),
    finish: () => setStage('leaving'),
  };
}
