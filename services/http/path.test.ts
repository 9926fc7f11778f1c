/*
 * Checks that a value put into `path` stays one escaped segment, with undefined as empty text, and
 * that dot segments throw.
 */
import { path } from './path';

test.each([
  ['INV/2026/1?x=1#y', '/orders/INV%2F2026%2F1%3Fx%3D1%23y/log'],
  ['../admin', '/orders/..%2Fadmin/log'],
  ['', '/orders//log'],
  [undefined, '/orders//log'],
  [7, '/orders/7/log'],
])('the value %p stays one segment', (value, address) => {
  expect(path`/orders/${value}/log`).toBe(address);
});

test.each(['.', '..'])('"%s" is refused', (value) => {
  expect(() => path`/orders/${value}`).toThrow();
});
