/*
 * Checks which presses count while hints, sheets and screens come and go under a hand, and what
 * dragging does on them. Many tests measure a place first and press that point later, when
 * something else lies there. The short waits put a press at a certain moment of a movement, so
 * changing their length changes what is tested.
 */
import type { Locator, Page } from '@playwright/test';
import { button, expect, expectScreen, fingerOn, middleOf, openScreen, type Point } from './app.ts';
import { ordersOf, test } from './orderHosts.ts';

type Finger = Awaited<ReturnType<typeof fingerOn>>;

/** What has just come under a hand: it counts for who can't have aimed at the place before. */
const PRESSES: [string, boolean, (view: Locator, place: Point, finger: Finger) => Promise<void>][] =
  [
    ['finger', false, (_, place, finger) => finger.tap(place)],
    ['mouse', true, (view) => view.click()],
    ['keyboard', true, (view) => view.press('Enter')],
    ['screen reader', true, (view) => view.evaluate((element: HTMLElement) => element.click())],
  ];

// `counts` decides both the title of the test and the step that the hint has to show afterwards.
for (const [name, counts, press] of PRESSES) {
  test(`the first moments of a hint ${counts ? 'answer' : 'spare it'} a ${name}`, async ({
    page,
    shop,
  }) => {
    await page.goto(`${shop.url}/gallery`);
    await page.getByRole('tab', { name: 'Messages' }).click();
    const finger = await fingerOn(page);
    const next = button(page, 'Selanjutnya');
    const start = () => button(page, 'Mulai panduan').press('Enter');
    // The first showing only serves to measure the button at rest. The hint is then closed and
    // started again, so that the press can be aimed before it has settled.
    await start();
    await page.waitForTimeout(500);
    const place = await middleOf(next);
    await button(page, 'Lewati').press('Enter');
    await expect(next).toBeHidden();
    await start();
    // Long enough for the hint to begin, and much shorter than the 500 ms it was given to come to
    // rest above.
    await page.waitForTimeout(100);
    await press(next, place, finger);
    await page.waitForTimeout(500);
    await expect(page.getByText(counts ? '2/3' : '1/3')).toBeVisible();
    // A tap that was ignored has to work at the same place once the hint has been there for a
    // while; either way the hint ends at its second step.
    if (!counts) await press(next, place, finger);
    await expect(page.getByText('2/3')).toBeVisible();
  });
}

/**
 * Moves in ten steps, so that the page sees a movement and not one jump. A `way` of 250 selects
 * text here, and one of 12 is a hand that slips.
 */
const dragDown = async (app: Page, { x, y }: Point, way: number) => {
  await app.mouse.move(x, y);
  await app.mouse.down();
  await app.mouse.move(x, y + way, { steps: 10 });
  await app.mouse.up();
};

test('a long note scrolls and is selected in its sheet, which a swipe beside it closes', async ({
  seller: app,
  shop,
}) => {
  await ordersOf(app, shop).open('acceptedService', 'detail');
  await button(app, 'Selesaikan Pekerjaan').last().click();
  const sheet = app.getByRole('dialog');
  const note = app.getByPlaceholder('ketik catatan disini...');
  // Thirty lines, from "Baris 0" to "Baris 29", so that the note has something to scroll.
  await note.fill(Array.from({ length: 30 }, (_, line) => `Baris ${line}`).join('\n'));
  await app.waitForTimeout(500);
  const finger = await fingerOn(app);
  // Both the finger's pull and the mouse's drag begin on the note and must leave the sheet open.
  // The same pull from the heading closes it.
  await finger.pullDown(await middleOf(note));
  await dragDown(app, await middleOf(note), 250);
  await app.waitForTimeout(500);
  await expect(sheet).toBeVisible();
  await finger.pullDown(await middleOf(sheet.getByRole('heading')));
  await expect(sheet).toBeHidden();
});

