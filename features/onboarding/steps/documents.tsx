/*
 * Fits the licence, the tax number and the identity card to the shared document step, each with
 * its own fields and finder. The tax and identity steps go on as soon as their form is valid. The
 * licence step first sends its number to the register and reads the answer from the store.
 */
import type { StepProps } from '../../../components/stepper/StepperMain';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { postCheckNib } from '../actions';
import { DocumentStep } from './DocumentStep';
import { findKtp, findNib, findNpwp } from './findNumber';
import type { ProfileForms } from './useProfileForms';

type Props<Name extends keyof ProfileForms> = StepProps & { form: ProfileForms[Name] };

/** The business licence. The register is asked once; whatever it says, the seller may go on. */
export function BusinessNumber({ form: { form, bind, validate }, next, prev }: Props<'nib'>) {
  const dispatch = useAppDispatch();
  const { isLoading, isSuccess, isError } = useAppSelector((s) => s.completeProfile.checkNib);
  // Runs only after the form is valid. The first press sends the check and stays on the step; once
  // success or error is stored, the next press goes on. The npwp is sent empty because it is asked
  // for one step later.
  const goOn = () => {
    if (isSuccess || isError) next();
    else void dispatch(postCheckNib({ nib: form.nib.value, npwp: '' }));
  };
  return (
    <DocumentStep
      title="NIB (Nomor Induk Berusaha)"
      hint="Pastikan NIB sesuai dengan ketentuan Vorna UMKM. Lihat contoh NIB."
      photo={bind('nib_image')}
      number={bind('nib')}
      find={findNib}
      validate={validate}
      isBusy={isLoading}
      onDone={goOn}
      prev={prev}
    />
  );
}

export function TaxNumber({ form: { bind, validate }, next, prev }: Props<'npwp'>) {
  return (
    <DocumentStep
      title="Nomor Pokok Wajib Pajak (NPWP)"
      hint="Pastikan NPWP aktif dan sesuai spesifikasi."
      photo={bind('npwp_image')}
      number={bind('npwp')}
      find={findNpwp}
      validate={validate}
      onDone={() => next()}
      prev={prev}
    />
  );
}

export function IdentityCard({ form: { bind, validate }, next, prev }: Props<'ktp'>) {
  return (
    <DocumentStep
      title="Kartu Tanda Penduduk (KTP)"
      hint="Pastikan KTP yang diunggah sesuai dengan "
      photo={bind('ktp_image')}
      number={bind('ktp')}
      find={findKtp}
      validate={validate}
      onDone={() => next()}
      prev={prev}
    />
  );
}
