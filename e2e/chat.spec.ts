/*
 * Tests of the seller's chat: answering a buyer, sending a picture through failures, opening a
 * room from a push message, templates and transcripts, and the scroll place of a long room. The
 * helpers drive the page, while `shop.market` plays the other side: `act` lets buyers write or the
 * cloud connection break, and `control` bends single requests and records what was sent. The tests
 * therefore check both what the seller sees and how often the market was really asked.
 */
import type { Locator, Page } from '@playwright/test';
import { button, chooseFile, expect, expectScreen, openScreen, savedBy, test } from './app.ts';

const SEND = '/chat-core/send-message';
const HELLO = 'Selamat pagi, apakah bisa dikirim hari ini?';
const PICTURE = {
  name: 'foto.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==',
    'base64',
  ),
};

/** The inbox below the room holds its newest text, too. */
const bubble = (app: Page, text: string) => app.getByText(text).filter({ visible: true });
const field = (app: Page) => app.getByPlaceholder('Enter chat..');

async function write(app: Page, text: string) {
  await field(app).fill(text);
  await button(app, 'Kirim').click();
}

/** Holds a thing and lets it go so far away. */
async function drag(app: Page, thing: Locator, way: { x?: number; y?: number }) {
  const box = await thing.boundingBox();
  // An element that isn't drawn has no box, and without one there is no point to press.
  if (!box) throw new Error('There is nothing to drag');
  const { x = 0, y = 0 } = way;
  const [left, top] = [box.x + box.width / 2, box.y + box.height / 2];
  await app.mouse.move(left, top);
  await app.mouse.down();
  await app.waitForTimeout(300);
  // Moving in eight steps gives the page movements along the way and not a single jump, as a
  // finger or hand would.
  await app.mouse.move(left + x, top + y, { steps: 8 });
  await app.mouse.up();
}

async function openInbox(app: Page) {
  await app.getByRole('tab', { name: 'Chat' }).click();
  await expect(app.getByText('Kotak Masuk')).toBeVisible();
}

test('the seller answers a buyer, who writes back', async ({ seller: app, shop }) => {
  const { control, act } = shop.market;
  await openInbox(app);
  const row = app.getByRole('button', { name: /Rina/ });
  await expect(row.getByText(HELLO)).toBeVisible();
  await expect(row.getByText('Hari ini', { exact: true })).toBeVisible();
  await expect(row.getByText('1', { exact: true })).toBeVisible();
  // The buyer is present before the room opens, so "Online" can be expected there.
  act.buyerComes('rina');
  await row.click();
  await expectScreen(app, 'inbox-chat');
  await expect(app.getByText('Online')).toBeVisible();

  await write(app, 'Bisa, siang ini.');
  await expect(bubble(app, 'Bisa, siang ini.')).toBeVisible();
  await expect(field(app)).toHaveValue('');
  // Comparing the whole list also proves that the text was sent exactly once.
  expect(control.requests(SEND).map(({ body }) => body)).toEqual([
    expect.objectContaining({
      receiver: { id: expect.any(String), role: 'buyer' },
      encryptable: true,
    }),
  ]);

  // What is written while the connection is gone arrives once it is back.
  act.cloudBreaks();
  act.buyerWrites('rina', 'Terima kasih!');
  act.cloudReturns();
  await expect(bubble(app, 'Terima kasih!')).toBeVisible({ timeout: 20_000 });
  await button(app, 'Kembali').click();
  await expect(row.getByText('Terima kasih!')).toBeVisible();
  // The count of 1 from the start must be gone, as the messages were read inside the room.
  await expect(row.getByText('1', { exact: true })).toBeHidden();
});

