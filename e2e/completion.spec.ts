/*
 * Tests of the wizard in which a new seller hands in the company data, on two pages: documents
 * first, then profile and address. The helpers fill one part each and rely on that order, as some
 * of them find their box by which ones are still empty. Around them the tests reload the app,
 * break the connection or open a second tab, and then check that the draft survived. What finally
 * counts is the request to `/seller/complete-profile`: its fields, its files and that it was sent
 * once.
 */
import type { Locator, Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Running } from '../sandbox/serve.ts';
import {
  button,
  chooseFile,
  expect,
  expectGate,
  expectTabs,
  fillLogin,
  fillRegistration,
  openLogin,
  test,
} from './app.ts';

/**
 * Real files from the sandbox, so the stored bytes can be compared with the chosen ones.
 */
const PICTURES = resolve(import.meta.dirname, '../sandbox/files/oss/mobile/seller');
const KTP = `${PICTURES}/seller-success.jpg`;
const NPWP = `${PICTURES}/ilustration-logout.jpg`;

const choice = (app: Page, name: string) => app.getByRole('radio', { name, exact: true });

/** From the first start to the account: the form, the mailed link, the password. */
async function register(app: Page, shop: Running) {
  await fillRegistration(app, 'siti@aminah.example');
  await button(app, 'Daftar').click();
  await button(app, 'Mengerti').click();
  // The newest mail holds the link as a path, which is put behind the shop's own address.
  await app.goto(shop.url + shop.market.control.outbox().at(-1)?.link);
  await app.getByLabel('Kata Sandi', { exact: true }).fill('Rahasia123');
  await app.getByLabel('Konfirmasi Kata Sandi').fill('Rahasia123');
  await button(app, 'Simpan').click();
  await button(app, 'Lengkapi Data').click();
}

/** The seed's new seller signs in. */
async function signIn(app: Page) {
  await openLogin(app);
  await fillLogin(app, 'siti@rahayu.example');
  await button(app, 'Login').click();
  await openWizard(app);
}

/**
 * Used after a sign-in and after a reload alike, since the app shows the gate again each time. It
 * doesn't check which page of the wizard opens; that is left to the caller.
 */
async function openWizard(app: Page) {
  await expectGate(app);
  await button(app, 'Selanjutnya').click();
  await expect(app.getByText('Lengkapi Data Perusahaan')).toBeVisible();
}

async function upload(app: Page, file: string) {
  // A box that has its picture no longer offers this button, so the first one left is the next
  // empty box. The identity card has to be uploaded before the tax card, or the two would be
  // swapped.
  await button(app, 'Klik untuk upload gambar').first().click();
  await chooseFile(app, button(app, 'Galeri'), file);
  // The sheet must be closed before the next step presses anything beneath it.
  await expect(button(app, 'Galeri')).toBeHidden();
}

async function fillDocuments(app: Page) {
  // Answers that there is no licence number, which is why `nib` is sent empty.
  await choice(app, 'Tidak').click();
  await app.getByPlaceholder('Masukkan Nama Perusahaan').fill('Toko Maju Jaya');
  await app.getByPlaceholder('Masukkan Nomor KTP').fill('3175070101900001');
  await upload(app, KTP);
}

async function fillTaxNumber(app: Page) {
  await app.getByPlaceholder('101234567890000').fill('101234567890000');
  await upload(app, NPWP);
}

/** Chooses in the first box that is still empty, after `skip` others. */
async function pick(app: Page, name: string, skip = 0) {
  // A box that has been chosen from no longer reads "Pilih", so the positions of those after it
  // move down by one.
  await app.getByText('Pilih', { exact: true }).nth(skip).click();
  await button(app, name).click();
  await expect(button(app, 'Tutup')).toBeHidden();
}

async function fillProfile(app: Page) {
  await choice(app, 'PT').click();
  await choice(app, 'Mikro').click();
  await choice(app, 'NON-PKP').click();
  await pick(app, 'Perdagangan Eceran');
}

async function fillAddress(app: Page) {
  // Needs `fillProfile` to have run: with the activity chosen, two boxes that stay empty come
  // before the area. Once the area is chosen its box drops out of the count, so the same 2 leads
  // to the postcode.
  await pick(app, 'Jawa Barat, Kota Bandung, Coblong', 2);
  await pick(app, '40132', 2);
  await app.getByPlaceholder('Masukkan Alamat').fill('Jl. Melati 1');
  // The leading 0 is replaced by the country code on sending: 081234567 goes out as 6281234567.
  await app.getByPlaceholder('Masukkan nomor handphone').fill('081234567');
}

