/*
 * Checks the bubble from two sides: `TooltipWalkthrough` is rendered with different props to see
 * which buttons it offers and which callback they reach, and `placeBubble` is called with plain
 * numbers. The rendering tests press through the screen as a user does. The geometry needs no
 * rendering, so its edge cases are rows of targets and expected places.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { pressBackdrop } from '../../testing/gestures';
import { ModalMain } from '../dialogs/ModalMain';
import { TooltipWalkthrough, type TooltipWalkthroughProps } from './TooltipWalkthrough';
import { placeBubble } from './placeBubble';

const step = { maxStep: 3, currentStep: 2, onNext: () => {} };

// The last column names the one callback that the last button must reach. The last step still
// carries the `onNext` of `step`, yet expects `onDone`, because `end` switches the handler.
test.each<[string, TooltipWalkthroughProps, string[], keyof TooltipWalkthroughProps]>([
  ['a step', { ...step, onSkip() {} }, ['Lewati', 'Sebelumnya', 'Selanjutnya'], 'onNext'],
  ['the first step', { ...step, first: true }, ['Selanjutnya'], 'onNext'],
  ['the last step', { ...step, end: true }, ['Sebelumnya', 'Selesai'], 'onDone'],
  [
    'a step of other words',
    { ...step, titleClose: 'Selesai' },
    ['Sebelumnya', 'Selesai'],
    'onNext',
  ],
  ['a hint', {}, ['Tutup'], 'onClose'],
  ['a hint of other words', { customBtnTitle: 'Mengerti' }, ['Mengerti'], 'onClose'],
])('%s has its buttons, and the last one calls on', async (_, props, titles, answer) => {
  const call = jest.fn();
  // Each row gets `onPrevious`, so on the first step it is `first` alone that removes
  // "Sebelumnya". The mock is spread last to replace the `onNext` that `step` brings.
  const all = { onPrevious() {}, ...props, [answer]: call };
  await render(<TooltipWalkthrough visible {...all} />);
  const buttons = screen.getAllByRole('button');
  expect(buttons.map((button) => button.props.accessibilityLabel)).toEqual(titles);
  await userEvent.press(screen.getByRole('button', { name: titles.at(-1) }));
  expect(call).toHaveBeenCalledTimes(1);
});

test('a bubble without buttons closes by a tap beside it; a hidden target gives way', async () => {
  const close = jest.fn();
  await render(
    <TooltipWalkthrough visible withoutButton onClose={close} isHide subContainer={<Text>B</Text>}>
      <Text>A</Text>
    </TooltipWalkthrough>,
  );
  expect(screen.queryByText('A')).toBeNull();
  expect(screen.getByText('B')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
  await pressBackdrop();
  expect(close).toHaveBeenCalledTimes(1);
});

const hintBesideMessage = (isDue: boolean, isOpen: boolean) => (
  <>
    <TooltipWalkthrough visible={isDue} title="Petunjuk" />
    <ModalMain visible={isOpen} title="Gagal dimuat" />
  </>
);

test('a bubble waits until no message lies over its target', async () => {
  const { rerender } = await render(hintBesideMessage(false, true));
  // The hint falls due while the message is already open. Closing the message must then be enough
  // to show it, with `visible` unchanged.
  await rerender(hintBesideMessage(true, true));
  expect(screen.queryByText('Petunjuk')).toBeNull();
  await rerender(hintBesideMessage(true, false));
  expect(screen.getByText('Petunjuk')).toBeOnTheScreen();
});

/**
 * With a bubble 277 wide, `left` can run from 12 to 375 - 277 - 12 = 86, and the tip from 20 to
 * 257.
 */
const room = { width: 375, top: 40, bottom: 780 };
const at = (x: number, y: number, height = 40) => ({ x, y, width: 60, height });

test.each([
  ['where it is wished', at(150, 400), 'top', { side: 'top', top: 40, height: 360 }],
  ['on the roomier side', at(150, 400), undefined, { side: 'top' }],
  ['where there is room', at(150, 60), 'top', { side: 'bottom', top: 100, height: 680 }],
  ['inside the left edge', at(0, 400), 'top', { left: 12, tip: 20 }],
  ['inside the right edge', at(315, 400), 'top', { left: 86, tip: 257 }],
  ['over a target that fills the screen', at(0, 0, 812), 'bottom', { height: 180 }],
  ['inside the room of a target above it', at(150, -1900), 'bottom', { top: 40, height: 740 }],
  ['inside the room of a target below it', at(150, 1900), 'top', { top: 40, height: 740 }],
])('a bubble is %s', (_, target, wish, place) => {
  expect(placeBubble(target, room, 277, wish)).toMatchObject(place);
});
