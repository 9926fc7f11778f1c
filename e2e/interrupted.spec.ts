/*
 * Fills in each form from interruptedForms, lets messages arrive and opens them, and checks after
 * going back that the text and the chosen file are still there. All forms share one page, so each
 * begins where the last one ended.
 */
import { resolve } from 'node:path';
import { interruptedForms } from '../testing/interrupted.ts';
import { button, chooseFile, expect, openScreen, pdf } from './app.ts';
import { test } from './orderHosts.ts';

const PHOTO = resolve(
  import.meta.dirname,
  '../sandbox/files/oss/mobile/seller/transaction-process.png',
);

test('a message takes nothing away from a form, nor does the way on from it', async ({
  seller: app,
  shop: { market },
}) => {
  test.setTimeout(120_000);
  const forms = interruptedForms(market.order('accepted'), market.order('acceptedTempo'));
  for (const [name, { open, first, field, text, file = [], news }] of Object.entries(forms)) {
    for (const [screen, params] of open) await openScreen(app, screen, params);
    // Screens underneath can hold the same labels, so only what is visible is pressed.
    const press = (label: string) => button(app, label).filter({ visible: true }).first();
    const entry = app.getByLabel(field, { exact: true }).filter({ visible: true });
    const picked = app.getByRole('button', { name: /^Hapus (file|foto)$/ });
    if (first) await press(first).click();
    await entry.fill(text);
    // The labels before the last lead to the file chooser; the last one opens it.
    for (const label of file.slice(0, -1)) await press(label).click();
    const source = file.at(-1);
    if (source) await chooseFile(app, press(source), source === 'Galeri' ? PHOTO : pdf('a.pdf'));
    for (const [at, [data, next]] of news.entries()) {
      const body = `Pesan ${at} saat mengisi ${name}`;
      market.control.push({ notification: { title: 'Kabar', body }, data });
      await app.getByText(body).click();
      // Waits until the filled form is out of sight, or the checks below could pass on it.
      await expect(entry.and(app.locator(`[value="${text}"]`))).toHaveCount(0);
      if (next) {
        await press(next).click();
        await app.waitForTimeout(1000);
        await app.goBack();
      }
      await expect(next ? press(next) : entry).toBeVisible();
      await app.goBack();
      await expect(entry, body).toHaveValue(text);
      await expect(picked.filter({ visible: true }), body).toHaveCount(file.length > 0 ? 1 : 0);
    }
  }
});
