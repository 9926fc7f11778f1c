/*
 * Turns the filled-in form into the list of name and value pairs that is sent to the marketplace.
 * Choices go out as their numbers, photos as file parts, and the licence's entries depend on the
 * answer to `hasNib`. Nothing is validated here: empty fields become empty texts, default numbers
 * or no entry at all.
 */
import { formatDate } from '../../../foundation/dates';
import { filePart } from '../../../foundation/files';
import type { Form } from '../../../platform/files/form';
import type { ChosenFile, CompletionForm } from '../types';
import { COMPANY_TYPES, ORGANIZATION_TYPES, type Options } from './choices';

const numberOf = (options: Options, key: string, otherwise: number) =>
  options[key]?.value ?? otherwise;

/**
 * The match cuts a type such as 'image/jpeg;x' down to 'image/jpeg'. Without a match the empty
 * array makes the default apply, which keeps the photo's own type.
 */
function photoPart(photo: ChosenFile) {
  const [type = photo.type] = /image\/(jpg|png|jpeg)/.exec(photo.type) ?? [];
  return filePart({ ...photo, type });
}

/** The company's data as the marketplace takes them, in its own order. */
export function completionBody(form: CompletionForm): Form {
  const { ktpImage, npwpImage, nibImage } = form;
  // An unanswered null counts as no licence, so a number typed earlier isn't sent.
  const hasNib = form.hasNib.value === true;
  const area = form.selArea.value?.value;
  const npwp = form.npwpInfo.value;
  const validUntil = form.selDate.value;
  // Pairs rather than an object, because 'organizations' and 'support_companies' may occur several
  // times.
  return [
    ...form.selOrg.value.map(({ value }) => ['organizations', String(value)] as const),
    ...form.selBumn.value.map(({ value }) => ['support_companies', String(value)] as const),
    ['company_name', form.companyName.value],
    ['nik', form.ktpInfo.value],
    ['npwp_no', npwp],
    ['nib', hasNib ? form.nibInfo.value : ''],
    ['business_entity_type', numberOf(ORGANIZATION_TYPES, form.organizationType.value, 3)],
    ['company_category', numberOf(COMPANY_TYPES, form.companyType.value, 6)],
    ['pkp_status', form.companyStatus.value !== 'nonpkp' && Boolean(npwp)],
    ['business_activity', String(form.selOrgActivity.value?.value ?? '')],
    ['business_fields', ''],
    ['address', form.address.value],
    ['province', area?.province_id],
    ['city', area?.city_id],
    ['district', area?.district_id],
    ['zipcode', String(form.selZipcode.value?.value ?? '')],
    ...(ktpImage.value ? [['identity_file', photoPart(ktpImage.value)] as const] : []),
    ...(npwpImage.value ? [['npwp_file', photoPart(npwpImage.value)] as const] : []),
    ['company_phone_number', `62${form.phoneCompany.value}`],
    ...(hasNib && nibImage.value ? [['nib_file', photoPart(nibImage.value)] as const] : []),
    ...(hasNib && validUntil && !form.isNIBLifetime.value
      ? [['nib_valid_until', formatDate(validUntil, 'YYYY-MM-DD')] as const]
      : []),
  ];
}
