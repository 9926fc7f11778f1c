/*
 * Runs the remote flag hooks and loaders against a marketplace whose remote configuration each
 * test fills first. A hook's value arrives after its fetch, so the tests call `settle` before they
 * read the result.
 */
import { renderHook } from '@testing-library/react-native';
import { openMarketplace } from '../../testing/marketplace';
import { settle } from '../../testing/time';
import { FEATURE_FLAG } from './featureFlag';
import {
  initFirebaseRemoteConfig,
  loadTestSwitches,
  useFeatureFlag,
  useWhitelistServices,
} from './remoteFlags';

// "all" is no JSON, so the parse throws and the text itself comes back; the list parses into an
// array.
test.each([
  ['true', false, true],
  ['', false, false],
  ['all', true, 'all'],
  ['["S1","S2"]', true, ['S1', 'S2']],
])('the remote text %p reads (as JSON: %p) as %p', async (text, asJson, value) => {
  openMarketplace().control.setRemoteConfig({ revamp_services: text });
  const { result } = await renderHook(() => useFeatureFlag('revamp_services', asJson));
  await settle();
  expect(result.current).toEqual(value);
});

test('a flag is off when nobody knows it, and stays as it was while the service is away', async () => {
  openMarketplace().control.setRemoteConfig({ known: 'true' });
  const { result, rerender } = await renderHook(({ key }: { key: string }) => useFeatureFlag(key), {
    initialProps: { key: 'unheard_of' },
  });
  await settle();
  expect(result.current).toBe(false);

  await rerender({ key: 'known' });
  await settle();
  expect(result.current).toBe(true);

  globalThis.fetch = () => Promise.reject(new TypeError('Network Error'));
  // This key read false before. That true remains shows that a failed fetch sets nothing and that
  // a new key doesn't reset the hook's state.
  await rerender({ key: 'unheard_of' });
  await settle();
  expect(result.current).toBe(true);
  await expect(initFirebaseRemoteConfig()).resolves.toBeUndefined();
});

test('a test build takes its switches from the remote configuration', async () => {
  // A copy, because the switches are written into `FEATURE_FLAG` itself.
  const before = { ...FEATURE_FLAG };
  // Only `EFAKTUR` gets through: 'no' is not a boolean, and `UNHEARD_OF` is not among the switches
  // that are looped over.
  const switches = { EFAKTUR: true, MODAL_SLA: 'no', UNHEARD_OF: true };
  openMarketplace().control.setRemoteConfig({ feature_flags: JSON.stringify(switches) });
  await loadTestSwitches();
  expect(FEATURE_FLAG).toEqual({ ...before, EFAKTUR: true });
});

test('a whitelist keeps its last value when the service holds no list', async () => {
  openMarketplace().control.setRemoteConfig({
    is_whitelist_price_tempo: '["2","3"]',
    broken: 'not a list',
  });
  const { result, rerender } = await renderHook(
    ({ key }: { key: string }) => useWhitelistServices(key),
    { initialProps: { key: 'is_whitelist_price_tempo' } },
  );
  await settle();
  expect(result.current).toEqual(['2', '3']);
  // `readJson` throws on this text, so `load` rejects before `setValue` and the former list stays.
  await rerender({ key: 'broken' });
  await settle();
  expect(result.current).toEqual(['2', '3']);
});