test('a mouse that slips still presses, in a list and in a sheet', async ({
  seller: app,
  shop,
}) => {
  const orders = ordersOf(app, shop);
  await orders.open('acceptedService', 'list');
  const { sales_order_number } = shop.market.order('acceptedService');
  // The button goes up 12 pixels below where it came down, and the order still has to open.
  await dragDown(app, await middleOf(orders.list.getByText(sales_order_number)), 12);
  await expect(app.getByText('Detail Pesanan')).toBeVisible();
  await button(app, 'Selesaikan Pekerjaan').last().click();
  const cancel = button(app.getByRole('dialog'), 'Batal');
  await expect(cancel).toBeVisible();
  await app.waitForTimeout(500);
  await dragDown(app, await middleOf(cancel), 12);
  await expect(cancel).toBeHidden();
});

test('a press counts as soon as a sheet begins to leave the page', async ({
  seller: app,
  shop,
}) => {
  await ordersOf(app, shop).open('acceptedService', 'detail');
  const finger = await fingerOn(app);
  // Measured before the sheet opens, because the later tap aims at the page beneath it.
  const back = await middleOf(button(app, 'Kembali').last());
  await button(app, 'Selesaikan Pekerjaan').last().click();
  await app.waitForTimeout(500);
  await finger.tap(await middleOf(button(app.getByRole('dialog'), 'Batal')));
  // After 50 ms the sheet is still on its way out, but the page behind it has to answer already.
  await app.waitForTimeout(50);
  await finger.tap(back);
  await expect(app.getByText('Detail Pesanan')).toBeHidden();
});

test('a finger that came down on a sheet presses nothing under it', async ({
  seller: app,
  shop,
}) => {
  await ordersOf(app, shop).open('acceptedService', 'detail');
  const finger = await fingerOn(app);
  const back = await middleOf(button(app, 'Kembali').last());
  await button(app, 'Selesaikan Pekerjaan').last().click();
  await app.waitForTimeout(500);
  // Not awaited at once: Escape has to close the sheet while the tap is under way, so that the
  // finger comes down on the sheet and goes up over the page.
  const tap = finger.tap(back, 150);
  await app.keyboard.press('Escape');
  await tap;
  await expect(app.getByRole('dialog')).toBeHidden();
  await expect(app.getByText('Detail Pesanan')).toBeVisible();
});

test('a screen reader presses on another screen than the one that a finger has scrolled', async ({
  seller: app,
}) => {
  await openScreen(app, 'productList');
  await expect(button(app, 'Preview').first()).toBeVisible();
  // The finger touches only the product list. The click comes later, on the help screen opened
  // over it, and must not be dropped because of that earlier scrolling.
  await (await fingerOn(app)).pushUp({ x: 180, y: 600 });
  await openScreen(app, 'help');
  // Some count their clicks as a mouse does.
  await button(app, 'Kembali').last().dispatchEvent('click', { detail: 1 });
  await expectScreen(app, 'productList');
});

test('a slow hand that goes on pressing accepts no order unseen', async ({ seller: app, shop }) => {
  const orders = ordersOf(app, shop);
  await orders.open('newByQris', 'detail');
  const finger = await fingerOn(app);
  const place = await middleOf(button(app, 'Terima Pesanan').last());
  // The first tap brings up the question whether to accept. The others land on the same point
  // while it is there, and none of them may answer it.
  for (let touch = 0; touch < 4; touch += 1) {
    await finger.tap(place, 550);
    await app.waitForTimeout(120);
  }
  await expect(app.getByText('Terima Pesanan?')).toBeVisible();
  expect(orders.changes('newByQris')).toEqual([]);
});

test('Escape closes a sheet, unless it only comes up here after closing a file dialog', async ({
  seller: app,
  shop,
}) => {
  await ordersOf(app, shop).open('acceptedService', 'detail');
  await button(app, 'Selesaikan Pekerjaan').last().click();
  const sheet = app.getByRole('dialog');
  await expect(sheet).toBeVisible();
  // Only the key's release arrives, as when a file dialog has taken the key going down. The full
  // press further down has to close the sheet.
  await app.keyboard.up('Escape');
  await app.waitForTimeout(500);
  await expect(sheet).toBeVisible();
  await app.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
});
