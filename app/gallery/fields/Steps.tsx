/*
 * Shows a fixed, disabled Stepper above a working StepperMain whose position is held in Steps. The
 * three pages share one Step body, which moves through the next and prev callbacks it receives.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ButtonMain } from '../../../components/basic';
import { FormMain, StepperMain } from '../../../components/form';
import { Stepper } from '../../../components/stepper/Stepper';
import type { StepProps } from '../../../components/stepper/StepperMain';
import { Group } from '../Group';

/**
 * Built once at module level so each component keeps its identity between renders; creating them
 * inside Steps would remount the pages on every state change.
 */
const STEPS = ['Profil', 'Perusahaan', 'Alamat'].map((key) => ({
  key,
  component: (props: StepProps) => <Step {...props} name={key} />,
}));

export function Steps() {
  const [current, setCurrent] = useState(0);
  return (
    <Group title="Stepper, StepperMain">
      <Stepper disabled current={1} length={4} />
      <View style={{ height: 300 }}>
        <StepperMain data={STEPS} current={current} onStepperChange={setCurrent} />
      </View>
    </Group>
  );
}

/**
 * The description appears only when params is truthy.
 */
function Step({ name, next, prev, params }: StepProps & { name: string }) {
  return (
    <View style={{ gap: 12, padding: 16 }}>
      <FormMain label={name} description={params ? `Dari ${String(params)}` : undefined} />
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <ButtonMain inverse title="Kembali" onPress={prev} />
        <ButtonMain title="Lanjut" onPress={() => next({ data: name })} />
      </View>
    </View>
  );
}
