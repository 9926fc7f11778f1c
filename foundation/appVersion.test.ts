/*
 * Checks how versions are compared, how the version text is built and when an update is forced.
 * Spies stand in for `fetch` and the `appInfo` methods.
 */
import { appInfo } from '../platform/app/appInfo';
import { checkForceUpdate, compareVersions, getAppVersion } from './appVersion';

// Parts count as numbers, so 4 is below 10, and a missing part counts as 0, which makes '1.4'
// equal to '1.4.0'.
test.each([
  ['1.4.2', '1.10.0', true],
  ['2.0.0', '1.5.0', false],
  ['1.4', '1.4.0', false],
  ['1.4', '1.4.1', true],
])('%s is older than %s: %s', (a, b, wanted) => {
  expect(compareVersions(a, b)).toBe(wanted);
});

test('an over-the-air update adds its number', async () => {
  expect(await getAppVersion()).toBe(appInfo.version);
  jest.spyOn(appInfo, 'updateLabel').mockResolvedValue('v7');
  // The label 'v7' loses its letter and becomes a further part.
  expect(await getAppVersion()).toBe(`${appInfo.version}.7`);
});

const newer = { latest_version: '99.0.0', is_force_update: 'true', notes: 'Lebih cepat' };

test.each([
  [newer, true, { isForceUpdate: true, notes: 'Lebih cepat' }],
  [newer, false, { isForceUpdate: false, notes: '' }],
  [{ ...newer, is_force_update: 'false' }, true, { isForceUpdate: false, notes: '' }],
  [{ ...newer, latest_version: appInfo.version }, true, { isForceUpdate: false, notes: '' }],
])('with %j and a store update (%s) the answer is %j', async (values, inStore, wanted) => {
  const asked = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json(values));
  jest.spyOn(appInfo, 'hasStoreUpdate').mockResolvedValue(inStore);
  expect(await checkForceUpdate()).toEqual(wanted);
  // Without a store update the remote values are not even fetched.
  expect(asked).toHaveBeenCalledTimes(inStore ? 1 : 0);
});

test('a version that is none fails', async () => {
  const values = { ...newer, latest_version: 'soon' };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(values));
  jest.spyOn(appInfo, 'hasStoreUpdate').mockResolvedValue(true);
  await expect(checkForceUpdate()).rejects.toThrow('soon');
});

// Undoes the spies, so that no test inherits the answers of another.
afterEach(() => jest.restoreAllMocks());
