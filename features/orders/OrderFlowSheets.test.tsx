import { act, screen } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { openOrders } from '../../testing/openOrders';
import { settle } from '../../testing/time';

test.each([
  ['readyOwnCourier', 'Upload Bukti Kirim', 'Nama Kurir'],
  ['acceptedService', 'Selesaikan Pekerjaan', 'Catatan'],
] as const)(
  'what was entered for %s is still there after a look at another order, as from a message',
  async (plan, button, field) => {
    const app = await openOrders();
    await app.pressOn(plan, button);
    await app.type(field, 'Joko Susilo');
    await app.openDetail('newTempo');
    expect(app.sees(field)).toBe(false);
    await act(async () => nav.goBack());
    await settle(600);
    expect(screen.getByLabelText(field)).toHaveDisplayValue('Joko Susilo');
  },
);
