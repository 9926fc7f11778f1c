/*
 * Walks a two-step form through `StepperMain`, by the steps' own buttons and by the bar, and
 * checks what stays mounted, what reaches the next step and which changes the parent hears of.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { StepperMain, type StepProps } from './StepperMain';

function Step({ name, next, prev, params }: StepProps & { name: string }) {
  return (
    <>
      <TextInput aria-label={name} />
      <Text onPress={() => next({ data: `dari ${name}` })}>{`${name} lanjut`}</Text>
      <Text onPress={prev}>{`${name} kembali`}</Text>
      <Text>{`${name}: ${String(params)}`}</Text>
    </>
  );
}

function Wizard({ onStep }: { onStep: (index: number) => void }) {
  const [current, setCurrent] = useState(0);
  const show = (index: number) => {
    setCurrent(index);
    onStep(index);
  };
  // Written in place, as screens do.
  const steps = ['A', 'B'].map((key) => ({
    key,
    // A new function at each render of `Wizard`; mounted as a component, it would lose the input's
    // state each time.
    component: (props: StepProps) => <Step {...props} name={key} />,
  }));
  return <StepperMain data={steps} current={current} onStepperChange={show} />;
}

test('steps keep what was typed and hand their data to the next one', async () => {
  const onStep = jest.fn();
  await render(<Wizard onStep={onStep} />);
  const input = screen.getByLabelText('A');
  await userEvent.press(screen.getByText('A lanjut'));
  expect(screen.getByText('2 dari 2')).toBeOnTheScreen();
  expect(screen.getByText('B: dari A')).toBeOnTheScreen();
  // The second step shows already, so its segment is disabled and adds no call.
  await userEvent.press(screen.getByLabelText('Langkah 2'));
  await userEvent.press(screen.getByText('B kembali'));
  // `toBe` asks for the very same element: the first step was hidden, not built again.
  expect(screen.getByLabelText('A')).toBe(input);
  // From the first step `prev` leaves the screen instead of calling `onStepperChange`.
  await userEvent.press(screen.getByText('A kembali'));
  // The bar passes no data, yet the step still has the `params` from the earlier `next`.
  await userEvent.press(screen.getByLabelText('Langkah 2'));
  expect(screen.getByText('B: dari A')).toBeOnTheScreen();
  // In order: "A lanjut", "B kembali", then the second press on the bar.
  expect(onStep.mock.calls).toEqual([[1], [0], [1]]);
});
