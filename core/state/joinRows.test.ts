/*
 * Checks that `joinRows` tells rows without an id by their text: the copy of `c` takes the place
 * of the held one.
 */
import { joinRows } from './joinRows';

const [a, b, c, d] = ['a', 'b', 'c', 'd'].map((text) => ({ text }));

test('a row without an id that newer ones have pushed onto the next page shows once', () => {
  expect(joinRows([a, b, c], [{ ...c }, d], { isMore: true })).toEqual([a, b, c, d]);
});
