import { formatDate } from '../../../foundation/dates';
import { filePart } from '../../../foundation/files';
import type { Form } from '../../../platform/form';
import type { ChoiceOption, ChosenFile, CompletionForm } from '../types';

const chosenValue = (options: Record<string, ChoiceOption>, otherwise: number) =>
  Object.values(options).find(({ selected }) => selected)?.value ?? otherwise;

function photoPart(photo: ChosenFile) {
  const [type = photo.type] = /image\/(jpg|png|jpeg)/.exec(photo.type) ?? [];
  return filePart({ ...photo, type });
}

/** The company's data as the marketplace takes them, in its own order. */
export function completionBody(form: CompletionForm): Form {
  const { formDoc, formAddress, hasNib, ktpImage, npwpImage, nibImage } = form;
  const area = form.selArea?.value;
  const npwp = formDoc.npwpInfo.value;
  const isTaxable = !form.companyStatus.nonpkp.selected && Boolean(npwp);
  return [
    ...form.selOrg.map(({ value }) => ['organizations', String(value)] as const),
    ...form.selBumn.map(({ value }) => ['support_companies', String(value)] as const),
    ['company_name', formDoc.companyName.value],
    ['nik', formDoc.ktpInfo.value],
    ['npwp_no', npwp],
    ['nib', hasNib.have ? formDoc.nibInfo.value : ''],
    ['business_entity_type', chosenValue(form.organizationType, 3)],
    ['company_category', chosenValue(form.companyType, 6)],
    ['pkp_status', isTaxable],
    ['business_activity', String(form.selOrgActivity?.value ?? '')],
    ['business_fields', ''],
    ['address', formAddress.address.value],
    ['province', area?.province_id],
    ['city', area?.city_id],
    ['district', area?.district_id],
    ['zipcode', String(form.selZipcode?.value ?? '')],
    ...(ktpImage ? [['identity_file', photoPart(ktpImage)] as const] : []),
    ...(npwpImage ? [['npwp_file', photoPart(npwpImage)] as const] : []),
    ['company_phone_number', `62${formAddress.phoneCompany.value}`],
    ...(hasNib.have && nibImage ? [['nib_file', photoPart(nibImage)] as const] : []),
    ...(hasNib.have && !form.isNIBLifetime
      ? [['nib_valid_until', formatDate(form.selDate, 'YYYY-MM-DD')] as const]
      : []),
  ];
}
