/*
 * Checks that the picture registries are complete, that remote illustrations have a file in the
 * sandbox, and that drawings keep their proportions.
 */
import { render } from '@testing-library/react-native';
import { existsSync } from 'node:fs';
import * as illustrations from '../illustrations';
import * as images from '.';

test('the registries hold every picture, and each resolves', () => {
  const { IMAGE_OSS, ...local } = illustrations;
  // `filter(Boolean)` drops exports without a value, so a picture that fails to resolve lowers the
  // count. Adding or removing one means changing the number.
  expect(Object.values(images).filter(Boolean)).toHaveLength(60);
  expect(Object.values(local).filter(Boolean)).toHaveLength(52);
  expect(Object.values(IMAGE_OSS)).toHaveLength(18);
});

test('the stand-in store has every remote illustration', () => {
  // Cuts scheme and host off, leaving "sandbox/oss/mobile/seller/…", relative to the working
  // directory.
  const missing = Object.values(illustrations.IMAGE_OSS).filter(
    (address) => !existsSync(`sandbox${address.replace(/^https?:\/\/[^/]+/, '')}`),
  );
  expect(missing).toEqual([]);
});

// The missing side is derived from 107 by 60: 214 * 60 / 107 = 120, and 30 * 107 / 60 = 53.5.
test.each([
  [{ width: 75, height: 41.5 }, 75, 41.5],
  [{ width: 214 }, 214, 120],
  [{ height: 30 }, 53.5, 30],
  [{}, 107, 60],
])('a drawing given %j is %d by %d', async (props, width, height) => {
  const { root } = await render(<images.ImageLogoVorna {...props} />);
  expect(root?.props).toMatchObject({ width, height });
});
