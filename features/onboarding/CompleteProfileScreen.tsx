import { useState } from 'react';
import { Page } from '../../components/page/Page';
import { StepperMain, type StepperStep } from '../../components/stepper/StepperMain';
import { useNav } from '../../core/navigation/navigation';
import { useAppDispatch } from '../../core/state/appState';
import { handOver } from '../completion/actions';
import { BusinessEntity } from './steps/BusinessEntity';
import { BusinessNumber, IdentityCard, TaxNumber } from './steps/documents';
import { enteredDocuments, useProfileForms } from './steps/useProfileForms';

/** The company's documents, one step each. The wizard asks for the rest. */
export function CompleteProfile() {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const [current, setCurrent] = useState(0);
  const forms = useProfileForms();
  const steps: StepperStep[] = [
    { key: '', component: (props) => <BusinessEntity {...props} form={forms.entity} /> },
    { key: '', component: (props) => <BusinessNumber {...props} form={forms.nib} /> },
    { key: '', component: (props) => <TaxNumber {...props} form={forms.npwp} /> },
    { key: '', component: (props) => <IdentityCard {...props} form={forms.ktp} /> },
  ];
  const finish = async () => {
    await dispatch(handOver(enteredDocuments(forms)));
    nav.replace('complete');
  };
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
