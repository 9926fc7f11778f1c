import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { InputSelectMain } from '../../../components/choices/InputSelectMain';
import { RadioButton } from '../../../components/choices/RadioButton';
import { InputDate } from '../../../components/dates/InputDate';
import { today } from '../../../components/dates/days';
import { Field } from '../../../components/fields/Field';
import { FormMain } from '../../../components/fields/FormMain';
import { StepPage } from '../../../components/stepper/StepPage';
import type { StepProps } from '../../../components/stepper/StepperMain';
import { useAppSelector } from '../../../core/state/appState';
import { isSubmitDisabled } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { IconChevronRight } from '../../../foundation/icons';
import { makeStyles, useColors } from '../../../foundation/theme';
import type { NibSubmission } from '../../../services/types/nib';
import { selectDocument } from '../../documents/selectors';
import { GENDER_ENTRIES } from '../choices';
import { BackButton } from './BackButton';
import { PERSONAL_FIELDS, personalValues } from './fields';
import { useRegionPicker } from './usePicker';

type PersonalProfileProps = StepProps & { refused?: NibSubmission };

/** Who applies. */
export function PersonalProfile({ refused, next, prev }: PersonalProfileProps) {
  const styles = useStyles();
  const { container } = useColors();
  const regions = useRegionPicker();
  const { form, bind, change, fill, validate } = useForm(PERSONAL_FIELDS);
  const own = useOwnValues();
  const prefill = useEffectEvent((data = own) => fill(personalValues(data)));
  useEffect(() => prefill(refused), [refused]);

  const goOn = () => {
    // What was filled in from earlier data is checked only together with what the seller lacks.
    if (isSubmitDisabled(form)) validate();
    else next({ data: form });
  };
  const { ref, label, message, error, value: gender } = bind('jenis_kelamin');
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
      <Field ref={ref} label={label} tags={['Wajib']} error={message}>
        <View role="radiogroup" aria-label={label} style={styles.choices}>
          {GENDER_ENTRIES.map(({ id, name }) => (
            <RadioButton
              key={id}
              label={name}
              active={gender === id}
              isError={error}
              onPress={() => change('jenis_kelamin', id)}
              customStyles={styles.choice}
            />
          ))}
        </View>
      </Field>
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

const useStyles = makeStyles(() => ({
  choices: { flexDirection: 'row', gap: 12 },
  choice: { flex: 1 },
}));
