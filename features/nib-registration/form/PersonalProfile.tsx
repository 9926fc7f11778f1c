import { useEffect, useEffectEvent } from 'react';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { InputSelectMain } from '../../../components/choices/InputSelectMain';
import { InputDate } from '../../../components/dates/InputDate';
import { today } from '../../../components/dates/days';
import { FormMain } from '../../../components/fields/FormMain';
import { RadioField } from '../../../components/register/RadioField';
import { StepPage } from '../../../components/stepper/StepPage';
import type { StepProps } from '../../../components/stepper/StepperMain';
import { useAppSelector } from '../../../core/state/appState';
import { isSubmitDisabled } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { IconChevronRight } from '../../../foundation/icons';
import { useColors } from '../../../foundation/theme';
import type { NibSubmission } from '../../../services/types/nib';
import { selectDocument } from '../../documents/selectors';
import { GENDER_ENTRIES } from '../choices';
import { BackButton } from './BackButton';
import { PERSONAL_FIELDS, personalValues } from './fields';
import { useRegionPicker } from './usePicker';

type PersonalProfileProps = StepProps & { refused?: NibSubmission };

/** Who applies. */
export function PersonalProfile({ refused, next, prev }: PersonalProfileProps) {
  const { container } = useColors();
  const regions = useRegionPicker();
  const { form, bind, fill, validate } = useForm(PERSONAL_FIELDS);
  const own = useOwnValues();
  const prefill = useEffectEvent((data = own) => fill(personalValues(data)));
  useEffect(() => prefill(refused), [refused]);

  const goOn = () => {
    // What was filled in from earlier data is checked only together with what the seller lacks.
    if (isSubmitDisabled(form)) validate();
    else next({ data: form });
  };
  return (
    <StepPage
      title="Informasi Pribadi"
      buttons={
        <>
          <BackButton onPress={prev} />
          <ButtonMain
            title="Selanjutnya"
            iconRight={<IconChevronRight width={16} height={16} color={container} />}
            onPress={goOn}
          />
        </>
      }
    >
      <FormMain {...bind('nama')} hasSymbol />
      <FormMain {...bind('nomor_induk')} hasSymbol type="number-pad" />
      <InputDate {...bind('tanggal_lahir')} hasSymbol type="date-submit" maximum={today()} />
      <RadioField {...bind('jenis_kelamin')} options={GENDER_ENTRIES} />
      <FormMain {...bind('telp')} hasSymbol input="phone" types="phone" />
      <InputSelectMain {...bind('daerah')} {...regions} hasSymbol />
    </StepPage>
  );
}

/** What the marketplace knows of the seller already. */
function useOwnValues(): NibSubmission {
  const card = useAppSelector(selectDocument('identity_file'));
  const profile = useAppSelector((state) => state.core.userData?.profile);
  return {
    nomor_induk: card?.data?.doc_number,
    nama: profile?.name,
    telp: profile?.phone_number,
  };
}
