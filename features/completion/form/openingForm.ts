import type { AppState } from '../../../core/state/appState';
import { selectDraft } from '../selectors';
import type { CompletionDraft, CompletionForm } from '../types';
import { emptyForm } from './emptyForm';
import { fromProfile, fromRegister } from './sources';

export type WizardParams = { initial?: string; type?: string };

/** The stored draft may come from an older version: what it lacks stays as it is. */
function fromDraft(form: CompletionForm, draft: Partial<CompletionDraft>): CompletionForm {
  const next = Object.entries(form).map(([name, value]) => [
    name,
    draft[name as keyof CompletionForm] ?? value,
  ]);
  return Object.fromEntries(next) as CompletionForm;
}

/**
 * What the wizard shows first: the result of an earlier check, over it the draft, and over both,
 * for a seller who comes to correct the profile, what the marketplace knows.
 */
export function openingForm(state: AppState, { initial, type }: WizardParams): CompletionForm {
  const { core, complete } = state;
  const form = emptyForm();
  form.formDoc.companyName.value = core.userData.seller?.name ?? '';
  form.accepted = complete.nib;
  const checked = fromRegister(form, complete.data);
  const drafted = core.statusSave && !type ? fromDraft(checked, selectDraft(state)) : checked;
  return initial === 'profile' ? fromProfile(drafted, core.userData) : drafted;
}
