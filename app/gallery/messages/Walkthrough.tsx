/*
 * Runs a three-step guided tour over a row of labels and, separately, a single hint on a button.
 * One step number decides which tour tooltip is visible, and the shared callbacks move it up or
 * down.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain, TooltipWalkthrough } from '../../../components/basic';
import { Group } from '../Group';

const TEXT = 'Klik disini untuk memilih pesanan satu persatu.';

export function Walkthrough() {
  // Zero means the tour is not running. Starting sets 1, two onNext calls lead to 3, and onDone
  // returns it to 0; onSkip on the first two steps also ends it.
  const [step, setStep] = useState(0);
  const [isHint, setHint] = useState(false);
  const stop = () => setStep(0);
  // Going back from 1 gives 0, which hides the tour.
  const onPrevious = () => setStep(step - 1);
  const onNext = () => setStep(step + 1);
  // Spread into each tour tooltip first, leaving only the position-specific props to be written
  // out. maxStep must match the number of tooltips below.
  const steps = { maxStep: 3, title: 'Pilih Pesanan', description: TEXT, onPrevious, onNext };
  return (
    <Group title="TooltipWalkthrough">
      <ButtonMain title="Mulai panduan" onPress={() => setStep(1)} />
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <TooltipWalkthrough {...steps} visible={step === 1} currentStep={1} first onSkip={stop}>
          <Text style={{ padding: 12 }}>Satu</Text>
        </TooltipWalkthrough>
        <TooltipWalkthrough
          {...steps}
          visible={step === 2}
          currentStep={2}
          placement="top"
          onSkip={stop}
        >
          <Text style={{ padding: 12 }}>Dua</Text>
        </TooltipWalkthrough>
        <TooltipWalkthrough {...steps} visible={step === 3} currentStep={3} end onDone={stop}>
          <Text style={{ padding: 12 }}>Tiga</Text>
        </TooltipWalkthrough>
      </View>
      <TooltipWalkthrough
        visible={isHint}
        title="Informasi Kurir"
        description={TEXT}
        descLink="Klik Disini"
        onClose={() => setHint(false)}
      >
        <ButtonMain inverse title="Petunjuk" onPress={() => setHint(true)} />
      </TooltipWalkthrough>
    </Group>
  );
}
