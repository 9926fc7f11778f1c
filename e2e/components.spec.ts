/*
 * Drives the controls shown on the gallery page with real mouse, wheel and keyboard input. The
 * tests reach their tab through openSection, then act and check what is visible, focused or
 * counted. The two tests on the list of 5000 rows also read a running render count through
 * countRenders, once before and once after an action, so the list has to come to rest before the
 * first reading. Fixed waits elsewhere give an unwanted effect time to show itself before its
 * absence is checked.
 */
import type { Page } from '@playwright/test';
import { button, expect, test } from './app.ts';

async function openSection(page: Page, url: string, name: string) {
  await page.goto(`${url}/gallery`);
  await page.getByRole('tab', { name }).click();
}

/** How many rows have been rendered so far. */
async function countRenders(page: Page) {
  // The number is cut out of the line of text, so "Baris digambar: 42 kali" gives 42. It is a
  // running total, which makes the difference between two readings the useful value.
  await button(page, 'Hitung').click();
  const text = await page.getByText(/^Baris digambar: \d+ kali$/).textContent();
  return Number(/\d+/.exec(text ?? '')?.[0]);
}

test('a list of 5000 rows holds few of them, and draws only what changes', async ({
  page,
  shop,
}) => {
  await openSection(page, shop.url, 'Components');
  await button(page, 'Buka 5000 baris').click();
  // Matches "Baris 12" as well as "Baris baru", so the same locator still finds a row after its
  // text has changed. The anchors keep out the line with the render count.
  const rows = page.getByText(/^Baris (\d+|baru)$/);
  await expect(rows.first()).toBeVisible();
  await page.waitForTimeout(1000); // The list renders further rows while nothing else happens.
  const before = await countRenders(page);
  await button(page, 'Ubah satu').click();
  await expect(rows.first()).toHaveText('Baris baru');
  // With 40 renders before the change there must be exactly 41 after it: the changed row and no
  // neighbour.
  expect((await countRenders(page)) - before).toBe(1);

  // Wheel events go to whatever is under the pointer, so it has to rest over the list first.
  await page.mouse.move(180, 400);
  for (let turn = 0; turn < 10; turn += 1) {
    await page.mouse.wheel(0, 1500);
    await page.waitForTimeout(100);
  }
  await page.waitForTimeout(1000);
  // The count takes in rows in the document even if they are off screen. After up to 15000 pixels
  // of scrolling, a list that kept the rows it had passed would go over the limit.
  expect(await rows.count()).toBeLessThan(70);
});

test('a page that fails is asked for by the seller, not without end', async ({ page, shop }) => {
  await openSection(page, shop.url, 'Components');
  await button(page, 'Daftar berhalaman').click();
  await page.getByText('Diskon ongkos kirim 1', { exact: true }).first().hover();
  const again = page.getByRole('dialog').getByRole('button', { name: 'Coba Lagi' });
  // Scrolls again until the retry button comes into view. The short inner timeout lets a round
  // that fails make way quickly for the next turn of the wheel.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(again).toBeInViewport({ timeout: 500 });
  }).toPass();
  // Requests repeated without end would push the count past 3 during this wait.
  await page.waitForTimeout(2000);
  await expect(page.getByText('Diminta 3 kali')).toBeVisible();
  await again.click();
  await expect(page.getByText('Diminta 4 kali')).toBeVisible();
  await expect(again).toBeInViewport();
  // Leaving the end of the list and coming back must not ask again by itself: the count stays at
  // the 4 that the press brought about.
  await page.mouse.wheel(0, -3000);
  await page.waitForTimeout(300);
  await page.mouse.wheel(0, 5000);
  await expect(again).toBeInViewport();
  await page.waitForTimeout(1000);
  await expect(page.getByText('Diminta 4 kali')).toBeVisible();
});

test('a swipe turns the pages of a tab view', async ({ page, shop }) => {
  await openSection(page, shop.url, 'Components');
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  await tab('Selesai').scrollIntoViewIfNeeded();
  await expect(page.getByText('Isi Selesai')).toBeInViewport();
  await tab('Perubahan').click();
  await expect(page.getByText('Isi Perubahan')).toBeInViewport();
  // Puts the pointer over the content, so that the sideways wheel turns the page and not something
  // else.
  await page.getByText('Isi Perubahan').hover();
  await page.mouse.wheel(300, 0);
  await expect(page.getByText('Isi Selesai')).toBeInViewport();
  // The tab bar has to follow the swipe too, not just the content below it.
  await expect(tab('Selesai')).toHaveAttribute('aria-selected', 'true');
});

