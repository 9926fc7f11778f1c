/*
 * Tests how the message dialogs are left: which gestures and buttons reach which callback, and in
 * what order. Callbacks write their names into a shared list or are mocks, so a call too many
 * fails a test as surely as a missing one. The dialogs stay open after a press, because the tests
 * change the visibility themselves.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { pressBackdrop, pressBackKey, pressButton, swipeDown } from '../../testing/gestures';
import { ModalAlert } from './ModalAlert';
import { ModalNPS } from './ModalNPS';
import { ModalNotification } from './ModalNotification';
import { ModalSuccess } from './ModalSuccess';

/**
 * Runs all three gestures in a fixed order, so that a test can show which of them have no effect.
 */
async function makeEveryGesture() {
  await pressBackdrop();
  await pressBackKey();
  await swipeDown();
}

test('a notice is closed by its icon and its buttons, by no gesture', async () => {
  const calls: string[] = [];
  // `void` drops the new length that `push` returns, so the callback gives back nothing.
  const callback = (name: string) => () => void calls.push(name);
  await render(
    <ModalNotification
      isVisible
      btnLeftTitle="Nanti"
      btnRightTitle="Ubah"
      onClose={callback('close')}
      onLeftPress={callback('left')}
      onRightPress={callback('right')}
    />,
  );
  await makeEveryGesture();
  for (const name of ['Tutup', 'Nanti', 'Ubah']) await pressButton(name);
  // The gestures came first, so a call from one of them would stand at the front of this list.
  expect(calls).toEqual(['close', 'left', 'right']);
});

test('an alert has a second button only when that can do something', async () => {
  const close = jest.fn();
  const cancel = jest.fn();
  await render(<ModalAlert isVisible onClose={close} />);
  expect(screen.getAllByRole('button')).toHaveLength(1);
  await makeEveryGesture();
  // Two of the three gestures call `onClose`.
  expect(close).toHaveBeenCalledTimes(2);
  await screen.rerender(<ModalAlert isVisible onCancelPress={cancel} />);
  await pressButton('Nanti Dulu');
  expect(cancel).toHaveBeenCalledTimes(1);
});

test('a result is closed by a tap above it and by its second button, not by its main one', async () => {
  const calls: string[] = [];
  const callback = (name: string) => () => void calls.push(name);
  await render(
    <ModalSuccess
      opened
      showCancelBtn
      btnText="Lanjut"
      btnCancelText="Batal"
      setOpened={(isOpen) => calls.push(`opened ${isOpen}`)}
      onClose={callback('close')}
      onPress={callback('main')}
      cancelBtnPress={callback('cancel')}
    />,
  );
  await makeEveryGesture();
  // One gesture out of three acts, and it makes both calls: `setOpened` first, then `onClose`.
  expect(calls).toEqual(['opened false', 'close']);
  await pressButton('Batal');
  await pressButton('Lanjut');
  // `slice(2)` skips the two calls made by the gestures. "Lanjut" adds only "main", with no
  // "opened false" before it.
  expect(calls.slice(2)).toEqual(['opened false', 'cancel', 'main']);
});

const chosen = () => screen.getByRole('radio', { checked: true }).props.accessibilityLabel;

test('the score starts over at each opening and is handed over by "Lanjut" alone', async () => {
  const submit = jest.fn();
  const close = jest.fn();
  const view = (visible: boolean, value?: number) => (
    <ModalNPS visible={visible} value={value} onSubmit={submit} onClose={close} />
  );
  await render(view(true, 7));
  expect(chosen()).toBe('7');
  await userEvent.press(screen.getByRole('radio', { name: '3' }));
  await pressButton('Nanti Dulu');
  // `close` is a mock that hides nothing, so the sheet is still open with 3 chosen, and "Lanjut"
  // can submit it next.
  expect(submit).not.toHaveBeenCalled();
  await pressButton('Lanjut');
  expect(submit).toHaveBeenCalledWith(3);
  // The value is left out from here on, so the new opening falls back to 0, neither the 3 chosen
  // before nor the first 7.
  await screen.rerender(view(false));
  await screen.rerender(view(true));
  expect(chosen()).toBe('0');
});