// Every test starts from the seed with a new seller, so no draft's outcome or logged request
// carries over from the test before.
test.beforeEach(({ shop }) => shop.market.reset('new'));

test('a new seller registers and hands in the company data, though the app ends in the middle of each page', async ({
  app,
  shop,
}) => {
  // Triples the time limit, as registration, two reloads and both pages take long.
  test.slow();
  // As a browser's private windows do.
  await app.addInitScript(() => {
    const { put } = IDBObjectStore.prototype;
    // Throws for a file stored as a bare value and passes everything else to the real method. The
    // photo has to be kept in another form to outlast the reloads below.
    IDBObjectStore.prototype.put = function keep(value: unknown, key) {
      if (value instanceof Blob) throw new DOMException('No files here', 'DataCloneError');
      return put.call(this, value, key);
    };
  });
  await register(app, shop);
  await openWizard(app);
  await fillDocuments(app);
  await app.reload();
  await openWizard(app);
  await expect(app.getByPlaceholder('Masukkan Nama Perusahaan')).toHaveValue('Toko Maju Jaya');
  await expect(app.getByPlaceholder('Masukkan Nomor KTP')).toHaveValue('3175070101900001');
  // This also tests the draft: the upload takes the first empty box, which is the tax card's only
  // if the photo of the identity card came back after the reload.
  await fillTaxNumber(app);
  await button(app, 'Selanjutnya').click();

  await fillProfile(app);
  await app.reload();
  await openWizard(app);
  // The choices belong to the second page, so the wizard must have reopened there and not at its
  // beginning.
  await expect(choice(app, 'PT')).toBeChecked();
  await expect(choice(app, 'Mikro')).toBeChecked();
  await expect(app.getByText('Perdagangan Eceran')).toBeVisible();
  await fillAddress(app);
  await button(app, 'Kirim').click();
  await expect(app.getByText('Akan Diverifikasi')).toBeVisible();
  await button(app, 'Ke Dashboard').click();
  const inReview = app.getByText('Pengajuan Dokumen Sedang Dalam Proses Verifikasi');
  await expect(inReview).toBeVisible({ timeout: 20_000 });
  shop.market.act.adminApprovesCompany('siti@aminah.example');
  // The approval shows without a reload; the reload after it proves that the gate is gone for
  // good.
  await expect(app.getByText('Data Perusahaan Disetujui')).toBeVisible();
  await app.reload();
  await expectTabs(app);
  await expect(inReview).toBeHidden();

  const sent = shop.market.control.requests('/seller/complete-profile');
  // The list has a single entry, so this checks every field and also that the data was sent only
  // once, despite the reloads.
  expect(sent.map(({ body }) => body)).toEqual([
    {
      company_name: 'Toko Maju Jaya',
      nik: '3175070101900001',
      npwp_no: '101234567890000',
      nib: '',
      business_entity_type: '1',
      company_category: '1',
      pkp_status: 'false',
      business_activity: 'activity-2',
      business_fields: '',
      address: 'Jl. Melati 1',
      province: 'jawa-barat',
      city: 'kota-bandung',
      district: 'kota-bandung-coblong',
      zipcode: '40132',
      company_phone_number: '6281234567',
      identity_file: expect.objectContaining({ name: 'seller-success.jpg', type: 'image/jpeg' }),
      npwp_file: expect.objectContaining({ name: 'ilustration-logout.jpg' }),
    },
  ]);
  // The marketplace has the very bytes that were chosen before the first reload.
  const stored = Object.entries(shop.market.state.files).find(([path]) =>
    path.endsWith('seller-success.jpg'),
  );
  // If no such file was stored, an empty buffer is compared, and the test fails here with a plain
  // false.
  expect(Buffer.from(stored?.[1].bytes ?? new ArrayBuffer()).equals(readFileSync(KTP))).toBe(true);
});

