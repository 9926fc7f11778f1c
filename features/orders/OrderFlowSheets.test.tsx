/*
 * Checks that a half-filled sheet of one order survives a look at another order. A test opens a
 * sheet, fills it, opens a second order's detail over it, and expects the sheet to be out of sight
 * there and unchanged after going back.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { fileOf, openDevice } from '../../testing/device';
import { openOrders } from '../../testing/openOrders';
import { settle } from '../../testing/time';

/** As a message may lead the seller there at any time. */
async function lookAtAnotherOrder({ openDetail }: Awaited<ReturnType<typeof openOrders>>) {
  // The way back is returned as a function, so that a test can look at the screen while the other
  // order is still open.
  await openDetail('newTempo');
  return async () => {
    // act lets React apply the navigation's updates before the test waits and looks again.
    await act(async () => nav.goBack());
    await settle(600);
  };
}

test.each([
  ['readyOwnCourier', 'Upload Bukti Kirim', 'Nama Kurir'],
  ['acceptedService', 'Selesaikan Pekerjaan', 'Catatan'],
] as const)('what was typed for %s waits while another order is open', async (...example) => {
  const [plan, button, field] = example;
  const app = await openOrders();
  await app.pressOn(plan, button);
  await app.type(field, 'Joko Susilo');
  const goBack = await lookAtAnotherOrder(app);
  // Without this check a sheet that simply stays on top of the other order would pass as well.
  expect(app.sees(field)).toBe(false);
  await goBack();
  expect(screen.getByLabelText(field)).toHaveDisplayValue('Joko Susilo');
});

test('so does the file of a tax invoice', async () => {
  openDevice([fileOf('faktur.pdf', 'application/pdf')]);
  const app = await openOrders();
  await app.pressOn('receivedTempo', 'Unggah Faktur Pajak');
  await app.press('Pilih Berkas');
  await app.waitFor('faktur.pdf');
  const goBack = await lookAtAnotherOrder(app);
  // A modal lies over every screen, also where its own is hidden.
  expect(screen.queryByText('faktur.pdf', { includeHiddenElements: true })).toBeNull();
  await goBack();
  expect(app.sees('faktur.pdf')).toBe(true);
});
