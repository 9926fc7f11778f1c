/*
 * Tests NetInfoProvider together with NoticeHost, which renders the toasts that the provider asks
 * for. The network is faked through the browser's own means, navigator.onLine and the online and
 * offline events, and time moves only by settle.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { showToast } from '../../foundation/notices';
import { settle } from '../../testing/time';
import { NoticeHost } from '../notices/NoticeHost';
import { renderToastType } from '../notices/renderToastType';
import { NetInfoProvider } from './NetInfoProvider';

const OFFLINE = /^Saat ini Koneksi Anda terputus/;
const ONLINE = 'Anda sudah kembali terhubung.';

/**
 * One listener for each event name; a later one takes its place.
 */
const listeners: { [event: string]: () => void } = {};

beforeEach(() => {
  jest.useFakeTimers();
  // A browser reports it to its page; here the test does.
  Object.assign(globalThis, {
    addEventListener: (event: string, listener: () => void) => (listeners[event] = listener),
    removeEventListener: () => undefined,
  });
});
afterEach(() => jest.useRealTimers());

const setOnline = (isOnline: boolean) =>
  act(async () => {
    // The state changes before the event is sent, so a listener that reads navigator.onLine finds
    // the new one.
    jest.replaceProperty(globalThis, 'navigator', { onLine: isOnline } as Navigator);
    listeners[isOnline ? 'online' : 'offline']?.();
  });
const sees = (text: string | RegExp) => screen.queryByText(text) !== null;

async function open() {
  await render(
    <>
      <NetInfoProvider>
        <Text>page</Text>
      </NetInfoProvider>
      <NoticeHost renderToastType={renderToastType} />
    </>,
  );
}

test('a lost connection blocks the app, its return is shown once', async () => {
  await open();
  await settle(1000);
  // Being connected from the start is no return, so nothing is said.
  expect(sees(ONLINE)).toBe(false);
  await act(async () => showToast({ message: 'Tersimpan' }));
  await setOnline(false);
  // The cover is there at once; only the messages wait for the 250 ms to pass.
  expect(screen.container?.queryAll(({ type }) => type === 'Modal')).toHaveLength(1);
  await settle(300);
  expect([sees(OFFLINE), sees('Tersimpan')]).toEqual([true, false]);
  // The notice of a lost connection has no end of its own, unlike the one of the return further
  // down.
  await settle(60_000);
  expect(sees(OFFLINE)).toBe(true);

  await setOnline(true);
  await settle(300);
  expect([sees(OFFLINE), sees(ONLINE)]).toEqual([false, true]);
  await settle(10_000);
  expect(sees(ONLINE)).toBe(false);
});

test('drops within a quarter of a second show only the return', async () => {
  await open();
  // Each change comes 50 ms after the last and restarts the wait of 250 ms, so no drop gets
  // reported. The loss itself is noted without waiting, which is why the return is still told at
  // the end.
  for (const isOnline of [false, true, false, true]) {
    await setOnline(isOnline);
    await settle(50);
    expect(sees(OFFLINE)).toBe(false);
  }
  await settle(300);
  expect([sees(OFFLINE), sees(ONLINE)]).toEqual([false, true]);
});
