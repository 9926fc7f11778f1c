import { initialForm } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import type { MediaAsset } from '../../../platform/media';

const text = (label: string) => ({ ...initialForm, label });
const photo = (label: string) => ({ ...text(label), value: null as MediaAsset[] | null });

/** What the seller enters in each step; each is checked on its own. */
export function useProfileForms() {
  return {
    entity: useForm({ business_entity: initialForm }),
    nib: useForm({ nib_image: photo('Foto NIB'), nib: text('NIB') }),
    npwp: useForm({
      npwp_image: photo('Foto NPWP'),
      npwp: text('Nomor Pokok Wajib Pajak (NPWP)'),
    }),
    ktp: useForm({
      ktp_image: photo('Foto KTP'),
      ktp: text('Kartu Tanda Penduduk (KTP)'),
    }),
  };
}

export type ProfileForms = ReturnType<typeof useProfileForms>;
