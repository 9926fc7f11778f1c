/*
 * Checks the sections of the product form inside the whole app, signed in and on the "addProduct"
 * page. Each test calls `open` first, then types and presses by the labels a seller sees, and
 * reads the result from the screen. Several tests switch between goods and services to check what
 * each type keeps for itself.
 */
import { act, screen } from '@testing-library/react-native';
import { navigationRef } from '../../../../core/navigation/navigation';
import { setWalkthroughCore } from '../../../../core/session/profile';
import { fileOf, openDevice } from '../../../../testing/device';
import { openApp } from '../../../../testing/openApp';
import { settle } from '../../../../testing/time';

/**
 * The remote settings and the hint flag are set before the page opens, so that its first render
 * already has them. The hint counts as closed unless a test asks for it.
 */
async function open({ isHintDone = true, remote = {} } = {}) {
  const app = await openApp('gateProduct', { signedIn: true });
  app.market.control.setRemoteConfig(remote);
  if (isHintDone) app.store.dispatch(setWalkthroughCore('preOrder', true));
  await act(async () => navigationRef.navigate('addProduct'));
  await app.waitFor('Stok Produk');
  return app;
}

/**
 * Throws when no element or more than one has this label, so a hidden field can't be read by
 * mistake.
 */
const field = (name: string) => screen.getByLabelText(name);
const box = (name: string) => screen.getByRole('checkbox', { name });

test('what is always in stock is not counted, and its own unit names the smallest order', async () => {
  const { type, press, waitFor, waitUntilGone } = await open();
  // Typed before the switch is pressed, so that the last check can prove the count survives under
  // the fixed text.
  await type('Stok Unit', '12');
  await press('Jadikan Selalu Ada Stok');
  expect(field('Stok Unit').props).toMatchObject({ value: 'Selalu ada stok', editable: false });
  await press('Satuan pcs');
  await press('lainnya');
  await waitUntilGone('pcs');
  await type('Masukkan nama satuan', 'lusin');
  // The name must turn up as the unit of the smallest order.
  await waitFor('lusin');
  await press('Jadikan Selalu Ada Stok');
  expect(field('Stok Unit').props).toMatchObject({ value: '12', editable: true });
});

test('the way to pre-order is shown until the seller closes it once', async () => {
  const { press, type, waitFor, waitUntilGone, store, sees } = await open({ isHintDone: false });
  // As long as the `pause` of the tour stop around the pre-order box.
  await settle(750);
  await press('Mengerti');
  await waitUntilGone(/mengaktifkan fitur pre order/);
  expect(store.getState().core.walkthrough.preOrder).toBe(true);
  // "Hari" is the unit of the processing time, so it stands for the whole field being there.
  expect(sees('Hari')).toBe(false);
  await press('Aktifkan Pre Order');
  await waitFor('Hari');
  await type('Waktu Proses', '007');
  expect(field('Waktu Proses').props.value).toBe('7');
});

test('local content needs a certificate of at most 5 MB, or isn’t known', async () => {
  const { press, waitFor, waitUntilGone, type, sees } = await open();
  // One list for each time the picker opens: first a file one byte over 5,000,000, then one that
  // is accepted.
  openDevice(
    [fileOf('besar.pdf', 'application/pdf', 5_000_001)],
    [fileOf('tkdn.pdf', 'application/pdf')],
  );
  // Neither kind is chosen yet, so the percentage is visible but locked.
  expect(field('Nilai TKDN').props.editable).toBe(false);
  await press('Sertifikasi Pihak Ketiga');
  await press('Klik untuk upload dokumen');
  await waitFor('File terlalu besar, maksimum 5 MB.');
  await press('Klik untuk upload dokumen');
  await waitFor('tkdn.pdf');
  await waitUntilGone('File terlalu besar, maksimum 5 MB.');
  await type('Nilai TKDN', '42');
  expect(field('Nilai TKDN').props.value).toBe('42%');
  // This has to uncheck the certificate as well, or the upload would still be there.
  await press('Tidak Mengetahui');
  expect(sees('Nilai TKDN')).toBe(false);
  expect(sees('Dokumen Pendukung TKDN')).toBe(false);
});

