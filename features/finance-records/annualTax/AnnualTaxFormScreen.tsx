/*
 * Fills a form from the record in the route, or from nothing, and sends it through the tax return
 * register. Whether there is a stored record decides the title, the id that is saved under and
 * when saving is allowed. The values go out as name and value pairs, because a file may be among
 * them.
 */
import { useState } from 'react';
import { FormMain } from '../../../components/fields/FormMain';
import { AttachmentField } from '../../../components/register/AttachmentField';
import { RegisterForm } from '../../../components/register/RegisterForm';
import { YearField } from '../../../components/register/YearField';
import { useEditedRecord } from '../../../components/register/useEditedRecord';
import { useSaving } from '../../../components/register/useSaving';
import type { ScreenProps } from '../../../core/navigation/navigation';
import { newFile, storedAttachment } from '../../../foundation/files';
import { initialForm, isSubmitDisabled } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { firstFailing } from '../../../foundation/form/validationResult';
import type { Form } from '../../../platform/files/form';
import type { AnnualTax } from '../../../services/types/companyRecords';
import { annualTaxes } from './store';

/**
 * A missing year becomes an empty text instead of "undefined". The number passes with a single
 * digit in it: "S-12/SPT/2023" is fine, "-" is not.
 */
const fieldsOf = (tax: AnnualTax = {}) => ({
  years: { ...initialForm, value: String(tax.year ?? ''), label: 'Tahun' },
  number: {
    ...initialForm,
    value: tax.tax_number ?? '',
    label: 'Nomor',
    placeholder: 'Masukan nomor dokumen',
    // The tax office's numbers have dots and strokes.
    check: (number: string) => firstFailing([!/\d/.test(number), 'Nomor harus berupa angka']),
  },
  attachment: {
    ...initialForm,
    value: storedAttachment(tax.attachment, 'file_spt_tahunan'),
    label: 'Lampiran',
  },
});

/** Adds a year's tax return, or changes the one that it is given. */
export function FormFinanceSPT({ route }: ScreenProps<'formSPT'>) {
  const stored = useEditedRecord(route.params);
  const { form, bind, isChanged } = useForm(fieldsOf(stored));
  // Set by the attachment field when it turns a file down. It is kept beside the form, so saving
  // has to check it separately.
  const [isFileRefused, setFileRefused] = useState(false);
  const { save, isLoading } = useSaving<Form>({
    register: annualTaxes,
    list: 'spt',
    route,
    id: stored?._id,
  });
  // The stored attachment is passed along for comparison, so an untouched document is not sent
  // again.
  const submit = () =>
    save([
      ['year', form.years.value],
      ['tax_number', form.number.value],
      ...newFile('attachment', form.attachment.value, stored?.attachment),
    ]);
  // A new return needs no change to be saved, only valid fields; an existing one must differ from
  // what is stored.
  return (
    <RegisterForm
      title={stored ? 'Ubah SPT' : 'Tambah SPT'}
      notice
      isLoading={isLoading}
      spins
      canSave={(!stored || isChanged) && !isFileRefused && !isSubmitDisabled(form)}
      onSave={() => void submit()}
    >
      <YearField {...bind('years')} earliest={2001} />
      <FormMain {...bind('number')} hasSymbol maxLength={15} />
      <AttachmentField {...bind('attachment')} onCheck={setFileRefused} />
    </RegisterForm>
  );
}