test('a connection that breaks while sending loses nothing, and the next press sends once', async ({
  app,
  shop,
}) => {
  await signIn(app);
  await fillDocuments(app);
  await fillTaxNumber(app);
  await button(app, 'Selanjutnya').dblclick();
  await expect(choice(app, 'PT')).toBeVisible();
  // The second press would fall on a choice of the next page.
  await expect(app.getByRole('radio', { checked: true })).toHaveCount(0);
  await fillProfile(app);
  await fillAddress(app);

  // Cut off in the browser, so this attempt never reaches the market and isn't in its log.
  await app.route('**/seller/complete-profile', (route) => route.abort('connectionreset'));
  await button(app, 'Kirim').click();
  // The app can't know whether the data arrived, so it says "perhaps" and must keep everything
  // that was filled in.
  const unsure = app.getByText(/^Data perusahaan mungkin sudah terkirim/);
  await expect(unsure).toBeVisible();
  await expect(choice(app, 'PT')).toBeChecked();
  await expect(app.getByPlaceholder('Masukkan Alamat')).toHaveValue('Jl. Melati 1');

  await app.unroute('**/seller/complete-profile');
  // Half a second of delay keeps the first request open while the second press falls.
  shop.market.control.route({
    method: 'POST',
    path: '/seller/complete-profile',
    delayMs: 500,
  });
  await button(app, 'Kirim').dblclick();
  await expect(app.getByText('Akan Diverifikasi')).toBeVisible();
  await expect(unsure).toBeHidden();
  const sent = shop.market.control.requests('/seller/complete-profile');
  expect(sent).toHaveLength(1);
});

test('a licence number that the register knows fills the documents', async ({ app }) => {
  await signIn(app);
  await choice(app, 'Ya').click();
  const number = app.getByPlaceholder('Masukkan NIB');
  await number.fill('1234567890123');
  await button(app, 'Cek NIB').click();
  await expect(app.getByText('NIB tidak Tedaftar')).toBeVisible();
  await button(app, 'Ok').click();
  await expect(app.getByText('NIB tidak Tedaftar')).toBeHidden();
  // What was read isn't said again when the app starts, nor does it cover the button.
  await app.waitForTimeout(500);
  await app.reload();
  await openWizard(app);
  // The field is there without choosing "Ya" again, so that choice came back with the draft.
  await number.fill('9120304056781');
  await button(app, 'Cek NIB').click();
  await expect(app.getByPlaceholder('Masukkan Nama Perusahaan')).toHaveValue('CV Rahayu Catering');
  await expect(app.getByPlaceholder('Masukkan Nomor Induk Berusaha (NIB)')).toHaveValue(
    '9120304056781',
  );
});

test('a draft goes on in another tab that was open before it', async ({ app, shop, context }) => {
  await signIn(app);
  // A page of the same context shares the storage, as two tabs of one browser do.
  const other = await context.newPage();
  await other.goto(shop.url);
  await expectGate(other);
  await choice(app, 'Tidak').click();
  await app.getByPlaceholder('Masukkan Nama Perusahaan').fill('Toko Maju Jaya');
  // The device gets it after a pause, here and below.
  await app.waitForTimeout(1000);
  // This tab was loaded before the name was typed, so it has to fetch the draft now. Its own entry
  // must then add to the name and not replace it.
  await openWizard(other);
  await other.getByPlaceholder('Masukkan Nomor KTP').fill('3175070101900001');
  await other.waitForTimeout(1000);
  await app.reload();
  await openWizard(app);
  await expect(app.getByPlaceholder('Masukkan Nama Perusahaan')).toHaveValue('Toko Maju Jaya');
  await expect(app.getByPlaceholder('Masukkan Nomor KTP')).toHaveValue('3175070101900001');
});

test('two tabs fill in one form together, photos included', async ({ app, shop, context }) => {
  await signIn(app);
  const other = await context.newPage();
  await other.goto(shop.url);
  await openWizard(other);
  await fillDocuments(other);
  await expect(app.getByPlaceholder('Masukkan Nomor KTP')).toHaveValue('3175070101900001');
  // Two photos are asked for; one box left means that the photo chosen in the other tab has
  // arrived here.
  await expect(button(app, 'Klik untuk upload gambar')).toHaveCount(1);
  const name = app.getByPlaceholder('Masukkan Nama Perusahaan');
  // Puts the caret behind the text, so that the name is continued and not broken up.
  await name.press('End');
  await name.pressSequentially(' Raya');
  await fillTaxNumber(app);

  // Pressed in the other tab, although the tax number and its photo were entered in this one.
  await button(other, 'Selanjutnya').click();
  await fillProfile(other);
  await fillAddress(other);
  await expect(app.getByPlaceholder('Masukkan Alamat')).toHaveValue('Jl. Melati 1');
  // Sent from the tab in which the second page was never filled in, so it must have followed the
  // other one there.
  await button(app, 'Kirim').click();
  await expect(app.getByText('Akan Diverifikasi')).toBeVisible();
  const [sent] = shop.market.control.requests('/seller/complete-profile');
  expect(sent?.body).toMatchObject({
    company_name: 'Toko Maju Jaya Raya',
    identity_file: { name: 'seller-success.jpg' },
    npwp_file: { name: 'ilustration-logout.jpg' },
  });
});

