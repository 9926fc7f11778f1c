/*
 * Checks what happens to pictures between being picked and being sent: unreadable ones are
 * refused, clear parts turn white, and several photos are decoded one after another. The pictures
 * are made and examined in the browser, which has the canvas and the decoder. Bytes cross between
 * the test and the page as plain arrays of numbers.
 */
import type { Page } from '@playwright/test';
import { button, chooseFile, expect, largePhoto } from './app.ts';
import { ordersOf, test } from './orderHosts.ts';

/** A picture that is red in its left half, and clear in its right one. */
async function halfClear(app: Page) {
  const bytes = await app.evaluate(async () => {
    const canvas = new OffscreenCanvas(200, 100);
    const context = canvas.getContext('2d');
    if (context) context.fillStyle = '#f00';
    // Fills 100 of the 200 columns. The rest is never painted and stays fully transparent, which
    // WebP can keep.
    context?.fillRect(0, 0, 100, 100);
    const file = await canvas.convertToBlob({ type: 'image/webp' });
    return [...new Uint8Array(await file.arrayBuffer())];
  });
  return { name: 'logo.webp', mimeType: 'image/webp', buffer: Buffer.from(bytes) };
}

/** Whether the middle of each half has red, green and blue. */
const colours = (app: Page, file: ArrayBuffer) =>
  app.evaluate(
    async (bytes) => {
      const picture = await createImageBitmap(new Blob([new Uint8Array(bytes)]));
      const context = new OffscreenCanvas(200, 100).getContext('2d');
      context?.drawImage(picture, 0, 0);
      // Reads one pixel halfway down and drops its fourth value, the opacity.
      const at = (x: number) => [...(context?.getImageData(x, 50, 1, 1).data ?? [])].slice(0, 3);
      // JPEG shifts colours a little, so each part is only asked whether it is above 128. A red of
      // 254, 0, 0 gives true, false, false; white gives true three times. Clear parts turned black
      // would give false three times.
      return [at(50), at(150)].map((colour) => colour.map((part) => part > 128));
    },
    [...new Uint8Array(file)],
  );

type Chosen = { name: string; mimeType: string; buffer: Buffer };

async function pickInChat(app: Page, file: Chosen) {
  await app.getByRole('tab', { name: 'Chat' }).click();
  await app.getByRole('button', { name: /Rina/ }).click();
  await button(app, 'Lampirkan file').click();
  await chooseFile(app, button(app, 'Galeri'), file);
}

// Some browsers know no type for an iPhone's photos.
for (const mimeType of ['image/heic', '']) {
  test(`a picture that can't be drawn is refused as it is picked, its type "${mimeType}"`, async ({
    seller: app,
  }) => {
    // These bytes are no image in any format, so decoding fails whatever type is given.
    const buffer = Buffer.from('no picture');
    await pickInChat(app, { name: 'IMG_1.HEIC', mimeType, buffer });
    const text = 'IMG_1.HEIC tidak dapat dibaca. Pilih gambar JPG atau PNG.';
    await expect(app.getByText(text)).toBeVisible();
    // The message holds the name within a longer sentence, which an exact match passes over. Zero
    // therefore means that the file wasn't attached.
    expect(await app.getByText('IMG_1.HEIC', { exact: true }).count()).toBe(0);
  });
}

test('where a picture is clear it is sent white', async ({ seller: app, shop }) => {
  await pickInChat(app, await halfClear(app));
  await button(app, 'Kirim').click();
  await expect(button(app, 'Lihat gambar')).toBeVisible();
  const [stored] = Object.values(shop.market.state.files);
  expect(stored?.type).toBe('image/jpeg');
  expect(await colours(app, stored?.bytes as ArrayBuffer)).toEqual([
    [true, false, false],
    [true, true, true],
  ]);
});

test('of several photos no more than one at a time lies open in the memory', async ({
  seller: app,
  shop,
}) => {
  const orders = ordersOf(app, shop);
  await orders.open('acceptedService', 'list');
  await orders.press('Selesaikan Pekerjaan');
  await app.evaluate(() => {
    const open = { now: 0, most: 0 };
    // Keeps the real decoder before it is replaced below. The replacement has to be in place
    // before the photos are chosen.
    const { createImageBitmap: decode } = globalThis;
    Object.assign(globalThis, {
      open,
      async createImageBitmap(file: Blob) {
        // Counted before the decoding starts, so two decodings that overlap would raise "most" to
        // 2 even if neither had finished.
        open.now += 1;
        open.most = Math.max(open.most, open.now);
        const picture = await decode(file);
        const close = () => {
          open.now -= 1;
          // The picture's own close() now hides the built-in one. Calling picture.close() here
          // would call this function again without end, so the one of the prototype is used.
          ImageBitmap.prototype.close.call(picture);
        };
        return Object.assign(picture, { close });
      },
    });
  });
  const photo = await largePhoto(app);
  const photos = ['1.jpg', '2.jpg', '3.jpg'].map((name) => ({ ...photo, name }));
  await chooseFile(app, button(app, 'Klik untuk upload dokumen').last(), photos);
  await expect(app.getByText('3.jpg')).toBeVisible();
  // "now" at 0 means that all decoded photos were closed again. "most" at 1 also proves that the
  // counting decoder was used at all.
  expect(await app.evaluate(() => Reflect.get(globalThis, 'open'))).toEqual({ now: 0, most: 1 });
});
