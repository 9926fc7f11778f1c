import { screen, userEvent, within } from '@testing-library/react-native';
import { openApp } from '../../../testing/openApp';

/** The host page, with what was changed at the marketplace about one order of it. */
async function open(plan: string) {
  const app = await openApp('gallery-shipping', { signedIn: true });
  const order = app.market.order(plan);
  return {
    ...app,
    send: async () => {
      const card = await screen.findByLabelText(order.invoice_number);
      await userEvent.press(within(card).getByText('Kirim Pesanan'));
    },
    changes: () =>
      app.market.control
        .requests()
        .filter(({ method, path }) => method !== 'GET' && path.includes(order.invoice_number))
        .map(({ path, body }) => [path.split('/').at(-1), body]),
  };
}

type Opened = Awaited<ReturnType<typeof open>>;

async function choose(app: Opened, courier: string, service: string) {
  await app.press(courier);
  await app.press(service);
  await app.press('Lanjutkan');
}

test('a paid order goes out once, with the courier chosen for it', async () => {
  const app = await open('acceptedOwnCourier');
  await app.send();
  await app.press('Ok Saya Mengerti');
  await app.waitFor('1 dari 2');
  await choose(app, 'Kilat Ekspres', 'Reguler');
  await app.waitFor('2 dari 2');
  await app.press('Ajukan Pickup');
  await app.waitFor('Berhasil memilih kurir untuk pengiriman pesanan Anda');
  expect(app.changes()).toEqual([
    [
      'send-order-shipping-subcription',
      {
        seller_delivery_type: 'pickup',
        courier_code: 'kilat',
        courier_name: 'Kilat Ekspres',
        courier_service_code: 'kilat-reg',
        courier_service_name: 'Reguler',
        transportation_type: '',
      },
    ],
  ]);
});
