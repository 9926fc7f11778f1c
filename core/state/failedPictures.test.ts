/*
 * Follows a picture's failure beside a page load that the test ends by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { noop } from '../../foundation/values';
import { useFailedPicture } from './failedPictures';
import { usePulled } from './usePulled';

test('a picture that fails before its page has loaded is tried again with it', async () => {
  let answer: () => void = noop;
  const load = () => new Promise<void>((resolve) => (answer = resolve));
  const { result } = await renderHook(() => ({ ...useFailedPicture(), ...usePulled(load) }));
  await act(async () => result.current.fail());
  expect(result.current.hasFailed).toBe(true);
  // The end of the load moves the shared count past the one noted by `fail`, so the two no longer
  // match.
  await act(async () => answer());
  expect(result.current.hasFailed).toBe(false);
});
