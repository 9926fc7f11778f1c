/*
 * Runs the four document steps and hands their result to the completion wizard. The forms are held
 * here, above the steps, and each step gets only its own. The stepper reports the index it wants
 * to show, and an index past the last step ends the flow: the entered documents are dispatched
 * first, then the wizard replaces this screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { RadioButton } from '../../components/choices/RadioButton';
import { Page } from '../../components/page/Page';
import { StepPage } from '../../components/stepper/StepPage';
import {
  StepperMain,
  type StepperStep,
  type StepProps,
} from '../../components/stepper/StepperMain';
import { useNav } from '../../core/navigation/navigation';
import { useAppDispatch } from '../../core/state/appState';
import { isSubmitDisabled } from '../../foundation/form/formState';
import { handOver } from '../completion/actions';
import { BusinessNumber, IdentityCard, TaxNumber } from './steps/documents';
import { enteredDocuments, useProfileForms, type ProfileForms } from './steps/useProfileForms';

/** The company's documents, one step each. The wizard asks for the rest. */
export function CompleteProfile() {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const [current, setCurrent] = useState(0);
  const forms = useProfileForms();
  // The order here is the order of the steps. The closures are built anew on each render, so they
  // carry the current forms.
  const steps: StepperStep[] = [
    { key: '', component: (props) => <BusinessEntity {...props} form={forms.entity} /> },
    { key: '', component: (props) => <BusinessNumber {...props} form={forms.nib} /> },
    { key: '', component: (props) => <TaxNumber {...props} form={forms.npwp} /> },
    { key: '', component: (props) => <IdentityCard {...props} form={forms.ktp} /> },
  ];
  // The hand-over is awaited before the wizard opens, so that the wizard finds the documents in
  // the store. Replacing this screen means that going back from the wizard skips these steps.
  const finish = async () => {
    await dispatch(handOver(enteredDocuments(forms)));
    nav.replace('complete');
  };
  // With four steps, indexes 0 to 3 are shown and 4 finishes.
  const show = (index: number) => {
    if (index < steps.length) setCurrent(index);
    else void finish();
  };
  return (
    <Page title="Data Perusahaan" scrolls={false}>
      <StepperMain data={steps} current={current} onStepperChange={show} />
    </Page>
  );
}

/**
 * The value is what the form stores and what marks the active button; the label is only shown.
 * Values must differ, since they are the keys too.
 */
const ENTITIES = [
  { label: 'PT', value: 'pt' },
  { label: 'CV', value: 'cv' },
  { label: 'Perseorangan', value: 'self' },
  { label: 'Lainnya', value: 'other' },
];

type BusinessEntityProps = StepProps & { form: ProfileForms['entity'] };

/** What kind of company it is. */
function BusinessEntity({ form: { form, change }, next }: BusinessEntityProps) {
  // The choice lives in the form alone: a press changes business_entity, and the new value decides
  // which button is active and whether the seller may go on.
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
