/*
 * Runs the shrinking loop against a made-up camera whose file size follows from its area, and
 * checks that the result fits without being needlessly small.
 */
import { drawWithin, isWithin, limitsOf, writtenName } from './pictureSize';

/** A camera of 12 megapixels. Small pictures need more bytes for each point, as real ones do. */
async function draw(room: { width: number; height: number }) {
  // Never enlarges: a room of 500 by 500 gives a scale of 0.125, so 500 by 375.
  const scale = Math.min(1, room.width / 4000, room.height / 3000);
  const [width, height] = [Math.round(4000 * scale), Math.round(3000 * scale)];
  return { width, height, fileSize: 20_000 + (width * height) ** 0.94 };
}

test.each([
  // What the camera gives is 4.6 MB.
  [{}, 4000],
  [{ maxBytes: 2_000_000 }, 2300],
  [{ maxBytes: 299_999 }, 750],
  [{ maxWidth: 500, maxHeight: 500 }, 500],
])('within %j a photo stays at least %i points wide', async (size, width) => {
  const limits = limitsOf(size);
  const drawn = await drawWithin(limits, draw);
  expect(drawn.fileSize).toBeLessThanOrEqual(limits.bytes);
  expect(drawn.width).toBeGreaterThanOrEqual(width);
  // The type is added because the drawing has none, and a picture without one is refused.
  expect(isWithin(limits, { ...drawn, type: 'image/jpeg' })).toBe(true);
});

test('a photo that no form takes is written as one that they take', () => {
  const photo = { fileSize: 10, width: 10, height: 10 };
  expect(isWithin(limitsOf({}), { ...photo, type: 'image/heic' })).toBe(false);
  // Only the last ending is replaced, so the dot inside the name stays.
  expect(writtenName('IMG_1.2.HEIC', 'image/heic')).toBe('IMG_1.2.jpg');
  expect(writtenName('logo.png', 'image/png')).toBe('logo.png');
});
