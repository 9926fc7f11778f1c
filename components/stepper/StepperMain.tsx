import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, View, type ScrollViewInstance } from 'react-native';
import { goingBack } from '../../core/navigation/leftScreens';
import { nav } from '../../core/navigation/navigation';
import { makeStyles } from '../../foundation/theme';
import { Wrapper } from '../base/Wrapper';
import { Stepper } from './Stepper';

export type StepProps = {
  /** Shows the next step; `data` becomes its `params`. */
  next: (result?: { data?: unknown }) => void;
  /** Shows the step before; from the first one it leaves the screen. */
  prev: () => void;
  params?: unknown;
  /** The step that shows now. */
  currentRoute?: StepperStep;
};

export type StepperStep = { key: string; component?: (props: StepProps) => ReactNode };

type StepperMainProps = {
  data?: readonly StepperStep[];
  /** Which step shows, from 0. The parent keeps it. */
  current?: number;
  onStepperChange?: (index: number) => void;
};

/** A form in steps. All of them stay alive, so that none loses what was typed. */
export function StepperMain({ data = [], current = 0, onStepperChange }: StepperMainProps) {
  const styles = useStyles();
  const [params, setParams] = useState<Readonly<Record<number, unknown>>>({});
  const page = useRef<ScrollViewInstance>(null);
  const show = (index: number) => {
    // All steps scroll with the same page.
    page.current?.scrollTo({ y: 0, animated: false });
    onStepperChange?.(index);
  };
  const next: StepProps['next'] = (result) => {
    const target = current + 1;
    if (result?.data) setParams({ ...params, [target]: result.data });
    show(target);
  };
  const prev = () => (current === 0 ? goingBack(nav.goBack) : show(current - 1));
  return (
    <View style={styles.page}>
      <Wrapper behavior="padding" style={styles.fill}>
        <ScrollView
          ref={page}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
        >
          <View style={styles.header}>
            <Stepper current={current} length={data.length} onStepperChange={show} />
          </View>
          {data.map((step, index) => (
            <View key={index} style={index === current ? styles.step : styles.hidden}>
              <Step
                render={step.component}
                next={next}
                prev={prev}
                params={params[index]}
                currentRoute={data[current]}
              />
            </View>
          ))}
        </ScrollView>
      </Wrapper>
    </View>
  );
}

/**
 * Calls the step's function instead of mounting it: screens write it in place, and a new function
 * at every render would reset the step's state.
 */
function Step({ render, ...props }: StepProps & { render: StepperStep['component'] }) {
  return render?.(props);
}

const useStyles = makeStyles((c) => ({
  page: { flex: 1, backgroundColor: c.container },
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  header: { paddingHorizontal: 16 },
  step: { flexGrow: 1 },
  hidden: { display: 'none' },
}));
