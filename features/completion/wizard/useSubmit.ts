import { useNavigation } from '@react-navigation/native';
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

  async function onSubmit() {
    hideSnackbar();
    const outcome = await dispatch(completeData(completionBody(form), goOn));
    if (outcome.ok || outcome.isOutdated) return;
    const close = () => dispatch(resetComplete(selectDraftStatus(store.getState())));
    const action = { text: 'Tutup', onPress: close };
    setTimeout(() => showSnackbar({ text: outcome.message, duration: 'indefinite', action }), 100);
  }

  return {
    isSending: useAppSelector((state) => state.complete.isLoadingComplete),
    onSubmit: () => void onSubmit(),
  };
}
