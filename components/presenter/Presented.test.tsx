/*
 * Drives `Presented` through gestures, rerenders and notices, and looks at what is on screen after
 * each step. The clock is faked for each test, so a panel that was told to hide is expected to be
 * gone only after `settle` has moved the time on.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { hideToasts, showSnackbar, showToast } from '../../foundation/notices';
import { pressBackdrop, pressBackKey, swipeDown } from '../../testing/gestures';
import { settle } from '../../testing/time';
import { NoticeHost } from '../notices/NoticeHost';
import { Presented, type PresentedProps } from './Presented';

const LEAVING = 500;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['onBackdrop', pressBackdrop],
  ['onBack', pressBackKey],
  ['onSwipe', swipeDown],
] as const)(
  'only %s answers its own gesture, and the parent hides the panel',
  async (name, gesture) => {
    const onGesture = jest.fn();
    // The computed key sets one handler per run; the other two gestures find none.
    const props: PresentedProps = { visible: true, testID: 'panel', [name]: onGesture };
    await render(<Presented {...props} />);
    await pressBackdrop();
    await pressBackKey();
    await swipeDown();
    // Three gestures but one call: the other two didn't reach this handler. The count of 2 below
    // then ties it to its own gesture.
    expect(onGesture).toHaveBeenCalledTimes(1);
    await gesture();
    expect(onGesture).toHaveBeenCalledTimes(2);
    // `visible` was true throughout, so even an answered gesture leaves the panel there.
    expect(screen.getByTestId('panel')).toBeOnTheScreen();
  },
);

const result = (visible: boolean, text: string) => (
  <Presented visible={visible}>
    <Text>{text}</Text>
    <TextInput testID="search" />
  </Presented>
);

test('a leaving panel keeps its last content, is gone within 500 ms and opens afresh', async () => {
  await render(result(false, ''));
  expect(screen.queryByTestId('search')).toBeNull();
  await screen.rerender(result(true, 'Gagal'));
  const firstSearch = screen.getByTestId('search');
  // Hides the panel and empties its text in one step, as parents do; the old text must still show.
  await screen.rerender(result(false, ''));
  expect(screen.getByText('Gagal')).toBeOnTheScreen();

  await screen.rerender(result(true, 'Berhasil'));
  expect(screen.getByText('Berhasil')).toBeOnTheScreen();
  // Reopened while still leaving, the panel must build its content anew: a field carried over
  // would keep what was typed into it.
  expect(screen.getByTestId('search')).not.toBe(firstSearch);
  // Outlasts the first leaving, whose end must not take away the panel that has opened since.
  await settle(LEAVING);
  expect(screen.getByText('Berhasil')).toBeOnTheScreen();

  await screen.rerender(result(false, ''));
  await settle(LEAVING);
  expect(screen.queryByText('Berhasil')).toBeNull();
});

function Stack() {
  const [isFirst, setFirst] = useState(true);
  const [isSecond, setSecond] = useState(true);
  return (
    <>
      <Presented visible={isFirst} testID="first" onBack={() => setFirst(false)} />
      <Presented visible={isSecond} testID="second" onBack={() => setSecond(false)} />
    </>
  );
}

test('the back key closes the top panel first, also while that one is still leaving', async () => {
  await render(<Stack />);
  await pressBackKey();
  // Nothing settles between the presses, so "second" is closed but still leaving. The key has to
  // skip it and reach "first".
  await pressBackKey();
  await settle(LEAVING);
  expect(screen.queryByTestId('second')).toBeNull();
  expect(screen.queryByTestId('first')).toBeNull();
});

/**
 * The prefix shows that a toast was drawn by the renderer handed to the host.
 */
const success = ({ message }: { message: string }) => <Text>{`OK ${message}`}</Text>;
const page = (hasSheet: boolean) => (
  <>
    <Presented visible={hasSheet} testID="sheet" />
    <NoticeHost renderToastType={{ success }} />
  </>
);

test('notices show above an open sheet, outlive it, and the newest replaces the last', async () => {
  const onPress = jest.fn();
  await render(page(true));
  await act(async () => {
    showSnackbar({ text: 'Lama' });
    // Replaces "Lama", being a snackbar too, while the toast after it shows beside it.
    showSnackbar({ text: 'Gagal', duration: 'indefinite', action: { text: 'Tutup', onPress } });
    showToast({ message: 'Tersimpan', type: 'success', duration: 0 });
  });
  expect(screen.queryByText('Lama')).toBeNull();
  expect(screen.getAllByText('OK Tersimpan')).toHaveLength(1);
  await screen.rerender(page(false));
  // Covers the sheet's leaving and a long wait: an "indefinite" notice must survive both, and move
  // to the page without doubling.
  await settle(60_000);
  expect(screen.getAllByText('Gagal')).toHaveLength(1);
  await userEvent.press(screen.getByText('Tutup'));
  await act(async () => hideToasts());
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Gagal')).toBeNull();
  expect(screen.queryByText('OK Tersimpan')).toBeNull();
});
