/*
 * Opens the two tax information screens in the whole app and checks their texts, the declaration
 * that unlocks saving, and what the product form gets back.
 */
import { screen } from '@testing-library/react-native';
import { openApp } from '../../../testing/openApp';

/**
 * A function, so that the button is looked up afresh after each press.
 */
const save = () => screen.getByRole('button', { name: 'Simpan' });
const STATEMENT = /^Saya menyatakan/;

test('the product form explains its income taxes', async () => {
  const app = await openApp('taxTerms', { signedIn: true });
  for (const text of [/^PPH 4 \(2\) 10%/, /PMK.010\/2017/]) await app.waitFor(text);
});

test('a product is free from income tax 22 once the seller has declared it', async () => {
  const value = { value: 1, label: 'Tidak Dipotong' };
  // Not 1, so the statement starts unticked.
  const params = { value, selTax: { value: 'pph22' } };
  const app = await openApp('tax-deductible', { signedIn: true, params, from: 'addProduct' });
  expect(save()).toBeDisabled();
  await app.press(STATEMENT);
  // The second press takes the tick off again, which must lock saving once more.
  await app.press(STATEMENT);
  expect(save()).toBeDisabled();
  await app.press(STATEMENT);
  await app.press('Simpan');
  await app.waitForRoute('addProduct');
  expect(app.route()?.params).toEqual({ no_tax: true, value });
  // The form was returned to, with nothing left above it.
  expect(app.screens()).toEqual(['addProduct']);
});

test('who had declared it before finds it ticked', async () => {
  await openApp('tax-deductible', { signedIn: true, params: { selTax: { value: 1 } } });
  expect(screen.getByRole('checkbox')).toBeChecked();
  expect(save()).toBeEnabled();
});
