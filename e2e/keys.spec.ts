/*
 * Checks what keys and taps do to the text, the caret and the focus. The first test runs through
 * the table `KEYS`, whose rows give a field, its text before, the keys and the text after, with
 * "|" for the caret. `marksIn` turns the first text into a selection to set, and `marked` writes
 * the field's state in the same notation, so that the result compares as a plain string. The other
 * tests follow an amount through taps, and the focus through pages and a wheel.
 */
import type { Locator } from '@playwright/test';
import { FIELDS, KEYS, marksIn } from '../testing/keys.ts';
import { button, expect, openScreen, test } from './app.ts';

/** A field's text with its caret, or both ends of what is selected, as "|". */
const marked = (field: Locator) =>
  field.evaluate((input: HTMLInputElement) => {
    // In "Rp1.500" a caret at 3 gives "Rp1|.500", and a selection from 2 to 3 gives "Rp|1|.500".
    const { value, selectionStart, selectionEnd } = input;
    const [start, end] = [selectionStart ?? 0, selectionEnd ?? 0];
    const selected = start === end ? '|' : `|${value.slice(start, end)}|`;
    return value.slice(0, start) + selected + value.slice(end);
  });

const PASTE = 'Paste ';

test('keys change a number where they are typed', async ({ seller: app }) => {
  await app.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  let open = '';
  for (const [name, from, keys, to] of KEYS) {
    const { screen, params, first } = FIELDS[name];
    // Rows that follow each other on one screen share it, and the labels in `first` are pressed
    // only once after it opens. What a row leaves in its field is replaced by the next `fill`.
    if (open !== screen) {
      await openScreen(app, screen, params);
      for (const label of first) await app.getByText(label, { exact: true }).click();
    }
    open = screen;
    const field = app.getByLabel(name, { exact: true });
    const { text, start, end } = marksIn(from);
    // The text goes in before the selection is set, because filling moves the caret.
    await field.fill(text);
    await field.evaluate((input: HTMLInputElement, place) => input.setSelectionRange(...place), [
      start,
      end,
    ] as const);
    for (const key of keys) {
      // "Paste 12" puts "12" on the clipboard, the prefix being 6 characters long, and then
      // presses the platform's shortcut. Other entries are names of keys.
      if (key.startsWith(PASTE)) {
        await app.evaluate((copied) => navigator.clipboard.writeText(copied), key.slice(6));
        await app.keyboard.press('ControlOrMeta+V');
      } else await app.keyboard.press(key);
    }
    // A soft check lets the remaining rows run after one has failed, and the message tells which
    // row it was.
    expect.soft(await marked(field), `${keys.join(' ')} in ${from}`).toBe(to);
  }
});

test('a first tap selects the cash received, wherever it lands', async ({ seller: app }) => {
  await openScreen(app, 'konfirmasi-cash', { totalTransaksi: 20_000 });
  const field = app.getByLabel('Uang Diterima', { exact: true });
  // The tap lands near the field's left edge, in front of the digits, so a caret put where the
  // finger is would show in the values below.
  const tap = () => field.click({ position: { x: 8, y: 20 }, delay: 80 });
  await tap();
  await app.keyboard.type('27500');
  await expect(field).toHaveValue('Rp27.500');
  await expect(app.getByText('Rp7.500', { exact: true })).toBeVisible();
  await button(app, 'Rp1.000').click();
  await tap();
  await app.keyboard.type('3');
  await expect(field).toHaveValue('Rp3');
  // The next ones don't: they lead behind the last digit.
  await app.keyboard.type('50');
  // The field holds "Rp350" here. With the caret at the end, Backspace leaves "Rp35"; had the tap
  // selected everything again, nothing would be left.
  await tap();
  await app.keyboard.press('Backspace');
  await expect(field).toHaveValue('Rp35');
});

test('the Tab key reaches nothing on a page that doesn’t show', async ({ seller: app }) => {
  await openScreen(app, 'productList');
  const tabs = app.getByRole('tab');
  await expect(button(app, 'Preview').first()).toBeVisible();
  // Both tabs are visited first, so that the one left behind has had its chance to put fields and
  // buttons on the page.
  await tabs.nth(1).click();
  await app.waitForTimeout(1000);
  await tabs.nth(0).click();
  await app.waitForTimeout(1000);
  for (let press = 0; press < 60; press += 1) {
    await app.keyboard.press('Tab');
    const { left, width } = await app.evaluate(() => {
      const box = document.activeElement?.getBoundingClientRect();
      return { left: box?.left ?? 0, width: innerWidth };
    });
    // Whatever gets the focus has to begin within the window's width; an element of a page beside
    // it would begin left of 0, or at the width or beyond.
    expect(left).toBeLessThan(width);
    expect(left).toBeGreaterThanOrEqual(0);
  }
});

test('in a wheel the Tab key changes nothing and the arrow keys choose', async ({
  seller: app,
}) => {
  await openScreen(app, 'transaction-fee');
  await button(app, 'Filter periode').click();
  await app.getByRole('button', { name: 'Pilih Periode' }).click();
  const month = (name: string) => app.getByRole('radio', { name });
  await button(app, 'Tutup').last().focus();
  await app.keyboard.press('Tab');
  await expect(month('Januari')).toBeFocused();
  await app.keyboard.press('ArrowDown');
  await expect(month('Februari')).toBeChecked();
  await button(app, 'Simpan').focus();
  // The wheel is a single stop for the Tab key. Coming back leads to the chosen month, not to the
  // first or last, and one more Tab leaves the wheel again.
  await app.keyboard.press('Shift+Tab');
  await expect(month('Februari')).toBeFocused();
  await app.keyboard.press('Tab');
  await expect(button(app, 'Simpan')).toBeFocused();
  await button(app, 'Simpan').click();
  await expect(app.getByRole('button', { name: 'Pilih Periode, Februari' })).toBeVisible();
});
