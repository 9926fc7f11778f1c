/*
 * Shows the form for one job of the company's experience and saves it. The record being edited, if
 * there is one, fills the fields and gives the id to save under; without it the same form starts
 * empty and adds a job. Field values live in `useForm`, whose `bind` connects each input by its
 * key, while the verdict on the attached file is kept beside them.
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
import type { Form } from '../../../platform/files/form';
import type { WorkExperience } from '../../../services/types/companyRecords';
import { experience } from './store';

/**
 * With no job all values start empty: the texts and the year as '', the amount as null. The year
 * is held as text, so a stored 2019 becomes '2019'.
 */
const fieldsOf = (job: WorkExperience = {}) => ({
  jobName: {
    ...initialForm,
    value: job.job_name ?? '',
    label: 'Nama Pekerjaan',
    field: 'Nama pekerjaan',
    placeholder: 'Masukkan Pekerjaan',
  },
  jobAssignment: {
    ...initialForm,
    value: job.employer ?? '',
    label: 'Pemberi Pekerjaan',
    field: 'Pemberi pekerjaan',
    placeholder: 'Masukkan Pemberi Pekerjaan',
  },
  jobRate: {
    ...initialForm,
    value: (job.job_value ?? null) as number | null,
    label: 'Nilai Pekerjaan',
    field: 'Nilai pekerjaan',
    placeholder: 'Masukkan Nilai Pekerjaan',
  },
  year: { ...initialForm, value: String(job.year ?? ''), label: 'Tahun Pekerjaan' },
  evidence: {
    ...initialForm,
    value: storedAttachment(job.evidence, 'file_pengalaman_pekerjaan'),
    label: 'Bukti Pelaksaan Pekerjaan',
  },
});

/** Adds a job that the company has done, or changes the one that it is given. */
export function FormJobExp({ route }: ScreenProps<'formJobExp'>) {
  // Undefined when a job is being added; the title, the id and the starting values all depend on
  // it.
  const stored = useEditedRecord(route.params);
  const { form, bind } = useForm(fieldsOf(stored));
  // Set by the attachment field through `onCheck`. It isn't part of `form`, so `isSubmitDisabled`
  // doesn't see it.
  const [isFileRefused, setFileRefused] = useState(false);
  const { save, isLoading } = useSaving<Form>({
    register: experience,
    list: 'jobExp',
    route,
    id: stored?._id,
  });
  // The save button goes by the fields alone, so a refused file has to be stopped here before
  // anything is sent.
  const submit = () => {
    if (isFileRefused) return;
    // The names on the left are those of the stored record, not the form's keys: `jobAssignment`
    // goes out as `employer`, `jobRate` as `job_value`. `newFile` gets the stored evidence beside
    // the field's value, and its parts are spread into the same list.
    void save([
      ['job_name', form.jobName.value],
      ['employer', form.jobAssignment.value],
      ['job_value', form.jobRate.value],
      ['year', form.year.value],
      ...newFile('evidence', form.evidence.value, stored?.evidence),
    ]);
  };
  return (
    <RegisterForm
      title={stored ? 'Ubah Pengalaman Pekerjaan' : 'Tambah Pengalaman Pekerjaan'}
      isLoading={isLoading}
      spins
      canSave={!isSubmitDisabled(form)}
      onSave={submit}
    >
      <FormMain {...bind('jobName')} hasSymbol />
      <FormMain {...bind('jobAssignment')} hasSymbol maxLength={50} />
      <FormMain {...bind('jobRate')} types="currency" hasSymbol />
      <YearField {...bind('year')} earliest={2000} />
      <AttachmentField {...bind('evidence')} isKept onCheck={setFileRefused} />
    </RegisterForm>
  );
}
