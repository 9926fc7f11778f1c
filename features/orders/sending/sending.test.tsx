import { screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { openApp } from '../../../testing/openApp';
import { redrawsOf } from '../../../testing/redraws';
import { settle } from '../../../testing/time';

/** The host page, signed in as a seller who knows the subscription's couriers. */
async function open() {
  const app = await openApp('gallery-shipping', { signedIn: true });
  const numberOf = (plan: string) => app.market.order(plan).invoice_number;
  /** Each sheet leaves before the next one comes. */
  const press = async (name: string) => {
    await app.press(name);
    await settle(600);
  };
  return {
    ...app,
    press,
    pressOn: async (plan: string, button: string) => {
      const card = await screen.findByLabelText(numberOf(plan));
      await userEvent.press(await within(card).findByText(button));
      await settle(600);
    },
    choose: async (courier: string, service: string) => {
      await press(courier);
      await userEvent.press(screen.getByRole('radio', { name: service }));
      await press('Lanjutkan');
    },
    /** What was changed at the marketplace about an order. */
    changes: (plan: string) =>
      app.market.control
        .requests()
        .filter(({ method, path }) => method !== 'GET' && path.includes(numberOf(plan)))
        .map(({ path, body }) => [path.split('/').at(-1), body]),
  };
}

const PREPAID = 'acceptedOwnCourier';
const TEMPO = 'acceptedTempo';
const KILAT = {
  seller_delivery_type: 'pickup',
  courier_code: 'kilat',
  courier_name: 'Kilat Ekspres',
  courier_service_code: 'kilat-reg',
  courier_service_name: 'Reguler',
  transportation_type: '',
};

test('a paid order goes out once, with the courier chosen for it', async () => {
  const app = await open();
  await app.pressOn(PREPAID, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.waitFor('1 dari 2');
  await app.choose('Kilat Ekspres', 'Reguler');
  await app.waitFor('2 dari 2');
  await app.press('Ajukan Pickup');
  await app.waitFor('Berhasil memilih kurir untuk pengiriman pesanan Anda');
  expect(app.changes(PREPAID)).toEqual([['send-order-shipping-subcription', KILAT]]);
});

test('what was chosen for one order never reaches the next', async () => {
  const app = await open();
  await app.pressOn(TEMPO, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.choose('Kilat Ekspres', 'Reguler');
  await app.press('Ajukan Pickup');
  await app.waitFor('Metode Pembayaran');
  await app.press('Tutup');
  await app.waitUntilGone('Metode Pembayaran');

  await app.pressOn('accepted', 'Kirim Pesanan');
  await app.press('Ajukan Pickup');
  await app.waitFor('Berhasil memilih kurir untuk pengiriman pesanan Anda');
  expect(app.changes('accepted')).toEqual([['send-order', { seller_delivery_type: 'pickup' }]]);
  expect(app.changes(TEMPO)).toEqual([]);
});

test('once the vouchers are used up the same order goes out with another courier', async () => {
  const app = await open();
  await app.pressOn(PREPAID, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.choose('Kilat Ekspres', 'Reguler');
  await app.waitFor('2 dari 2');
  app.market.act.voucherIsUsedUp();
  await app.press('Ajukan Pickup');
  await app.press('Pilih Kembali Kurir Pengiriman');
  await app.choose('Pos Nusantara', 'Reguler');
  await app.press('Antar ke Gerai');
  await app.press('Lanjutkan');
  await app.waitFor('Berhasil memilih kurir untuk pengiriman pesanan Anda');
  expect(app.changes(PREPAID).at(-1)?.[1]).toMatchObject({
    courier_service_code: 'pos-reg',
    seller_delivery_type: 'dropoff',
  });
});

test('an order on credit is paid once, and then offers its payment', async () => {
  const app = await open();
  await app.pressOn(TEMPO, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.waitFor('1 dari 3');
  await app.choose('Kilat Ekspres', 'Reguler');
  await app.press('Ajukan Pickup');
  await app.press('BCA');
  await app.press('Bayar');
  await app.waitForRoute('payment-confirmation');
  await app.waitFor('Rp15.000');
  expect(screen.getAllByRole('timer')[0]).toHaveTextContent(/^2[34]:/);
  const bank = { payment_method_code: 'BCA', payment_method_type: 'VIRTUAL_ACCOUNT' };
  expect(app.changes(TEMPO)).toEqual([
    ['create-payment-shipping-subscription', { ...KILAT, ...bank }],
  ]);
  await app.press('Kembali ke Pesanan');
  await app.pressOn(TEMPO, 'Bayar Pengiriman');
  await app.waitFor('Kembali ke Daftar Pesanan');
});

test('an own courier’s number is sent with the order and can be changed', async () => {
  const app = await open();
  await app.pressOn(PREPAID, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.choose('Kurir Pribadi', 'Kurir Pribadi');
  await app.type('Nomor Resi', 'KP-1');
  await app.press('Simpan');
  await app.press('Konfirmasi');
  await app.waitFor('AWB berhasil ditambahkan.');
  await app.waitForRoute('gallery-shipping');
  expect(app.sees(/^Berhasil memilih/)).toBe(false);

  await app.pressOn(PREPAID, 'Ubah AWB');
  expect(await screen.findByDisplayValue('KP-1')).toBeOnTheScreen();
  await app.type('Nomor Resi', 'KP-2');
  await app.press('Ubah');
  await app.press('Konfirmasi');
  await app.waitFor('AWB telah diubah.');
  await app.waitForRoute('gallery-shipping');
  await waitFor(() => expect(app.market.order(PREPAID).shipment.shipping_awb).toBe('KP-2'));
});

test('opening a courier’s card draws that one and the one that closes', async () => {
  const app = await open();
  await app.pressOn(PREPAID, 'Kirim Pesanan');
  await app.press('Ok Saya Mengerti');
  await app.press('Kilat Ekspres');
  await app.waitFor('Reguler');
  const drawn = await redrawsOf(() => app.press('Pos Nusantara'));
  expect(drawn.filter((name) => name === 'DropdownShipsubs')).toHaveLength(2);
});
