/*
 * Holds what a seller enters about the business in four separate forms, and turns them into one
 * plain record for the completion step. Photo fields start at null and number fields keep the
 * value of the shared initial form, so one form hook serves both. enteredDocuments reads the forms
 * as they stand when it is called; it checks nothing, so validation has to come before it.
 */
import { initialForm, type FormField } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import type { MediaAsset } from '../../../platform/files/media';
import type { EnteredDocuments } from '../../completion/types';

/**
 * The cast keeps the field open to picked assets; from a bare null its type would be null alone.
 */
const photo = (name: string) => ({
  ...initialForm,
  value: null as MediaAsset[] | null,
  label: `Foto ${name}`,
  placeholder: ` Klik untuk unggah foto ${name}`,
});
const number = (label: string, placeholder: string) => ({ ...initialForm, label, placeholder });

/** What the seller enters in each step; each is checked on its own. */
export function useProfileForms() {
  return {
    entity: useForm({ business_entity: initialForm }),
    nib: useForm({ nib_image: photo('NIB'), nib: number('NIB', 'cth. 1234567890123') }),
    npwp: useForm({
      npwp_image: photo('NPWP'),
      npwp: number('Nomor Pokok Wajib Pajak (NPWP)', 'cth. 10.1234.456.7-890.000'),
    }),
    ktp: useForm({
      ktp_image: photo('KTP'),
      ktp: number('Kartu Tanda Penduduk (KTP)', 'cth. 317507010190999'),
    }),
  };
}

export type ProfileForms = ReturnType<typeof useProfileForms>;

/** The wizard knows no sole proprietors: they are among its others. */
const ENTITIES: Partial<Record<string, EnteredDocuments['entity']>> = {
  pt: 'pt',
  cv: 'cv',
  self: 'other',
  other: 'other',
};

/**
 * Of the picked assets the first one counts; null or an empty list gives no photo.
 */
const entered = (number: FormField<string>, photo: FormField<MediaAsset[] | null>) => ({
  number: number.value,
  photo: photo.value?.[0],
});

export function enteredDocuments(forms: ProfileForms): EnteredDocuments {
  const { nib, nib_image } = forms.nib.form;
  const { npwp, npwp_image } = forms.npwp.form;
  const { ktp, ktp_image } = forms.ktp.form;
  // An entity that ENTITIES doesn't list, such as a form left untouched, comes out as undefined,
  // while 'self' comes out as 'other'.
  return {
    entity: ENTITIES[forms.entity.form.business_entity.value],
    nib: entered(nib, nib_image),
    npwp: entered(npwp, npwp_image),
    ktp: entered(ktp, ktp_image),
  };
}
