/*
 * Lets the seller choose the kind of company in a stepper step. The component keeps no state: the
 * form it is given holds the choice, and a press writes back to it.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { RadioButton } from '../../../components/choices/RadioButton';
import { StepPage } from '../../../components/stepper/StepPage';
import type { StepProps } from '../../../components/stepper/StepperMain';
import { isSubmitDisabled } from '../../../foundation/form/formState';
import type { ProfileForms } from './useProfileForms';

/**
 * Labels are for display, while values go into the form and serve as keys, so each value must be
 * unique.
 */
const ENTITIES = [
  { label: 'PT', value: 'pt' },
  { label: 'CV', value: 'cv' },
  { label: 'Perseorangan', value: 'self' },
  { label: 'Lainnya', value: 'other' },
];

type BusinessEntityProps = StepProps & { form: ProfileForms['entity'] };

/** What kind of company it is. */
export function BusinessEntity({ form: { form, change }, next }: BusinessEntityProps) {
  // The button to go on follows the form's own state. Calling next inside an arrow keeps the press
  // event from being passed to it as an argument.
  return (
    <StepPage
      title="Jenis Badan Usaha"
      buttons={
        <ButtonMain title="Selanjutnya" disabled={isSubmitDisabled(form)} onPress={() => next()} />
      }
    >
      <View role="radiogroup" aria-label="Jenis Badan Usaha" style={styles.choices}>
        {ENTITIES.map(({ label, value }) => (
          <RadioButton
            key={value}
            label={label}
            active={form.business_entity.value === value}
            onPress={() => change('business_entity', value)}
          />
        ))}
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({ choices: { gap: 12 } });
