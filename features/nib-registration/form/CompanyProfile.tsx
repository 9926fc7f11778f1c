/*
 * Draws the business step of the form and takes the whole application from there to its sending.
 * "Simpan" checks this step's fields, then those of the personal step, and only then opens the
 * question. Confirming it builds one body from both forms and hands it to `useSubmission`, whose
 * stage decides which dialog is visible. A refused application fills the fields beforehand and
 * makes the sending a revision.
 */
import { useEffect, useEffectEvent } from 'react';
import { Illustration } from '../../../components/base/Illustration';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { InputSelectMain } from '../../../components/choices/InputSelectMain';
import { ModalAlert } from '../../../components/dialogs/ModalAlert';
import { FormMain } from '../../../components/fields/FormMain';
import { StepPage } from '../../../components/stepper/StepPage';
import type { StepProps } from '../../../components/stepper/StepperMain';
import { useForm } from '../../../foundation/form/useForm';
import { IllusDocument } from '../../../foundation/illustrations/bitmaps';
import { ImageSuccess } from '../../../foundation/illustrations/entrance';
import type { NibSubmission } from '../../../services/types/nib';
import { BackButton } from './BackButton';
import { BUSINESS_FIELDS, businessValues } from './fields';
import { submissionBody } from './submissionBody';
import type { PersonalFields } from './usePersonalForm';
import { useKbliPicker, useRegionPicker } from './usePicker';
import { useSubmission } from './useSubmission';

type CompanyProfileProps = StepProps & { refused?: NibSubmission; personal: PersonalFields };

/**
 * "007" becomes "7" and "100" stays as it is. A lone "0" becomes empty text, so zero can't be
 * entered as an area or a number of workers.
 */
const withoutZeros = (digits: string) => digits.replace(/^0+/, '');

/** What the business does and where. It ends in the application's sending. */
export function CompanyProfile(props: CompanyProfileProps) {
  const { refused, personal, prev, currentRoute } = props;
  // The region list in the store is shared with the personal step. Passing the current step's key
  // loads page 1 again on a change of step, under this picker's own keyword, so rows from the
  // other step's search don't stay.
  const regions = useRegionPicker(currentRoute?.key);
  const classes = useKbliPicker();
  // `satuan` is part of this form but has no input: it appears only as the unit beside the land
  // area.
  const { form, bind, change, fill, validate } = useForm(BUSINESS_FIELDS);
  // Decides between updating the stored application and posting a new one.
  const submission = useSubmission(refused !== undefined);
  // As an effect event it stays out of the dependencies below, so the fields are filled when
  // `refused` changes and not on each render, which would overwrite what was typed.
  const prefill = useEffectEvent((data: NibSubmission) => fill(businessValues(data)));
  useEffect(() => {
    if (refused) prefill(refused);
  }, [refused]);

  // The order matters: a failing field here stops everything before the personal fields are
  // checked. If this step passes but the name in the first one doesn't, `prev` leads back there
  // and no question is asked.
  const save = () => {
    if (!validate()) return;
    // The step bar may have led past something.
    if (personal.validate()) submission.askFirst();
    else prev();
  };
  return (
    <StepPage
      title="Profil Usaha"
      buttons={
        <>
          <BackButton onPress={prev} />
          <ButtonMain title="Simpan" isLoad={submission.isSending} onPress={save} />
        </>
      }
    >
      <FormMain {...bind('total_modal_dasar')} hasSymbol types="currency" />
      <InputSelectMain {...bind('kbli')} {...classes} hasSymbol />
      <InputSelectMain {...bind('proyek_daerah')} {...regions} hasSymbol />
      <FormMain {...bind('alamat')} hasSymbol textarea />
      <FormMain
        {...bind('luas_tanah')}
        hasSymbol
        type="number-pad"
        rightUnit={form.satuan.value}
        onChangeText={(text) => change('luas_tanah', withoutZeros(text))}
      />
      <FormMain
        {...bind('jumlah_tki_l')}
        hasSymbol
        type="number-pad"
        rightUnit="Karyawan"
        onChangeText={(text) => change('jumlah_tki_l', withoutZeros(text))}
      />
      <FormMain {...bind('jenis_produksi')} hasSymbol />
      <FormMain {...bind('kapasitas')} hasSymbol types="currency" />
      <SubmissionDialogs
        {...submission}
        onConfirm={() => submission.send(submissionBody(personal.form, form))}
      />
    </StepPage>
  );
}

/**
 * `CompanyProfile` spreads in all that `useSubmission` returns, and only these members are read.
 */
type SubmissionDialogsProps = {
  isAsking: boolean;
  isSent: boolean;
  onConfirm: () => void;
  cancel: () => void;
  finish: () => void;
};

/** The question before the application is sent, and the news that it was. */
function SubmissionDialogs(props: SubmissionDialogsProps) {
  // Both are used twice, so closing a dialog does the same as its cancel button, or as the button
  // on the success message.
  const { cancel, finish } = props;
  // The two flags come from one stage, so at most one dialog is visible at a time.
  return (
    <>
      <ModalAlert
        isVisible={props.isAsking}
        illustration={<Illustration source={IllusDocument} width={160} height={160} />}
        title="Ajukan Dokumen?"
        description="Dokumen pengajuan NIB kamu akan dikirim dan direview."
        titleSubmitButton="Ajukan Sekarang"
        onSubmitPress={props.onConfirm}
        onCancelPress={cancel}
        onClose={cancel}
      />
      <ModalAlert
        isVisible={props.isSent}
        illustration={<Illustration source={ImageSuccess} width={160} height={160} />}
        title="Berhasil"
        description="Pengajuan daftar NIB telah dikirim."
        onSubmitPress={finish}
        onClose={finish}
      />
    </>
  );
}
