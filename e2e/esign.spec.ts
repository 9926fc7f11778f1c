/*
 * Takes one seller from activating electronic signatures to a signed invoice, in a single test
 * whose steps build on one another. The clicks in the app play the seller, `act` plays the signing
 * provider, and `control` refuses requests and records them. After most steps the recorded
 * requests are compared with what the screen has led to.
 */
import { button, expect, expectScreen, hide, pageOpenedBy, test } from './app.ts';

const BASE = '/seller/fulfillment/esign';

test('the seller gets an account at the signing provider and signs an invoice', async ({
  seller: app,
  shop,
}) => {
  const { control, act } = shop.market;
  // Gives pairs of a method and what was sent, the query for GET and the body otherwise. Comparing
  // the whole list therefore also checks how many requests there were and in which order.
  const asked = (path: string) =>
    control
      .requests(path)
      .map(({ method, query, body }) => [method, method === 'GET' ? query : body]);

  await app.getByText('E-Sign & E-Meterai').click();
  await button(app, 'Aktifkan Sekarang').click();
  await app.getByLabel('Alamat Email').fill('Uji@Toko.example');
  await app.getByLabel('Nomor HP').fill('081234567890');
  // The field turns the address into small letters and drops the number's leading 0, which the
  // registration below carries again.
  await expect(app.getByLabel('Alamat Email')).toHaveValue('uji@toko.example');
  await expect(app.getByLabel('Nomor HP')).toHaveValue('81234567890');

  const path = `${BASE}/register-user-privy`;
  // Refuses only the first attempt; the second click goes through on the same path.
  control.route({ method: 'POST', path, refuse: 'Email sudah terdaftar', times: 1 });
  await button(app, 'Aktifkan Privy').click();
  const refusal = await app.getByRole('alert').boundingBox();
  const buttons = await button(app, 'Aktifkan Privy').boundingBox();
  // The lower edge of the message, y plus height, has to lie above the button. A button without a
  // box counts as 0 and fails the check.
  expect((refusal?.y ?? 0) + (refusal?.height ?? 0)).toBeLessThan(buttons?.y ?? 0);

  // Forgets the refused attempt, so that exactly one registration is expected below.
  control.clearRequests();
  const registration = await pageOpenedBy(app, () => button(app, 'Aktifkan Privy').click());
  await expect(registration.getByText('Pendaftaran tanda tangan elektronik')).toBeVisible();
  await registration.close();
  expect(asked(path)).toEqual([
    ['POST', { email: 'uji@toko.example', phone_number: '081234567890' }],
  ]);

  act.signerReceivesAccount();
  // The sheet has gone with the provider's page.
  await button(app, 'Kembali').click();
  await app.getByText('E-Sign & E-Meterai').click();
  await expect(app.getByText('Pengajuan Sedang Diproses!')).toBeVisible();
  act.signerAcceptsAccount();
  await button(app, 'Update Status Pengajuan').click();
  await button(app, 'Coba Sekarang').click();
  await expectScreen(app, 'esign-list');
  expect(asked('/seller/profile/flagging')).toContainEqual([
    'PUT',
    { flagging: 'privy_registered' },
  ]);
  await expect(app.getByText('INV-0016')).toBeVisible();
  // Only the first page is asked for until the list is scrolled.
  expect(asked(`${BASE}/orders`)).toEqual([['GET', { page: '1' }]]);
  expect(asked(`${BASE}/get-whitelist-esign`)).toHaveLength(1);

  // The wheel scrolls what lies under the pointer, so the mouse has to be over the list first.
  await app.mouse.move(180, 500);
  await app.mouse.wheel(0, 3000);
  await expect(app.getByText('INV-0063')).toBeAttached();
  expect(asked(`${BASE}/orders`).at(-1)).toEqual(['GET', { page: '2' }]);
  await app.mouse.wheel(0, -3000);

  await button(app, 'Lihat Dokumen').nth(1).click();
  const invoice = app.getByLabel('Invoice', { exact: true });
  // Looks inside the invoice's part only, as other buttons on the page may have the same names.
  const can = (name: string) => invoice.getByRole('button', { name, exact: true });
  await expect(invoice.getByText('Belum Tanda Tangan')).toBeVisible();
  await expect(invoice.getByText('Belum Materai')).toBeVisible();
  await can('Aksi').click();
  const signing = await pageOpenedBy(app, () => button(app, 'Tanda Tangan').click());
  await signing.close();
  expect(asked(`${BASE}/orders/INV-0016/doc-signing`)).toEqual([
    ['POST', { sign_type: 'sign', type_doc: 'invoice' }],
  ]);

  // The provider finishes while the app is hidden. Coming back into view has to be enough to show
  // the signature, without a reload.
  await hide(app, true);
  act.signerFinishesDocument('INV-0016', 'invoice');
  await hide(app, false);
  await expect(invoice.getByText('Belum Tanda Tangan')).toBeHidden();
  await expect(invoice.getByText('Belum Materai')).toBeVisible();
  await can('Aksi').click();
  await expect(button(app, 'Meterai')).toBeEnabled();
  await expect(button(app, 'Tanda Tangan')).toBeDisabled();
  await button(app, 'Tutup').click();
  await can('Lihat').click();
  await expect(app.getByText('Document File')).toBeVisible();
  expect(asked('/fulfillment/orders/INV-0016/get-document')).toEqual([
    ['GET', { type: 'invoice' }],
  ]);
});
