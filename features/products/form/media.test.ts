/*
 * Checks how a form's media change and how a category path becomes a text and ids. The functions
 * on media return just the parts that change, so the tests merge each result over the earlier
 * state.
 */
import type { CategoryRecommendation } from '../../../services/types/product';
import { categoryIds, categoryText, recommendedPath } from './categories';
import { NO_MEDIA, openingMedia, photosWanted, without, withPhotos, withVideo } from './media';

const photos = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    fileName: `${index}.png`,
    uri: `photo ${index}`,
  }));

// Each row gives photos held, photos picked, how many the gallery may offer, and how many are held
// afterwards. A pick is cut to 5 and the total to 10: with 9 held, min(5, 10 − 9) = 1 is wanted,
// and 9 + 5 = 14 is cut to 10.
test.each([
  [0, 7, 5, 5],
  [3, 5, 5, 8],
  [8, 2, 2, 10],
  [9, 5, 1, 10],
  [10, 1, 0, 10],
])('%i photos and %i picked: %i are wanted, %i held', (held, picked, wanted, after) => {
  const media = { ...NO_MEDIA, image: { assets: photos(held) } };
  expect(photosWanted(media)).toBe(wanted);
  expect(withPhotos(media, photos(picked)).image?.assets).toHaveLength(after);
});

/**
 * The `?v=2` must not end up in the certificate's name or type. The document has no
 * `originalname`, so its name is made from its ending.
 */
const stored = openingMedia({
  tkdn_ref: 'files.umkm.example/a/tkdn.pdf?v=2',
  assets: [
    { type: 'image', asset_ref: 'files.umkm.example/a/kopi.png' },
    { type: 'video', asset_ref: 'files.umkm.example/a/kopi.mp4' },
    { type: 'product_file', asset_ref: 'files.umkm.example/a/brosur.pdf' },
  ],
});

test('a stored product brings its media, each where it belongs', () => {
  expect(stored).toMatchObject({
    image: { assets: [{ fileName: 'kopi.png', uri: 'https://files.umkm.example/a/kopi.png' }] },
    video: { assets: [{ fileName: 'kopi.mp4' }] },
    supportedFile: { assets: [{ originalname: 'File Pendukung.pdf' }] },
    certificate: { name: 'file_tkdn.pdf', type: 'application/pdf' },
  });
});

test('the marketplace is sent what the seller took out, in this order', () => {
  // The picked photo goes behind the stored one: kopi.png is at 0 and 0.png at 1, which is why
  // 0.png is taken out first below.
  let media = { ...stored, ...withPhotos(stored, photos(1)) };
  // Functions rather than results, so that each step works on `media` as the steps before it left
  // it.
  const steps = [
    () => without(media, 'image', 1),
    () => without(media, 'image', 0),
    () => without(media, 'supportedFile', 0),
    () => withVideo(media, [{ uri: 'new' }]),
    () => withVideo(media, null),
  ];
  for (const step of steps) media = { ...media, ...step() };
  expect(media).toMatchObject({ image: null, supportedFile: null, video: null });
  // `without` records a photo that was never stored, such as 0.png, too. `withVideo` records
  // stored videos alone: kopi.mp4 when it is replaced, and nothing for the new one dropped after
  // it.
  expect(media.delAssets.map(({ fileName }) => fileName)).toEqual([
    '0.png',
    'kopi.png',
    'brosur.pdf',
    'kopi.mp4',
  ]);
});

// The limit itself is still accepted; one byte more sets the error and leaves no video.
test.each([
  [10_000_000, false],
  [10_000_001, true],
])('a video of %i bytes is refused: %s', (fileSize, videoError) => {
  const { video, ...media } = withVideo(NO_MEDIA, [{ uri: 'new', fileSize }]);
  expect([media.videoError, video === null]).toEqual([videoError, videoError]);
});

const found: CategoryRecommendation = { parent_id: '1', parent_name: 'A', id: '3', name: 'C' };

// Without a child, the recommendation's own id moves up to the second level. `toEqual` takes an
// undefined property for a missing one but not for null, so `id_grand_child` must really be null
// where the path has no third entry.
test.each([
  [
    recommendedPath({ ...found, child_id: '2', child_name: 'B' }),
    'A / B / C',
    { id: '1', id_child: '2', id_grand_child: '3' },
  ],
  [recommendedPath(found), 'A / C', { id: '1', id_child: '3', id_grand_child: null }],
  [[{ value: '1', label: 'A' }], 'A', { id: '1', id_child: undefined, id_grand_child: null }],
  [
    [{ value: '1', label: 'A' }, { value: '2', label: 'B' }, {}],
    'A / B',
    { id: '1', id_child: '2', id_grand_child: undefined },
  ],
  [[], '', { id_grand_child: null }],
])('a product is filed under the chosen path %#', (path, text, ids) => {
  expect(categoryText(path)).toBe(text);
  expect(categoryIds(path)).toEqual(ids);
});
