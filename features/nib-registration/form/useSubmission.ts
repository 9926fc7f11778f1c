/*
 * Leads an application through its stages: typing, asking, sent and leaving. `send` notes the
 * stored status, sends, and can look for a changed status to learn whether the application
 * arrived. Success opens the closing dialog, and finishing that leads to the detail page.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { dataOf, lookFor } from '../../../core/state/makeSure';
import { neverRefused } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { useChange } from '../../../core/state/useChange';
import { showSnackbar } from '../../../foundation/notices';
import { asText } from '../../../foundation/text';
import { after } from '../../../foundation/wait';
import { PROFILE } from '../../../services/profile';
import type { NibSubmissionBody } from '../../../services/types/nib';
import { postRegisterNib, updateRegisterNib } from '../actions';
import { selectIsSendingNib } from '../selectors';

/** How far the seller's application is; "-" for none. */
const loadStatus = () =>
  lookFor(ask(PROFILE.getRegisterNib, neverRefused), (stored) => asText(stored?.status) || '-');

/** While the dialog goes away. */
const LEAVING_MS = 500;

/** The application's way from "Simpan" to its detail page. */
export function useSubmission(isRevision: boolean) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const isFocused = useIsFocused();
  const isSending = useAppSelector(selectIsSendingNib);
  const { isBusy, change } = useChange();
  // One stage instead of several flags, so the question and the success message can't both be
  // open.
  const [stage, setStage] = useState<'typing' | 'asking' | 'sent' | 'leaving'>('typing');

  const showDetail = useEffectEvent(() => nav.replace('register-nib-detail'));
  useEffect(() => {
    // What `after` returns becomes the effect's cleanup.
    return stage === 'leaving' ? after(LEAVING_MS, showDetail) : undefined;
  }, [stage]);

  async function send(body: NibSubmissionBody) {
    // Closes the question before the call starts.
    setStage('typing');
    const outcome = await change({
      about: isRevision ? 'revised licence application' : 'licence application',
      name: 'Pengajuan NIB',
      done: 'dikirim',
      where: 'Periksa "Pendaftaran NIB"',
      entered: body,
      // The status to compare with later. For a first application it is "-", so any stored status
      // counts as a change; a revision that still reads "Ditolak" doesn't.
      before: () => dataOf(loadStatus()),
      sendOnce: () => dispatch(isRevision ? updateRegisterNib(body) : postRegisterNib(body)),
      // There is one application for each seller, which nobody else moves on from "Ditolak".
      find: (before) => lookFor(loadStatus(), (now) => now !== before),
    });
    // Otherwise the stage stays at typing, with the form still open. An outdated ending, or one
    // flagged `isAway`, shows no message.
    if (outcome.ok) setStage('sent');
    else if (outcome.end !== 'outdated' && !outcome.isAway) {
      showSnackbar({ text: outcome.message, isError: true });
    }
  }

  // The dialogs need focus as well as their stage: under another screen they hide, and they show
  // again on return because the stage is kept.
  return {
    isSending: isSending || isBusy,
    isAsking: isFocused && stage === 'asking',
    isSent: isFocused && stage === 'sent',
    askFirst: () => setStage('asking'),
    cancel: () => setStage('typing'),
    send: (body: NibSubmissionBody) => void send(body),
    // Hides the success dialog at once; the detail page follows after `LEAVING_MS`.
    finish: () => setStage('leaving'),
  };
}
