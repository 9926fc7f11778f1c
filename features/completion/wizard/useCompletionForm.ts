import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { saveDraft } from '../../../core/session/profile';
import { useAppDispatch, type AppState } from '../../../core/state/appState';
import { useForm } from '../../../foundation/form/useForm';
import { files } from '../../../platform/files/files';
import { enteredIn, withEntered } from '../form/draft';
import { DOCUMENTS } from '../form/fields';
import { openingForm } from '../form/openingForm';
import { selectDraft } from '../selectors';
import type { CompletionForm, CompletionValues } from '../types';

type Name = keyof CompletionForm;

const written = (field: { value: unknown } | undefined) => JSON.stringify(field?.value);

/**
 * What the seller enters. Every change is kept on the device at once, so that the app can end in
 * the middle of a page; what only the server sent isn't.
 */
export function useCompletionForm() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const [opened] = useState(() => openingForm(store.getState()));
  const { form, filled, change, amend, bind, fill, show } = useForm(opened);
  /** The draft that this form has stored or heard of last. */
  const known = useRef(selectDraft(store.getState()));

  // Only what was entered here goes into the draft: the rest of it may be newer than this form.
  const last = useRef({ form, filled });
  useEffect(() => {
    const before = last.current;
    last.current = { form, filled };
    const entered = (Object.keys(form) as Name[]).filter(
      (name) => form[name] !== before.form[name] && filled[name] === before.filled[name],
    );
    if (entered.length === 0) return;
    // Who goes on to the second page has agreed to all that the first one shows.
    const isAgreed = form.steps.value && !before.form.steps.value;
    if (isAgreed) entered.push(...(Object.keys(DOCUMENTS) as Name[]));
    known.current = withEntered(selectDraft(store.getState()), form, entered);
    dispatch(saveDraft(known.current));
  }, [dispatch, store, form, filled]);

  // What another tab has stored since comes into the open form, too.
  const follow = useEffectEvent(() => {
    const draft = selectDraft(store.getState());
    if (draft === known.current) return;
    const before = enteredIn(known.current);
    known.current = draft;
    for (const [name, field] of Object.entries(enteredIn(draft))) {
      const key = name as Name;
      if (written(field) === written(before[key])) continue;
      fill({ [key]: field.value });
      amend(key, { error: field.error, message: field.message });
    }
  });
  useEffect(() => store.subscribe(() => follow()), [store]);

  /** Fills in what the marketplace knows. What the seller has entered stays as it is. */
  const learn = (values: CompletionValues) => {
    const entered = enteredIn(selectDraft(store.getState()));
    fill(Object.fromEntries(Object.entries(values).filter(([name]) => !(name in entered))));
  };

  // The photos of a draft may be gone from the device: then the first page asks for them again.
  const drop = useEffectEvent((name: 'ktpImage' | 'npwpImage' | 'nibImage') => {
    if (form[name] === opened[name]) fill({ [name]: null, steps: false });
  });
  useEffect(() => {
    for (const name of ['ktpImage', 'npwpImage', 'nibImage'] as const) {
      const file = opened[name].value;
      if (file?.size !== undefined) files.read(file.uri).catch(() => drop(name));
    }
  }, [opened]);

  return { form, change, amend, bind, fill, show, learn };
}

export type Wizard = ReturnType<typeof useCompletionForm>;
