/*
 * Tests the fields of one page for truthy values. `steps` picks the profile list; otherwise the
 * document list applies, joined by the licence list unless `hasNib` is exactly false, so an
 * unanswered question still demands both licence fields.
 */
import type { CompletionForm } from '../types';

type Names = readonly (keyof CompletionForm)[];

const DOCUMENTS: Names = ['companyName', 'ktpInfo', 'ktpImage', 'npwpInfo', 'npwpImage'];
const LICENCE: Names = ['nibInfo', 'nibImage'];
const PROFILE: Names = [
  'companyType',
  'organizationType',
  'companyStatus',
  'selOrgActivity',
  'selArea',
  'selZipcode',
  'phoneCompany',
];

/** Whether the page that shows is complete enough for its main button. */
export function canGoOn(form: CompletionForm): boolean {
  const has = (names: Names) => names.every((name) => Boolean(form[name].value));
  if (form.steps.value) return has(PROFILE);
  const isFaultless = !form.companyName.error && !form.npwpInfo.error;
  return has(DOCUMENTS) && isFaultless && (form.hasNib.value === false || has(LICENCE));
}
