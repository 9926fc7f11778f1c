/**
 * Checks what the theme fixes while it loads: sizes, shadow depths and the two palettes. Since
 * those values never change afterwards, each case loads a fresh copy of the theme through
 * `themeOn`, on a pretended phone with its own system, level and width. Several copies can then be
 * compared side by side in one test.
 */
type Theme = typeof import('./index');
type Phone = { os: 'android' | 'ios'; level?: number; width?: number };

/** The theme as it starts on this phone: sizes and shadows are fixed while it loads. */
function themeOn({ os, level = 30, width = 375 }: Phone): Theme {
  let theme: Theme | undefined;
  // Modules required in here get a registry of their own. React Native must be required inside as
  // well, so that the theme reads the very instance changed here, and the theme must come last,
  // after the changes.
  jest.isolateModules(() => {
    const native: typeof import('react-native') = require('react-native');
    Object.defineProperty(native.Platform, 'OS', { value: os });
    Object.defineProperty(native.Platform, 'Version', { value: level });
    const window = { width, height: 667, scale: 2, fontScale: 1 };
    jest.spyOn(native.Dimensions, 'get').mockReturnValue(window);
    theme = require('./index');
  });
  if (!theme) throw new Error('The theme did not load');
  return theme;
}

test('sizes follow the window, two points less on Android', () => {
  const android = themeOn({ os: 'android' });
  const ios = themeOn({ os: 'ios' });
  const wide = themeOn({ os: 'android', width: 411 });
  expect([16, 0].map((size) => android.normalize(size))).toEqual([14, -2]);
  expect([16, 0].map((size) => ios.normalize(size))).toEqual([16, 0]);
  // 16 × 411 / 375 is 17.54, which rounds to 18 points; Android's two less make 16.
  expect(wide.normalize(16)).toBe(16);
  expect([android, ios, wide].map((theme) => theme.normalize(20, 'height'))).toEqual([18, 20, 18]);
});

const depths = ({ palettes: { default: colors, dark } }: Theme) => [
  colors.elevationLow,
  dark.elevationMedium,
];

test('shadows are deeper from Android 11 on', () => {
  expect(depths(themeOn({ os: 'android', level: 29 }))).toEqual([2, 3]);
  expect(depths(themeOn({ os: 'android', level: 30 }))).toEqual([6, 10]);
  expect(depths(themeOn({ os: 'ios', level: 30 }))).toEqual([2, 3]);
});

test('the dark palette differs in its text and lacks seven colours', () => {
  const { palettes } = themeOn({ os: 'android' });
  const { default: light, dark } = palettes;
  // `in` tells a removed key from one that is merely undefined, which `toEqual` would not.
  const missing = Object.keys(light).filter((key) => !(key in dark));
  expect(missing).toHaveLength(7);
  const shared = Object.entries(light).filter(([key]) => key in dark);
  expect({ ...Object.fromEntries(shared), text: '#333333' }).toEqual(dark);
});
