/*
 * Checks what the device store keeps and gives back, which callback hears of a failure, and when a
 * push token counts as new. Writes and reads go through the same `storage`, so within a test each
 * step builds on the one before.
 */
import { storage } from '../platform/storage/storage';
import { getCachedData, retrieveData, setCachedData, storeData } from './deviceStorage';
import { validateFcmToken } from './pushToken';

test.each([
  [7, '7'],
  ['a', 'a'],
  [{ count: 1 }, '{"count":1}'],
])('%j is kept as a text', async (value, text) => {
  await setCachedData({ key: 'k', value });
  expect(await retrieveData('k')).toBe(text);
  expect(await retrieveData('other')).toBeUndefined();
});

test('what goes wrong reaches onError, and onComplete always follows', async () => {
  const calls: unknown[] = [];
  const onError = (failure: unknown) => calls.push(failure);
  const onComplete = () => calls.push('complete');
  // `undefined` makes `textOf` throw before anything is written, so `onError` gets a TypeError.
  await setCachedData({ key: 'k', value: undefined, onError, onComplete });
  expect(calls).toEqual([expect.any(TypeError), 'complete']);

  // Empties the array in place, because the callbacks hold on to this very one.
  calls.length = 0;
  await storeData('k', '  ');
  await getCachedData({ key: 'k', onSuccess: () => calls.push('success'), onError });
  await storeData('k', '{broken');
  // The parser throws inside `onSuccess`, and `getCachedData` passes that on to `onError` too.
  await getCachedData({ key: 'k', onSuccess: (text) => JSON.parse(text), onError });
  expect(calls).toEqual(['empty', expect.any(SyntaxError)]);
});

test('a push token is new once, and again after it was removed', async () => {
  expect(await validateFcmToken('')).toBe(false);
  expect(await validateFcmToken('t1')).toBe(true);
  expect(await validateFcmToken('t1')).toBe(false);
  await storage.remove('fcmToken');
  expect(await validateFcmToken('t1')).toBe(true);
});