test('a picture answers a message; refused, slow or lost, it goes once', async ({
  seller: app,
  shop,
}) => {
  const { control } = shop.market;
  await openInbox(app);
  await app.getByRole('button', { name: /Rina/ }).click();
  // One bubble now; the count of 2 at the end comes from the quote in the reply.
  await expect(bubble(app, HELLO)).toHaveCount(1);
  await drag(app, bubble(app, HELLO), { x: 90 });
  await expect(button(app, 'Hapus balasan')).toBeVisible();
  await button(app, 'Lampirkan file').click();
  await chooseFile(app, button(app, 'Galeri'), PICTURE);
  await expect(app.getByText('foto.png')).toBeVisible();

  // All of it waits while the seller is elsewhere.
  await field(app).fill('Ini paketnya');
  await button(app, 'Kembali').click();
  await app.getByRole('button', { name: /Rina/ }).click();
  await expect(button(app, 'Hapus balasan')).toBeVisible();
  // Each rule below holds for one request only, so each press of "Kirim" meets its own failure:
  // first the upload is dropped, then the message is refused, then the message is dropped.
  control.route({ method: 'POST', path: '/cloud/files', drop: true, times: 1 });
  await button(app, 'Kirim').click();
  await expect(app.getByText('File gagal diunggah, silakan coba lagi.')).toBeVisible();
  control.route({ method: 'POST', path: SEND, refuse: 'Ditolak', times: 1 });
  await button(app, 'Kirim').click();
  await expect(app.getByText('Ditolak')).toBeVisible();
  control.route({ method: 'POST', path: SEND, drop: true, times: 1 });
  await button(app, 'Kirim').click();
  // A lost request must leave the quote and the text in place, so that the seller can press again
  // without writing anew.
  await expect(button(app, 'Hapus balasan')).toBeVisible();
  await expect(field(app)).toHaveValue('Ini paketnya');
  // This one arrives, and its answer gets lost.
  control.route({ method: 'POST', path: SEND, delayMs: 1000, drop: 'after', times: 1 });
  // The answer is held for a second, so the second press falls while the first is still under way
  // and must not send again.
  await button(app, 'Kirim').dblclick();
  await expect(field(app)).toHaveValue('');
  // `count` doesn't wait: at the moment the field is empty, no notice of a broken connection may
  // stand.
  expect(await app.getByText(/Koneksi Anda terputus/).count()).toBe(0);

  await expect(button(app, 'Lihat gambar')).toHaveCount(1);
  await expect(bubble(app, 'Ini paketnya')).toHaveCount(1);
  await expect(bubble(app, HELLO)).toHaveCount(2);
  // The refused message is the first request and the dropped one the second, so the third is the
  // one that arrived. The failed upload never got as far as a message. Anything in `more` would be
  // a duplicate from the double press or from a repeat after the lost answer.
  const [, , third, ...more] = control.requests(SEND).map(({ body }) => body);
  expect(third).toMatchObject({ image: /^http/, replyQuote: { message: HELLO, type: 'text' } });
  expect(more).toEqual([]);
});

test('a push message opens a new room, which both find in their inboxes once', async ({
  seller: app,
  shop,
}) => {
  // The room is marked as new and comes only with the push, so it has to be made when the seller
  // writes.
  const item = { title: 'Toko Sinar', id: 'buyer-sinar', roomId: 'private:roomnew', isNew: true };
  shop.market.control.push({
    notification: { title: 'Chat baru' },
    data: {
      route_mobile: 'inbox-chat',
      route_params_mobile: JSON.stringify({ item }),
    },
  });
  await app.getByText('Chat baru').click();
  await expectScreen(app, 'inbox-chat');
  for (const text of ['Halo', 'Pesanan siap']) {
    await write(app, text);
    // An empty field tells that the first text has been taken, so the second doesn't overwrite it.
    await expect(field(app)).toHaveValue('');
  }
  await expect(app.getByText('Pesanan siap')).toBeVisible();
  await button(app, 'Kembali').click();
  await openInbox(app);
  await expect(app.getByText('Pesanan siap')).toHaveCount(1);
  const rooms = shop.market.cloud
    .all('room-users')
    .filter(({ data }) => data.roomId === item.roomId);
  // Two messages went into the new room, yet it may be entered only once.
  expect(rooms).toHaveLength(1);
});

