import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { useNav } from '../../../core/navigation/navigation';
import { getProfile } from '../../../core/session/profile';
import { useAppDispatch, useAppSelector, type AppState } from '../../../core/state/appState';
import { hideSnackbar, showSnackbar } from '../../../foundation/notices';
import { completeData, resetComplete } from '../actions';
import { completionBody } from '../form/completionBody';
import { selectDraftStatus } from '../selectors';
import type { CompletionForm } from '../types';

export function useSubmit(form: CompletionForm) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const navigation = useNavigation();
  const nav = useNav();

  function goOn() {
    if (navigation.isFocused()) nav.replace('loading-submit');
    // The seller has left meanwhile: the screens there learn that the company is known now.
    else void dispatch(getProfile());
  }

  const forget = () => dispatch(resetComplete(selectDraftStatus(store.getState())));

  // The text of a failure stays until it is closed, the form is sent again or left.
  const failure = useRef('');
  useEffect(() => () => hideSnackbar(failure.current), []);

  function tell(text: string) {
    // On other screens there is nothing to correct.
    if (!navigation.isFocused()) return showSnackbar({ text, duration: 'long' });
    failure.current = text;
    const action = { text: 'Tutup', onPress: forget };
    return showSnackbar({ text, duration: 'indefinite', action });
  }

  async function onSubmit() {
    hideSnackbar(failure.current);
    const outcome = await dispatch(completeData(completionBody(form), goOn));
    if (outcome.ok || outcome.isOutdated) return;
    setTimeout(() => tell(outcome.message), 100);
  }

  return {
    isSending: useAppSelector((state) => state.complete.isLoadingComplete),
    onSubmit: () => void onSubmit(),
  };
}
