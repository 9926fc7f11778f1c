import { act } from '@testing-library/react-native';
import { wait } from '../foundation/wait';

/** Lets the app go on for so long, with its timers and requests. */
export const settle = (ms = 0) => act(() => wait(ms));

/** The same on a clock that the test has faked. */
export const passTime = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
