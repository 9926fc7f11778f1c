import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { saveDraft } from '../../../core/session/profile';
import { useAppDispatch, type AppState } from '../../../core/state/appState';
import { files } from '../../../platform/files';
import { toDraft } from '../form/draft';
import { openingForm, type WizardParams } from '../form/openingForm';
import type { CompletionForm } from '../types';

export type Change = (form: CompletionForm) => CompletionForm;

/**
 * What the seller enters. Every change is kept on the device at once, so that the app can end in the
 * middle of a page; what only the server told isn't.
 */
export function useCompletionForm(params: WizardParams) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const [opened] = useState(() => openingForm(store.getState(), params));
  const [form, setForm] = useState(opened);
  const [isEdited, setEdited] = useState(false);

  useEffect(() => {
    if (isEdited) dispatch(saveDraft(toDraft(form)));
  }, [dispatch, form, isEdited]);

  // The photos of a draft may be gone from the device: then the first page asks for them again.
  useEffect(() => {
    for (const name of ['ktpImage', 'npwpImage', 'nibImage'] as const) {
      const file = opened[name];
      const isOwn = file?.size !== undefined;
      const drop = () =>
        setForm((now) => (now[name] === file ? { ...now, [name]: null, steps: false } : now));
      if (isOwn) files.read(file.uri).catch(drop);
    }
  }, [opened]);

  return {
    form,
    opened,
    /** For what the seller changes. */
    edit: (change: Change) => {
      setForm(change);
      setEdited(true);
    },
    /** For what the app fills in. */
    fill: setForm as (change: Change) => void,
  };
}
