/*
 * Drives the decoration screen inside the whole app and checks both the requests that it sends and
 * what the simulated market has stored afterwards. `openDecoration` prepares the stored banner and
 * returns the helpers that most of the tests share. The last test needs no app: it checks the crop
 * arithmetic alone.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import type { RouteParams } from '../../core/navigation/params';
import { fileOf, openDevice } from '../../testing/device';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';
import { filling, partInFrame } from './editor/crop';

/**
 * Loading and saving use this same path, so `sent` has to tell them apart by their method.
 */
const BANNER = '/seller/setting/banner';
const STORED = 'files.umkm.example/seed/banner-promo-lama.png';
const SAVED = 'Banner berhasil disimpan.';

async function openDecoration(banner_image = '', is_banner_active = false) {
  // The app starts on another screen, so the stored banner is in place before the decoration
  // screen loads it.
  const app = await openApp('payment-status', { signedIn: true });
  const { decoration } = app.market.account();
  // Changed in place: tests later read from this same object what a save has stored.
  Object.assign(decoration, { banner_image, is_banner_active });
  await act(async () => nav.navigate('store-decoration'));
  await app.waitFor('Banner Toko');
  const sent = () => app.market.control.requests(BANNER).filter(({ method }) => method === 'PATCH');

  /** Chooses a picture, and takes it over from the editor as it is. */
  async function pick(size: number, msInEditor = 0) {
    openDevice([fileOf('spanduk.png', 'image/png', size)]);
    await app.press('Tap untuk unggah gambar');
    await app.press('Galeri');
    await app.waitForRoute('image-editor');
    // Lets time pass while the editor is open, for instance until a save begun earlier has ended.
    await settle(msInEditor);
    const params = app.route()?.params as RouteParams['image-editor'];
    // Hands the picked file back uncut through the route's callback, so its name and size arrive
    // unchanged in the request.
    await act(async () => params?.data && params.callback?.(params.data));
    await app.press('Kembali');
    await app.waitForRoute('store-decoration');
  }
  return { ...app, decoration, sent, pick };
}

test('the switch saves at once, the button a new picture', async () => {
  const app = await openDecoration(STORED);
  expect(app.sees('Simpan')).toBe(false);
  await app.press('Banner Toko');
  await app.waitFor('Simpan');
  await settle(100);
  // The switch sends the stored picture's address along, not a file.
  expect(app.sent().map(({ body }) => body)).toEqual([
    { is_banner_active: 'true', banner_image: STORED },
  ]);
  expect(app.sees(SAVED)).toBe(false);
  // Nothing differs from what is stored.
  await app.press('Simpan');
  // Still the one request of the switch: the button added none.
  expect(app.sent()).toHaveLength(1);

  await app.pick(500);
  await app.press('Simpan');
  await app.waitFor(SAVED);
  expect(app.sent()[1]?.body).toEqual({
    is_banner_active: 'true',
    banner_image: { name: 'spanduk.png', type: 'image/png', size: 500 },
  });
  expect(app.decoration.banner_image).toMatch(/spanduk.png$/);
});

// The file is one byte over ten million. Pressing the button afterwards must send nothing either.
test('a picture over 10 MB is refused, and the banner stays', async () => {
  const app = await openDecoration(STORED, true);
  await app.pick(10_000_001);
  await app.waitFor(/^Ukuran .*maksimum 10 MB/);
  await app.press('Simpan');
  expect(app.sent()).toEqual([]);
});

// The switch's save takes 3000 ms. With 0 the picture comes back while that save is running, with
// 4000 after it has ended; neither order may lose the picture or the switch.
test.each([0, 4000])(
  'the switch and a picture chosen while it is saved stay, after %i ms',
  async (ms) => {
    const app = await openDecoration(STORED);
    app.market.control.route({ method: 'PATCH', path: BANNER, delayMs: 3000 });
    await app.press('Banner Toko');
    await app.pick(500, ms);
    // Longer than the delay, so the switch's save is over before the button is pressed.
    await settle(4000);
    await app.press('Simpan');
    await settle(4000);
    expect(app.decoration.banner_image).toMatch(/spanduk.png$/);
    expect(app.decoration.is_banner_active).toBe(true);
  },
);

test('a refusal is shown, the next try saves; a failed load can be repeated', async () => {
  const app = await openApp('payment-status', { signedIn: true });
  const { control } = app.market;
  app.market.account().decoration.banner_image = STORED;
  // Set before the screen opens, because its first load is the one to be refused. `times: 1` lets
  // the repeated load through.
  control.route({ method: 'GET', path: BANNER, refuse: 'Gangguan', times: 1 });
  await act(async () => nav.navigate('store-decoration'));
  await app.waitFor('Gangguan');
  await app.press('Coba Lagi');
  control.route({ method: 'PATCH', path: BANNER, refuse: 'Banner ditolak', times: 1 });
  await app.press('Banner Toko');
  await app.waitFor('Banner ditolak');
  expect(app.market.account().decoration.is_banner_active).toBe(false);
  // After a refusal the switch must show the stored state again, not the one that was asked for.
  expect(screen.getByRole('switch', { name: 'Banner Toko' })).not.toBeChecked();
  await app.press('Banner Toko');
  await settle(500);
  expect(app.market.account().decoration.is_banner_active).toBe(true);
});

// Without a stored picture the switch alone sends nothing, and neither does choosing one. The
// button then sends both in a single request.
test('the first banner goes live with its picture, not before', async () => {
  const app = await openDecoration();
  await app.press('Banner Toko');
  await app.pick(500);
  expect(app.sent()).toEqual([]);
  await app.press('Simpan');
  await app.waitFor(SAVED);
  expect(app.sent()).toHaveLength(1);
  expect(app.decoration).toMatchObject({ is_banner_active: true });
});

test('the frame is always full, and what lies in it is cut', () => {
  const picture = { width: 1000, height: 1000 };
  const frame = { width: 400, height: 100 };
  const centred = { x: 0, y: 0, scale: 1 };
  const inFrame = (place: typeof centred) =>
    partInFrame(picture, frame, filling(picture, frame, place));
  // To fill 400x100 the square is drawn at 400x400. Of its height 300 lie outside, half of them
  // above: 150 / 400 = 0.375, and 100 / 400 = 0.25 is seen.
  expect(inFrame(centred)).toEqual({ x: 0, y: 0.375, width: 1, height: 0.25 });
  // Dragged far down: the picture's upper edge is the frame's.
  expect(inFrame({ x: 90, y: 900, scale: 0.2 })).toEqual({ x: 0, y: 0, width: 1, height: 0.25 });
  // Now drawn at 800x800: 200 / 800 lie to the left and 350 / 800 above, and the frame shows 400 /
  // 800 by 100 / 800.
  expect(inFrame({ ...centred, scale: 2 })).toEqual({
    x: 0.25,
    y: 0.4375,
    width: 0.5,
    height: 0.125,
  });
});
