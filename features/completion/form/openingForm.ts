import type { AppState } from '../../../core/state/appState';
import { changeField } from '../../../foundation/form/fieldRule';
import { withValues } from '../../../foundation/form/formReducer';
import { asText } from '../../../foundation/text';
import { selectDraft } from '../selectors';
import type { CompletionForm } from '../types';
import { withDraft } from './draft';
import { FIELDS } from './fields';
import { fromProfile, fromRegister } from './sources';

export type WizardParams = { initial?: string; type?: string };

/**
 * What the wizard shows first: the result of an earlier check, over it the draft, and over both,
 * for a seller who comes to correct the profile, what the marketplace knows.
 */
export function openingForm(state: AppState, { initial, type }: WizardParams): CompletionForm {
  const { core, complete } = state;
  const companyName = asText(core.userData.seller?.name);
  let form = withValues<CompletionForm>(FIELDS, { companyName, accepted: complete.nib });
  for (const [name, value] of fromRegister(complete.data)) {
    form =
      name === 'address' ? withValues(form, { address: value }) : changeField(form, name, value);
  }
  if (core.statusSave && !type) form = withDraft(form, selectDraft(state));
  return initial === 'profile' ? withValues(form, fromProfile(core.userData)) : form;
}
