import mockStorage from '@react-native-async-storage/async-storage/jest/async-storage-mock';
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
