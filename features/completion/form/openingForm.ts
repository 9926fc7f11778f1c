import type { AppState } from '../../../core/state/appState';
import { changeField } from '../../../foundation/form/fieldRule';
import { withValues } from '../../../foundation/form/formReducer';
import { selectDraft } from '../selectors';
import type { CompletionForm } from '../types';
import { enteredIn } from './draft';
import { FIELDS } from './fields';
import { firstMissing } from './firstMissing';
import { fromProfile, fromRegister } from './sources';

/**
 * What the wizard shows first: what the marketplace knows, what an earlier check has found where that is
 * silent, and over both what the seller has entered.
 */
export function openingForm(state: AppState): CompletionForm {
  const { core, complete } = state;
  const known = { ...fromProfile(core.userData), accepted: complete.nib };
  let form = withValues<CompletionForm>(FIELDS, known);
  for (const [name, value] of fromRegister(complete.data)) {
    if (!form[name].value) form = changeField(form, name, value);
  }
  form = { ...form, ...enteredIn(selectDraft(state)) };
  // A draft of an older version lacks what the first page didn't ask for then.
  const onFirst = withValues(form, { steps: false });
  return firstMissing(onFirst) ? onFirst : form;
}
