import { expect, test } from './app.ts';

test('the first start offers an account, every later one the sign-in', async ({ app }) => {
  await expect(app.getByRole('heading', { name: 'Daftar Sebagai Penjual' })).toBeVisible();
  await app.reload();
  await expect(app.getByRole('heading', { name: 'Login Penjual' })).toBeVisible();
});
