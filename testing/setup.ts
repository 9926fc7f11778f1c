import mockStorage from '@react-native-async-storage/async-storage/jest/async-storage-mock';
import { format } from 'node:util';
import { Platform } from 'react-native';

jest.mock('@react-native-async-storage/async-storage', () => mockStorage);
// The phone measures its safe area before anything shows; here nobody would.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// Animations jump to their end: their frames would land between the steps of a test.
Object.defineProperty(Platform, 'isDisableAnimations', { value: true });

// The toolkit's stand-in views never answer; menus and bubbles wait for their place.
const { default: views } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods');
views.measureInWindow.mockImplementation((measured: (...area: number[]) => void) =>
  measured(0, 0, 100, 44),
);

beforeEach(() => mockStorage.clear());
// A store still saves its state after the last test, with code that jest no longer loads.
afterAll(() => {
  mockStorage.getItem = () => new Promise(() => {});
});
// It would also keep the browser's lock, for which the next file's stores then wait without end.
Object.defineProperty(navigator, 'locks', { value: undefined, configurable: true });

const EXPECTED = [
  // A store's checks are slow on a busy machine.
  /^(Immutable|Serializable)StateInvariantMiddleware took/,
  // Screens hand each other callbacks.
  /^Non-serializable values were found in the navigation state/,
  // Answers and the toolkit's own clocks keep no step with a test, least of all on a busy machine.
  /^An update to .+ inside a test was not wrapped in act/,
  // The same, during a press whose renders are counted.
  /^The current testing environment is not configured to support act/,
];

// What the console is warned of is a fault of the test or of the code under it.
const complaints: Error[] = [];
for (const kind of ['warn', 'error'] as const) {
  // oxlint-disable-next-line no-console
  console[kind] = (...said: unknown[]) => {
    const text = format(...said);
    if (!EXPECTED.some((one) => one.test(text))) complaints.push(new Error(text));
  };
}
afterEach(() => {
  const [first] = complaints.splice(0);
  if (first) throw first;
});
