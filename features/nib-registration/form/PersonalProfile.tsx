/*
 * Draws the personal step of the form. It keeps no field values itself: they live in `personal`,
 * which the screen creates, so the business step can check and send the same values. Going on
 * needs a successful `validate`, though the second step checks these fields once more before
 * sending.
 */
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { InputSelectMain } from '../../../components/choices/InputSelectMain';
import { InputDate } from '../../../components/dates/InputDate';
import { today } from '../../../components/dates/days';
import { FormMain } from '../../../components/fields/FormMain';
import { RadioField } from '../../../components/register/RadioField';
import { StepPage } from '../../../components/stepper/StepPage';
import type { StepProps } from '../../../components/stepper/StepperMain';
import { IconChevronRight } from '../../../foundation/icons';
import { useColors } from '../../../foundation/theme';
import { GENDER_ENTRIES } from '../choices';
import { BackButton } from './BackButton';
import type { PersonalFields } from './usePersonalForm';
import { useRegionPicker } from './usePicker';

/**
 * `personal` must be the same object the business step gets, or that step would send other values
 * than those entered here.
 */
type PersonalProfileProps = StepProps & { personal: PersonalFields };

/** Who applies. */
export function PersonalProfile({ personal, next, prev }: PersonalProfileProps) {
  const { container } = useColors();
  // Without a step this picker loads page 1 when it mounts and whenever its keyword changes.
  const regions = useRegionPicker();
  const { bind, validate } = personal;
  // `next` runs only if `validate` returns true. `today()` is worked out at each render, so the
  // latest birth date allowed moves on with the clock.
  return (
    <StepPage
      title="Informasi Pribadi"
      buttons={
        <>
          <BackButton onPress={prev} />
          <ButtonMain
            title="Selanjutnya"
            iconRight={<IconChevronRight width={16} height={16} color={container} />}
            onPress={() => validate() && next()}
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
