import { useEffect, useState } from 'react';
import { Page } from '../../components/page/Page';
import { StepperMain, type StepperStep } from '../../components/stepper/StepperMain';
import type { ScreenProps } from '../../core/navigation/navigation';
import { useAppDispatch } from '../../core/state/appState';
import { hasMembers } from '../../foundation/values';
import type { NibSubmission } from '../../services/types/nib';
import { resetSending } from './actions';
import { CompanyProfile } from './form/CompanyProfile';
import { PersonalProfile } from './form/PersonalProfile';
import { usePersonalForm } from './form/usePersonalForm';

/** The application for a business licence: a new one, or a refused one to be revised. */
export function RegisterNIBForm({ route }: ScreenProps<'register-nib-form'>) {
  const dispatch = useAppDispatch();
  const [current, setCurrent] = useState(0);
  const refused = submissionIn(route.params?.data);
  // Both steps have it: the second one sends it as it stands.
  const personal = usePersonalForm(refused);
  useEffect(
    () => () => {
      dispatch(resetSending());
    },
    [dispatch],
  );
  const steps: StepperStep[] = [
    {
      key: 'personal-profile',
      component: (props) => <PersonalProfile {...props} personal={personal} />,
    },
    {
      key: 'company-profile',
      component: (props) => <CompanyProfile {...props} refused={refused} personal={personal} />,
    },
  ];
  return (
    <Page title="Pendaftaran NIB" scrolls={false}>
      <StepperMain data={steps} current={current} onStepperChange={setCurrent} />
    </Page>
  );
}

/** A push message may bring anything under this name. */
function submissionIn(data: unknown): NibSubmission | undefined {
  const isRecord = typeof data === 'object' && !Array.isArray(data) && hasMembers(data);
  return isRecord ? (data as NibSubmission) : undefined;
}
