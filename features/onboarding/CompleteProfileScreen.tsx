import { useState } from 'react';
import { View } from 'react-native';
import { useInsets } from '../../components/base/useInsets';
import { HeaderComponent, StepperMain } from '../../components/form';
import type { StepperStep } from '../../components/stepper/StepperMain';
import { useNav } from '../../core/navigation/navigation';
import { makeStyles } from '../../foundation/theme';
import { BusinessEntity } from './steps/BusinessEntity';
import { BusinessNumber, IdentityCard, TaxNumber } from './steps/documents';
import { useProfileForms } from './steps/useProfileForms';

/** The company's documents, one step each. The wizard asks for the rest. */
export function CompleteProfile() {
  const styles = useStyles();
  const nav = useNav();
  const { top } = useInsets();
  const [current, setCurrent] = useState(0);
  const { entity, nib, npwp, ktp } = useProfileForms();
  const steps: StepperStep[] = [
    { key: '', component: (props) => <BusinessEntity {...props} form={entity} /> },
    { key: '', component: (props) => <BusinessNumber {...props} form={nib} /> },
    { key: '', component: (props) => <TaxNumber {...props} form={npwp} /> },
    { key: '', component: (props) => <IdentityCard {...props} form={ktp} /> },
  ];
  const show = (index: number) => {
    if (index < steps.length) setCurrent(index);
    else nav.replace('complete');
  };
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderComponent nav={nav} title="Data Perusahaan" />
      <StepperMain data={steps} current={current} onStepperChange={show} />
    </View>
  );
}

const useStyles = makeStyles((c) => ({ page: { flex: 1, backgroundColor: c.container } }));
