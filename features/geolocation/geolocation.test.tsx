/*
 * Opens the map screen in the whole app and checks where a sent point ends up: in the store when
 * no callback was given, otherwise with the callback alone.
 */
import { screen } from '@testing-library/react-native';
import { geocoder } from '../../platform/maps/places';
import { openApp } from '../../testing/openApp';
import { resetAddressCoordinate } from './actions';

const HERE = { latitude: -6.9025, longitude: 107.6188 };

test('a place that was found goes to the chat, where no screen waits for it', async () => {
  const app = await openApp('address-coordinate', { signedIn: true, from: 'payment-status' });
  const held = () => app.store.getState().addressCoordinate.value;
  // Without a given coordinate the marker is at 0/0, which counts as no point, so there is nothing
  // to send.
  expect(screen.getByRole('button', { name: 'Kirim' })).toBeDisabled();
  await app.type('Contoh : Bandung', 'gedung sate');
  await app.press(/^Gedung Sate/);
  await app.waitFor(/^Jl. Diponegoro No. 22/);
  // Choosing a place moves only the screen's own marker; the store changes when the point is sent.
  expect(held()).toEqual({ latitude: 0, longitude: 0 });
  await app.press('Kirim');
  await app.waitForRoute('payment-status');
  expect(held()).toEqual({ ...HERE, places: expect.stringMatching(/^Jl. Diponegoro/) });
  app.store.dispatch(resetAddressCoordinate());
  expect(held()).toEqual({ latitude: 0, longitude: 0 });
});

test.each([
  ['with its address', expect.stringMatching(/^Jl. Diponegoro/)],
  ['though nobody knows its address', ''],
])('a given point goes back %s', async (_, places) => {
  // Must be in place before the app opens, because a given point is looked up at once. The failed
  // look-up still leaves a point to send, with an empty address.
  if (!places) jest.spyOn(geocoder, 'reverse').mockRejectedValue(new Error('No key'));
  const callback = jest.fn();
  const app = await openApp('address-coordinate', {
    signedIn: true,
    from: 'payment-status',
    params: { coordinate: HERE, callback },
  });
  await app.press('Kirim');
  await app.waitForRoute('payment-status');
  expect(callback).toHaveBeenCalledWith({ ...HERE, places });
  expect(app.store.getState().addressCoordinate.value).toEqual({ latitude: 0, longitude: 0 });
});
