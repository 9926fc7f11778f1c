/*
 * Walks through the document steps in the whole app, with photos from a prepared device and a test
 * marketplace. The first test follows the data from the steps into the wizard's state and form
 * fields. The second shows that missing entries stop the seller, while a refusal by the register
 * does not.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { fileOf, openDevice } from '../../testing/device';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';

type App = Awaited<ReturnType<typeof openApp>>;

const checks = ({ market }: App) => market.control.requests('/check-nib');

/**
 * Adds a photo from the gallery, types the number and presses on once. For the licence that press
 * only starts the register check, so the tests press a second time.
 */
async function give(app: App, document: string, placeholder: string, number: string) {
  await app.press(`Klik untuk unggah foto ${document}`);
  await app.press('Galeri');
  await app.type(placeholder, number);
  await app.press('Selanjutnya');
}

/**
 * One pick per document, in the order of the steps: licence, tax card, identity card.
 */
const photos = () => ['nib.png', 'npwp.png', 'ktp.png'].map((name) => [fileOf(name, 'image/png')]);

// Both kinds of seller must end with the same data, so that documents from an earlier hand-in do
// not win over the new ones.
test.each([
  ['has none yet', 'new'],
  ['has handed others in before', 'seller'],
] as const)(
  'a seller who %s finds in the wizard what the steps have collected',
  async (_, seed) => {
    openDevice(...photos());
    const app = await openApp('completeOnboarding', { signedIn: true, seed });
    await app.press('Lanjutkan Verifikasi');
    await app.press('Perseorangan');
    await app.press('Selanjutnya');
    await give(app, 'NIB', 'cth. 1234567890123', '9120304056781');
    // Pressing on before the answer is stored would not leave the licence step.
    await waitFor(() => expect(app.store.getState().completeProfile.checkNib.isSuccess).toBe(true));
    await app.press('Selanjutnya');
    await give(app, 'NPWP', 'cth. 10.1234.456.7-890.000', '10.123.456.7-890.000');
    await give(app, 'KTP', 'cth. 317507010190999', '3175070101900001');

    await app.waitFor('Lengkapi Data Perusahaan');
    expect(app.screens()).toEqual(['completeOnboarding', 'complete']);
    // Exactly one check is sent, with an empty npwp because the tax number is asked for in the
    // next step.
    expect(checks(app).map(({ body }) => body)).toEqual([{ nib: '9120304056781', npwp: '' }]);
    expect(app.store.getState().core.data).toMatchObject({
      hasNib: { have: true },
      formNib: { nib: { value: '9120304056781' } },
      formDoc: { ktpInfo: { value: '3175070101900001' }, npwpInfo: { value: '101234567890000' } },
      ktpImage: { name: 'ktp.png' },
      npwpImage: { name: 'npwp.png' },
      nibImage: { name: 'nib.png' },
      organizationType: { other: { selected: true } },
    });
    await app.press('Cek NIB');
    await app.waitFor('KTP Pemilik Perusahaan');
    await settle(500);
    const number = screen.getByPlaceholderText('Masukkan Nomor KTP');
    expect(number.props.value).toBe('3175070101900001');
  },
);

test('a number that the register refuses does not hold the seller up', async () => {
  openDevice(...photos());
  const app = await openApp('completeProfile', { signedIn: true, seed: 'new' });
  // Jumps straight to the licence step, without choosing a kind of company.
  await app.press('Langkah 2');
  await app.press('Selanjutnya');
  expect(app.sees('Foto NIB wajib diisi')).toBe(true);
  expect(app.sees('NIB wajib diisi')).toBe(true);
  await give(app, 'NIB', 'cth. 1234567890123', '1111111111111');
  // Reads the store on each call, so that waitFor sees new state.
  const check = () => app.store.getState().completeProfile.checkNib;
  await waitFor(() => expect(check()).toMatchObject({ isLoading: false, isError: true }));
  expect(check().message).toBe('NIB tidak ditemukan');
  await app.press('Selanjutnya');
  expect(app.sees('3 dari 4')).toBe(true);
});