test('the tax belongs to the type of product', async () => {
  const { press, waitFor, sees } = await open();
  await press('Jasa');
  await waitFor('PPh23');
  expect(sees('Stok Produk')).toBe(false);
  expect(sees('Pengiriman')).toBe(false);
  await press(/^Pajak Penghasilan Pph/);
  await press(/^PPh4\(2\) 4%/);
  await waitFor('PPh4(2) 4%');
  // What is chosen stays so: a second press takes nothing back.
  await press('Jasa');
  expect(sees('PPh4(2) 4%')).toBe(true);
  // Goods get a tax of their own. Going back to services must then bring the chosen PPh4(2), not
  // the PPh23 they started with.
  await press('Barang');
  await waitFor('PPh22');
  await press('Jasa');
  await waitFor('PPh4(2) 4%');
});

test('what was set for goods is there again after a look at services', async () => {
  const { press, type, waitFor } = await open();
  await press('Aktifkan Pre Order');
  await type('Waktu Proses', '9');
  await type('Nama Produk', 'Kopi Arabika 250gr');
  await press(/^Makanan dan Minuman .* Kopi$/);
  await press('Jasa');
  // The category chosen for goods isn't carried over to a service.
  await waitFor('Pilih Kategori Produk');
  await press('Barang');
  await waitFor('Hari');
  expect(field('Waktu Proses').props.value).toBe('9');
  expect(screen.getByLabelText(/^Kategori Produk.*Kopi$/)).toBeOnTheScreen();
});

test('the page about the tax leaves the form as it is', async () => {
  const { press, type, waitForRoute } = await open();
  await type('Berat Produk', '12');
  await press('Informasi opsi pajak');
  await waitForRoute('taxTerms');
  await act(async () => navigationRef.goBack());
  expect(field('Berat Produk').props.value).toBe('12');
});

const TOO_LARGE = 'Berat Volume Produk maksimal 1.000 kg';

// Columns: sizes, typed weight, volume weight, how often the error shows, and whether the volume
// weight sets the shipping cost. The volume weight is the product of the sizes divided by 6000:
// 100 × 100 × 100 gives 166.67, which beats 10 kg but not 200 kg. 200 × 200 × 200 gives 1333.33,
// over the limit of 1,000.
test.each([
  [['', '', ''], '10', '0.00', 0, false],
  [['100', '100', '100'], '10', '166.67', 0, true],
  [['100', '100', '100'], '200', '166.67', 0, false],
  [['200', '200', '200'], '10', '1333.33', 3, true],
])('a parcel of %j cm and %s kg counts as %s kg', async (sizes, weight, volume, wrong, counts) => {
  const { type, sees } = await open();
  // The extra zero in front must be dropped: "010" is shown as "10".
  await type('Berat Produk', `0${weight}`);
  expect(field('Berat Produk').props.value).toBe(weight);
  for (const [index, name] of ['Panjang', 'Lebar', 'Tinggi'].entries()) {
    if (sizes[index]) await type(name, sizes[index]);
  }
  expect(sees(`Berat Volume: ${volume} kg`)).toBe(true);
  expect(screen.queryAllByText(TOO_LARGE)).toHaveLength(wrong);
  expect(sees(`Ongkir akan dihitung menggunakan Berat Volume ${volume} kg`)).toBe(false);
  expect(sees(/^Ongkir akan dihitung/)).toBe(counts);
});

test('a parcel may be weighed in grams', async () => {
  const { type, press, sees } = await open();
  // 20 × 20 × 20 / 6000 is about 1.33 kg. That is less than 2 kg but more than 2 grams, so
  // changing the unit alone brings up the message.
  for (const name of ['Panjang', 'Lebar', 'Tinggi']) await type(name, '20');
  await type('Berat Produk', '2');
  expect(sees(/^Ongkir akan dihitung/)).toBe(false);
  await press('Satuan Kilogram');
  await press('Gram');
  expect(sees(/^Ongkir akan dihitung/)).toBe(true);
});

// The remote setting is text, not a boolean. It decides both the label and the role of the
// control: a checkbox when "true", a switch when "false".
test.each(['true', 'false'])('with services (%s) a product is marked as domestic', async (on) => {
  const { press } = await open({ remote: { revamp_services: on } });
  const name = on === 'true' ? 'Produk Dalam Negeri (PDN)' : 'PDN';
  const mark = () => (on === 'true' ? box(name) : screen.getByRole('switch', { name }));
  await press(name);
  expect(mark()).toBeChecked();
  await press(name);
  expect(mark()).not.toBeChecked();
});