const nameOf = (tab: Page) => tab.getByPlaceholder('Masukkan Nama Perusahaan');
const numberOf = (tab: Page) => tab.getByPlaceholder('Masukkan Nomor KTP');

/**
 * Single keystrokes, 80 ms apart, give the tabs time to store and exchange half-typed text, which
 * `fill` would not.
 */
async function type(field: Locator, text: string) {
  await field.clear();
  await field.pressSequentially(text, { delay: 80 });
}

test('what is typed in one tab stands while the same form waits untouched in the other', async ({
  app,
  shop,
  context,
}) => {
  test.slow();
  await signIn(app);
  const idle = await context.newPage();
  await idle.addInitScript(() => {
    const { setItem } = Storage.prototype;
    const { postMessage } = MessagePort.prototype;
    // A browser lets a hidden tab draw late.
    MessagePort.prototype.postMessage = function late(...given: [never]) {
      // Slows down only once the title begins with "idle", so the wizard still loads at normal
      // speed.
      setTimeout(() => postMessage.apply(this, given), document.title.startsWith('idle') ? 700 : 0);
    };
    Storage.prototype.setItem = function count(key, value) {
      // Leaves a mark in the title for every write to the storage. The title still begins with
      // "idle" afterwards, so the slowness goes on.
      if (document.title.startsWith('idle')) document.title += ' writes';
      setItem.call(this, key, value);
    };
  });
  await idle.goto(shop.url);
  await openWizard(idle);
  // What the wizard loads at first is stored, too.
  await idle.waitForTimeout(2000);
  // Set only after the first writes have passed, so the title records just those that follow.
  await idle.evaluate(() => {
    document.title = 'idle';
  });
  await fillDocuments(app);
  await fillTaxNumber(app);
  // Each round changes the last digit: round 3 types "Toko Maju Jaya Sentosa 3" and
  // 3175070101900003, so text left over from an earlier round is noticed.
  for (const round of [1, 2, 3, 4, 5]) {
    const [name, number] = [`Toko Maju Jaya Sentosa ${round}`, `317507010190000${round}`];
    await type(nameOf(app), name);
    await type(numberOf(app), number);
    // Until the device has it, and the other tab from there.
    await expect(numberOf(idle)).toHaveValue(number);
    await expect(nameOf(idle)).toHaveValue(name);
    // Time for an outdated echo from the slow tab to come back; what was typed must still stand
    // afterwards.
    await app.waitForTimeout(500);
    await expect(nameOf(app)).toHaveValue(name);
    await expect(numberOf(app)).toHaveValue(number);
  }
  // An unchanged title proves that the idle tab took over the texts without writing to the storage
  // itself.
  await expect(idle).toHaveTitle('idle');

  // What was removed stays away, and the draft holds it all the same.
  await nameOf(app).press('End');
  // One press for each character of " 5", the space and the digit.
  for (const _ of ' 5') await nameOf(app).press('Backspace');
  await expect(nameOf(idle)).toHaveValue('Toko Maju Jaya Sentosa');
  // A fresh start has to rely on the stored draft and not on what the tab still held.
  await idle.reload();
  await openWizard(idle);
  await expect(nameOf(idle)).toHaveValue('Toko Maju Jaya Sentosa');
  await expect(numberOf(idle)).toHaveValue('3175070101900005');

  await button(app, 'Selanjutnya').click();
  await fillProfile(app);
  await fillAddress(app);
  await button(app, 'Kirim').click();
  await expect(app.getByText('Akan Diverifikasi')).toBeVisible();
  // The request must carry the shortened name together with the number from the fifth round.
  const [sent] = shop.market.control.requests('/seller/complete-profile');
  expect(sent?.body).toMatchObject({
    company_name: 'Toko Maju Jaya Sentosa',
    nik: '3175070101900005',
    address: 'Jl. Melati 1',
  });
});