test('a sheet over a long list draws no row again, and holds the focus until it closes', async ({
  page,
  shop,
}) => {
  await openSection(page, shop.url, 'Components');
  await button(page, 'Buka 5000 baris').click();
  await expect(page.getByText('Baris 1', { exact: true })).toBeVisible();
  await page.waitForTimeout(1000); // The list renders further rows while nothing else happens.
  const before = await countRenders(page);

  // Opened from the keyboard, so the button holds the focus beforehand and can be checked to get
  // it back after Escape.
  await button(page, 'Buka lembar').focus();
  await page.keyboard.press('Enter');
  const sheet = page.getByRole('dialog').filter({ hasText: /^Lembar di atas daftar$/ });
  await expect(sheet).toBeVisible();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  // Runs inside the page, where document.activeElement exists. After two presses of Tab the focus
  // must still be within the sheet.
  expect(await sheet.evaluate((element) => element.contains(document.activeElement))).toBe(true);
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(button(page, 'Buka lembar')).toBeFocused();
  expect(await countRenders(page)).toBe(before);
});

/**
 * Pulls down by 240 pixels in small steps, so that the page sees a movement under way and not a
 * single jump.
 */
async function dragDown(page: Page) {
  await page.mouse.move(180, 400);
  await page.mouse.down();
  await page.mouse.move(180, 500, { steps: 5 });
  await page.mouse.move(180, 640, { steps: 5 });
  await page.mouse.up();
}

test('title, search and button stay while a sheet scrolls; a swipe closes it at its start', async ({
  page,
  shop,
}) => {
  await openSection(page, shop.url, 'Components');
  await button(page, 'Lembar berjudul').click();
  const sheet = page.getByRole('dialog');
  const third = sheet.getByText('Pilihan 3', { exact: true });
  // Two equal positions 100 ms apart mean that the sheet has stopped moving. Before that, pointer
  // actions could hit it halfway through opening.
  await expect(async () => {
    const before = await third.boundingBox();
    await page.waitForTimeout(100);
    expect(await third.boundingBox()).toEqual(before);
  }).toPass();
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 600);
  await expect(third).not.toBeInViewport();
  await expect(sheet.getByRole('heading', { name: 'Pilih Kurir' })).toBeInViewport();
  await expect(sheet.getByPlaceholder('Cari kurir')).toBeInViewport();
  await expect(button(page, 'Pilih')).toBeInViewport();
  // The content is scrolled away from its start here, so the pull must leave the sheet open. The
  // same pull closes it further down, once the content is back at the top.
  await dragDown(page);
  await page.waitForTimeout(500);
  await expect(sheet).toBeVisible();

  await page.mouse.wheel(0, -2000);
  await expect(third).toBeInViewport();
  await dragDown(page);
  await expect(sheet).toBeHidden();
});

test('small buttons answer beside their icon, and a switch to the space key', async ({
  page,
  shop,
}) => {
  await openSection(page, shop.url, 'Messages');
  const info = button(page, 'Informasi');
  const { x, y, width, height } = (await info.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  // Clicks 20 pixels right of the middle, to hit the button outside its icon. Without a box the
  // click would land in the page's corner and the dialog check would fail.
  await page.mouse.click(x + width / 2 + 20, y + height / 2);
  await expect(page.getByRole('dialog')).toBeVisible();

  await openSection(page, shop.url, 'Fields');
  const toggle = page.getByRole('switch', { name: 'Buka toko' });
  await toggle.focus();
  await page.keyboard.press('Space');
  await expect(toggle).not.toBeChecked();
});

test('a double press opens a sheet and does nothing more', async ({ page, shop }) => {
  await openSection(page, shop.url, 'Fields');
  // The second press may meet the sheet that the first one opened. It must neither close it nor
  // open another, as the dialog locator has to match a single element.
  await page.getByRole('button', { name: /^Tanggal lahir/ }).dblclick();
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog')).toBeVisible();
});