test('the seller keeps templates, and takes a chat along as a file', async ({ seller: app }) => {
  await openInbox(app);
  await app.getByRole('button', { name: /Rina/ }).click();
  await expect(button(app, 'Barang siap dikirim hari ini.')).toBeVisible();
  await button(app, 'Pengaturan chat').click();
  await button(app, 'Atur Template Chat').click();
  await expectScreen(app, 'template-chat');

  await button(app, 'Tambah Template').click();
  const text = app.getByPlaceholder('Tulis template chat dengan maksimal 50 karakter');
  await text.fill('Sampai jumpa!');
  await button(app, 'Simpan').click();
  await expect(app.getByText('Berhasil tambah template chat')).toBeVisible();
  await button(app, 'Ubah Sampai jumpa!').click();
  await text.fill('Sampai jumpa lagi!');
  await button(app, 'Simpan').click();
  // The form must be closed before the drag, or it could lie over the list.
  await expect(text).toHaveCount(0);
  // 400 pixels upwards carry the new template to the top, which the order of the chips shows
  // below.
  await drag(app, app.getByLabel('Geser Sampai jumpa lagi!'), { y: -400 });
  await button(app, 'Hapus Barang siap dikirim hari ini.').click();
  await button(app, 'Ya, hapus').click();
  await expect(app.getByText('Berhasil hapus template chat')).toBeVisible();
  await button(app, 'Kembali').click();

  const chips = app.getByRole('button', { name: /Sampai jumpa lagi!|Halo, ada yang bisa/ });
  // Given a list, this checks the number and the order of the chips as well as their texts.
  await expect(chips).toHaveText(['Sampai jumpa lagi!', 'Halo, ada yang bisa kami bantu?']);
  await expect(button(app, 'Barang siap dikirim hari ini.')).toHaveCount(0);
  await chips.first().click();
  // Pressing a chip only fills the field; sending remains up to the seller.
  await expect(field(app)).toHaveValue('Sampai jumpa lagi!');

  await button(app, 'Pengaturan chat').click();
  await button(app, 'Download Transkrip ').click();
  await app.getByRole('radio', { name: '7 Hari' }).click();
  const name = await savedBy(app, button(app, 'Download'));
  expect(name).toMatch(/^transcript-chat-[^.]+\.pdf$/);
  await expect(app.getByText(/Berhasil mendownload data/)).toBeVisible();
});

test('a room keeps its place below another screen, and opens anew at its end', async ({
  seller: app,
  shop,
}) => {
  // Sixty messages make the room longer than the screen, so number 45 is reached only by scrolling
  // up.
  for (let count = 1; count <= 60; count += 1)
    shop.market.act.buyerWrites('rina', `Nomor ${count}.`);
  // The full stop belongs to the search: without it "Nomor 4" would also find "Nomor 45.".
  const place = (count: number) => bubble(app, `Nomor ${count}.`).last().boundingBox();
  const open = async () => {
    await app.getByRole('button', { name: /Rina/ }).click();
    await expect(bubble(app, 'Nomor 60.').last()).toBeInViewport();
  };
  await openInbox(app);
  await open();
  // Puts the pointer over the list, so that the wheel scrolls it.
  await bubble(app, 'Nomor 59.').hover();
  // The list goes up only as far as it has rendered yet.
  await expect(async () => {
    await app.mouse.wheel(0, -400);
    await expect(bubble(app, 'Nomor 45.')).toBeInViewport({ timeout: 300 });
  }).toPass();
  // Lets the scrolling settle before measuring; the same pause follows the return, so both boxes
  // are taken at rest.
  await app.waitForTimeout(500);
  const before = await place(45);
  await openScreen(app, 'help');
  await app.goBack();
  await expectScreen(app, 'inbox-chat');
  await app.waitForTimeout(500);
  expect(await place(45)).toEqual(before);
  await button(app, 'Kembali').first().click();
  await expect(app.getByText('Kotak Masuk')).toBeVisible();
  // Unlike the return from the help screen, entering from the inbox must show number 60, the end
  // of the room.
  await open();
});
