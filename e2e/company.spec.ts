/*
 * Tests of two company settings: a changed name that waits for approval, and a banner picture that
 * is turned, cropped and saved. Both clear the market's request log at chosen moments and then
 * compare it as a whole, so a request too many fails as surely as one too few. The picture helpers
 * work inside the page, because they need the browser's canvas to draw the test image and to
 * examine the stored one.
 */
import type { Page } from '@playwright/test';
import { button, chooseFile, expect, expectScreen, pullDown, test } from './app.ts';

const PROFILE = '/seller/profile';
const BANNER = '/seller/setting/banner';

test('the company’s new name waits for the admins, and is the company’s once they agree', async ({
  seller: app,
  shop,
}) => {
  const { control, act } = shop.market;
  const asked = () => control.requests().map(({ method, path }) => `${method} ${path}`);
  await app.getByRole('tab', { name: 'Akun' }).click();
  await button(app, 'Pengaturan Perusahaan').click();
  // From here the log holds only what opening the profile asks for.
  control.clearRequests();
  await button(app, 'Profil Perusahaan').click();
  await expectScreen(app, 'companyProfile');
  const name = app.getByLabel('Nama Perusahaan', { exact: true });
  await expect(name).toHaveValue('PT Maju Jaya Sentosa');
  // The stored pin has its address: until then it would count as a change.
  await expect(app.getByText(/^Jl. Bulungan No. 76/)).toBeVisible();
  // Sorted on both sides, since the order in which the screen asks doesn't matter; a request made
  // twice would still fail.
  expect(asked().toSorted()).toEqual(
    [
      'GET /areas',
      'GET /business-activities',
      'GET /business-fields',
      'GET /seller/documents',
      `GET ${PROFILE}`,
      'GET /seller/support-company/bumn',
      'GET /seller/support-company/organization',
    ].toSorted(),
  );

  control.clearRequests();
  await button(app, 'Simpan').click();
  await expect(app.getByText(/Karena tidak ada perubahan data/)).toBeVisible();
  // Without a change, saving must not reach the market at all.
  expect(asked()).toEqual([]);

  await name.fill('Toko Uji');
  await button(app, 'Simpan').dblclick();
  await expect(app.getByText('Profil perusahaan berhasil diubah')).toBeVisible();
  const notice = app.getByText(/^Perubahan yang Anda lakukan belum aktif/);
  await expect(notice).toBeVisible();
  // Two presses give one PATCH, followed by one GET that reads the profile again.
  expect(asked()).toEqual([`PATCH ${PROFILE}`, `GET ${PROFILE}`]);
  // The account keeps the old name until the approval below.
  expect(shop.market.account().user.seller?.name).toBe('PT Maju Jaya Sentosa');

  act.adminApprovesCompany();
  // Pulling down loads the profile again, which brings in the approval.
  await pullDown(app);
  await expect(notice).toBeHidden();
  await expect(name).toHaveValue('Toko Uji');
});

/** What the picture at this address holds: its size, and the colour in its middle. */
const look = (app: Page, address: string) =>
  app.evaluate(async (source) => {
    const picture = await createImageBitmap(await (await fetch(source)).blob());
    const { width, height } = picture;
    const context = new OffscreenCanvas(width, height).getContext('2d');
    context?.drawImage(picture, 0, 0);
    // One pixel from the middle, as red, green, blue and opacity; the first two are enough to tell
    // the halves apart.
    const [red = 0, green = 0] = context?.getImageData(width / 2, height / 2, 1, 1).data ?? [];
    return { width, height, colour: red > green ? 'red' : 'green' };
  }, address);

/** A picture whose left half is red and whose right half is green. */
const twoColours = (app: Page) =>
  app.evaluate(async () => {
    const canvas = new OffscreenCanvas(800, 400);
    const context = canvas.getContext('2d');
    for (const [colour, x] of [
      ['#f00', 0],
      ['#0f0', 400],
    ] as const) {
      if (context) context.fillStyle = colour;
      context?.fillRect(x, 0, 400, 400);
    }
    // Returned as a plain array of numbers, which passes from the page to the test, where it
    // becomes a buffer again.
    return [...new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer())];
  });

test('a photo, turned and cut to shape, becomes the banner of the store page', async ({
  seller: app,
  shop,
}) => {
  const { control, account } = shop.market;
  const sent = () => control.requests(BANNER).map(({ method }) => method);
  await app.getByText('Dekorasi Toko').click();
  await expectScreen(app, 'store-decoration');
  await expect(app.getByRole('switch').first()).toBeVisible();
  // Cleared once the switches are there, so the loading of the settings isn't counted.
  control.clearRequests();
  await app.getByRole('switch').first().click();
  await expect(app.getByText(/^Upload banner berukuran/).first()).toBeVisible();

  const buffer = Buffer.from(await twoColours(app));
  await button(app, 'Tap untuk unggah gambar').first().click();
  const picture = { name: 'spanduk.png', mimeType: 'image/png', buffer };
  await chooseFile(app, button(app, 'Galeri'), picture);
  await expectScreen(app, 'image-editor');
  // Turned to the right the red half is on top; dragged down, it fills the frame.
  await button(app, 'Putar').click();
  const area = app.getByLabel('Area potong');
  const box = await area.boundingBox();
  // Starts 20 pixels below the upper edge of the crop area, to leave room for dragging 300
  // downwards.
  const [x, y] = [180, (box?.y ?? 0) + 20];
  await app.mouse.move(x, y);
  await app.mouse.down();
  await app.mouse.move(x, y + 300, { steps: 8 });
  await app.mouse.up();
  await button(app, 'Simpan').last().click();
  await expectScreen(app, 'store-decoration');

  // The banner isn't on before it has a picture.
  expect(sent()).toEqual([]);
  await button(app, 'Simpan').first().dblclick();
  await expect(app.getByText('Banner berhasil disimpan.')).toBeVisible();
  // One save despite the double press, and one reading after it.
  expect(sent()).toEqual(['PATCH', 'GET']);
  // Swaps everything before the first slash for `/files`, so `a/b.png` becomes `/files/b.png`, the
  // address the shop serves it from.
  const stored = account().decoration.banner_image.replace(/^[^/]+/, '/files');
  // Turned, the 800 by 400 picture is 400 wide and 800 high with red on top. A frame of 400 by 100
  // at its upper end therefore has a red middle; without the turn or the drag the result would
  // differ.
  expect(await look(app, stored)).toEqual({ width: 400, height: 100, colour: 'red' });
  const shown = app.locator(`img[src*="${stored}"]`);
  // In the miniature and under it, on both pages.
  await expect(shown).toHaveCount(4);
});
