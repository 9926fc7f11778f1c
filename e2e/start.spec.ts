import { expect, test } from './app.ts';

test('the first start offers an account, every later one the sign-in', async ({ app }) => {
  await expect(app.getByRole('heading', { name: 'Daftar Sebagai Penjual' })).toBeVisible();
  await app.reload();
  await expect(app.getByRole('heading', { name: 'Login Penjual' })).toBeVisible();
});

test('the addresses of other sites don’t show the app', async ({ shop, request }) => {
  const pageOf = async (path: string) => (await request.get(`${shop.url}${path}`)).text();
  const app = await pageOf('/');
  for (const site of ['/buyer/store/1', '/web-seller/help', '/outside/whatsapp']) {
    expect(await pageOf(site)).not.toBe(app);
  }
});
