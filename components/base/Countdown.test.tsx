/*
 * Checks Countdown through the rendered text of its timer role, with Jest's fake timers standing
 * in for real seconds. Deadlines are built relative to the faked clock, so a case can step to just
 * before or well past one and compare text, calls to onEnd and the components that rendered.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { formatTimer } from '../../foundation/countdowns';
import { changeAppState } from '../../platform/app/appState';
import { rerendersOf } from '../../testing/rerenders';
import { settle } from '../../testing/time';
import { Countdown } from './Countdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const after = (seconds: number) => new Date(Date.now() + seconds * 1000);
const text = () => screen.getByRole('timer').props.children;

// 3723 seconds are 1 hour, 2 minutes and 3 seconds. 360,000 are 100 hours, so hours neither wrap
// into days nor stop at two digits, and a past deadline stays at zero.
test.each([
  [3723, undefined, '01:02:03', '01:02:02'],
  [360_000, undefined, '100:00:00', '99:59:59'],
  [60, formatTimer, '01:00', '00:59'],
  [-5, undefined, '00:00:00', '00:00:00'],
])('%i seconds ahead', async (seconds, format, now, next) => {
  await render(<Countdown to={after(seconds)} format={format} />);
  expect(text()).toBe(now);
  await settle(1000);
  expect(text()).toBe(next);
});

test('the end is reported once for each deadline, also for one that had passed', async () => {
  const onEnd = jest.fn();
  await render(<Countdown to={after(2)} onEnd={onEnd} />);
  // One millisecond short of the two-second deadline, nothing may be reported yet.
  await settle(1999);
  expect(onEnd).not.toHaveBeenCalled();
  await settle(60_000);
  expect(onEnd).toHaveBeenCalledTimes(1);
  await screen.rerender(<Countdown to={after(-10)} onEnd={onEnd} />);
  expect(onEnd).toHaveBeenCalledTimes(2);
  await screen.rerender(<Countdown to={undefined} onEnd={onEnd} />);
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('after the background it is right at once', async () => {
  const onEnd = jest.fn();
  await render(<Countdown to={after(60)} onEnd={onEnd} />);
  await act(async () => changeAppState('background'));
  // Moves the clock 30 seconds past the deadline without firing timers, so the zero must come from
  // the return to the foreground.
  jest.setSystemTime(Date.now() + 90_000);
  await act(async () => changeAppState('active'));
  expect(text()).toBe('00:00:00');
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('a second renders nothing but the countdown', async () => {
  await render(
    <Text>
      Batas Waktu Pembayaran: <Countdown to={after(60)} />
    </Text>,
  );
  expect(await rerendersOf(() => settle(1000))).toEqual(['Countdown', 'Text']);
});
