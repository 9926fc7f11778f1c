import { act } from '@testing-library/react-native';
import { openApp } from '../../testing/openApp';
import { resetAddressCoordinate, setAddressCoordinate, setLocation } from './actions';

const HERE = { latitude: -6.2, longitude: 106.8 };

async function openPicker() {
  const callback = jest.fn();
  const params = { coordinate: HERE, callback };
  const app = await openApp('address-coordinate', {
    signedIn: true,
    from: 'payment-status',
    params,
  });
  return { ...app, callback, held: () => app.store.getState().addressCoordinate };
}

test('the marker’s point goes to the store with the address of the place that was found', async () => {
  const app = await openPicker();
  await app.type('Contoh : Bandung', 'gedung sate');
  await app.press(/^Gedung Sate/);
  await app.waitFor(/^Jl. Diponegoro No. 22/);
  expect(app.held().value).toEqual({ latitude: 0, longitude: 0 });
  await app.press('Kirim');
  await app.waitForRoute('payment-status');
  const address = expect.stringMatching(/^Jl. Diponegoro/);
  expect(app.held()).toEqual({
    value: { latitude: -6.9025, longitude: 107.6188, places: address },
    location: address,
  });
  expect(app.callback).toHaveBeenCalledWith(true);
  app.store.dispatch(resetAddressCoordinate());
  expect(app.held()).toEqual({ value: { latitude: 0, longitude: 0 }, location: null });
});

test('without a choice the given point goes back with the address that is held', async () => {
  const app = await openPicker();
  await act(async () => {
    app.store.dispatch(setAddressCoordinate({ latitude: 1, longitude: 1, places: 'Lama' }));
    app.store.dispatch(setLocation('Jl. Melawai'));
  });
  await app.waitFor('Jl. Melawai');
  await app.press('Kirim');
  await app.waitForRoute('payment-status');
  expect(app.held().value).toEqual({ ...HERE, places: 'Jl. Melawai' });
});
