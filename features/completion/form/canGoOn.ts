import type { ChoiceOption, CompletionForm } from '../types';

const hasChoice = (options: Record<string, ChoiceOption>) =>
  Object.values(options).some(({ selected }) => selected);

/** Whether the page that shows is complete enough for its main button. */
export function canGoOn(form: CompletionForm): boolean {
  const { formDoc, formAddress, hasNib } = form;
  if (form.steps) {
    return (
      hasChoice(form.companyType) &&
      hasChoice(form.organizationType) &&
      hasChoice(form.companyStatus) &&
      Boolean(form.selOrgActivity && form.selArea && form.selZipcode) &&
      Boolean(formAddress.phoneCompany.value)
    );
  }
  const { companyName, ktpInfo, npwpInfo, nibInfo } = formDoc;
  return (
    Boolean(companyName.value && ktpInfo.value && npwpInfo.value) &&
    !companyName.error &&
    !npwpInfo.error &&
    Boolean(form.ktpImage && form.npwpImage) &&
    (hasNib.nohave || Boolean(nibInfo.value && form.nibImage))
  );
}
