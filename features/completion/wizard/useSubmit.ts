import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { useNav } from '../../../core/navigation/navigation';
import { getProfile, saveDraft } from '../../../core/session/profile';
import { useAppDispatch, type AppState } from '../../../core/state/appState';
import { useChange } from '../../../core/state/useChange';
import { showSnackbar } from '../../../foundation/notices';
import { noop } from '../../../foundation/values';
import { completeData, resetComplete } from '../actions';
import { completionBody } from '../form/completionBody';
import { selectDraft, selectDraftStatus } from '../selectors';
import type { CompletionForm } from '../types';

export function useSubmit(form: CompletionForm) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const navigation = useNavigation();
  const nav = useNav();
  const { isBusy, change } = useChange();

  function goOn() {
    nav.replace('loading-submit');
    // The seller has left meanwhile: the screens there learn that the company is known now.
    if (!navigation.isFocused()) void dispatch(getProfile());
  }

  const forget = () => dispatch(resetComplete(selectDraftStatus(store.getState())));

  // The text of a failure stays until it is closed, the form is sent again or left.
  const hideFailure = useRef(noop);
  useEffect(() => () => hideFailure.current(), []);

  function showMessage(text: string) {
    const action = { text: 'Tutup', onPress: forget };
    hideFailure.current = showSnackbar({ text, duration: 'indefinite', action });
  }

  async function onSubmit() {
    hideFailure.current();
    const draft = selectDraft(store.getState());
    const outcome = await change({
      about: 'company data',
      name: 'Data perusahaan',
      done: 'terkirim',
      where: 'Muat ulang halaman utama',
      send: () => dispatch(completeData(completionBody(form))),
    });
    if (outcome.ok) {
      // What comes after is a correction, unless the seller has begun with it already.
      if (selectDraft(store.getState()) === draft) dispatch(saveDraft({}));
      return goOn();
    }
    if (outcome.end === 'outdated' || outcome.isAway) return undefined;
    return setTimeout(() => showMessage(outcome.message), 100);
  }

  return {
    isSending: isBusy,
    onSubmit: () => void onSubmit(),
  };
}
