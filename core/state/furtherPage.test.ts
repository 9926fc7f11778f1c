/*
 * Checks what a scrolled list gets once the marketplace's list has changed since its pages were
 * loaded. `pagesOf` cuts a list of numbers into pages of three and notes in `asked` which page was
 * asked for, so that the first cases compare both the joined rows and the order of the requests.
 * The last test counts the requests under way instead, with short waits in place of a line.
 */
import { noop } from '../../foundation/values';
import { wait } from '../../foundation/wait';
import type { Answer } from '../../services/http/api';
import type { Paginator } from '../../services/http/reply';
import { furtherPage, pagesUpTo } from './furtherPage';

type Page = { orders: number[]; paginator: Paginator };

/** Three at a time, as the marketplace has them now. */
const pagesOf =
  (orders: number[], asked: number[]) =>
  async (page: number): Answer<Page> => {
    asked.push(page);
    const paginator = { page, itemCount: orders.length, limit: 3 };
    const data = { orders: orders.slice(3 * page - 3, 3 * page), paginator };
    return { data: { data } } as Awaited<Answer<Page>>;
  };

// Pages one and two of eight orders are there. With seven left one has gone: ceil(1 / 3) = 1 page
// before the third is asked for again, and 5 comes back in front. With four left it is ceil(4 / 3)
// = 2 pages, and the third is empty. A new order only brings 6 a second time, which `joinRows`
// leaves out.
test.each([
  ['as before', [1, 2, 3, 4, 5, 6, 7, 8], [3], [7, 8]],
  ['with a new order', [0, 1, 2, 3, 4, 5, 6, 7, 8], [3], [6, 7, 8]],
  ['without one that another phone has handled', [1, 3, 4, 5, 6, 7, 8], [3, 2], [5, 6, 7, 8]],
  ['without the first four', [5, 6, 7, 8], [3, 1, 2], [5, 6, 7, 8]],
])('the third page of a list of eight, %s', async (_, now, pages, rows) => {
  const asked: number[] = [];
  const { data } = await furtherPage(pagesOf(now, asked), 3, 8);
  expect(data.data?.orders).toEqual(rows);
  expect(asked).toEqual(pages);
});

// Three pages hold nine rows, so of ten orders the last one, 9, stays out. Pages behind the end
// are empty here, not refused, and add nothing.
test.each([
  ['as before', [1, 2, 3, 4, 5, 6, 7, 8], [1, 2, 3, 4, 5, 6, 7, 8]],
  ['with a new order', [0, 1, 2, 3, 4, 5, 6, 7, 8, 9], [0, 1, 2, 3, 4, 5, 6, 7, 8]],
  ['without its third page', [1, 2, 3, 4], [1, 2, 3, 4]],
  ['without any', [], []],
])('all three pages of a list, %s', async (_, now, rows) => {
  const asked: number[] = [];
  const { data } = await pagesUpTo(pagesOf(now, asked), 3);
  expect(data.data?.orders).toEqual(rows);
  expect(asked).toEqual([1, 2, 3]);
});

test('an answer without one of its pages is the refusal of that page', async () => {
  const page = pagesOf([1, 2, 3, 4, 5, 6, 7, 8], []);
  // The refusal lies between two good pages: their rows alone would make a list with a gap.
  const refused = { data: { meta: { success: false, message: 'Tutup' } } };
  const call = (at: number) => (at === 2 ? Promise.resolve(refused as never) : page(at));
  expect((await pagesUpTo(call, 3)).data).toEqual(refused.data);
});

test('a long list leaves lines free for other requests, and stops once it isn’t wanted or a page is lost', async () => {
  let open = 0;
  let most = 0;
  async function ask(isWanted: (count: number) => boolean, lost?: number) {
    const asked: number[] = [];
    // Filled only after the wait in `call`, so its length counts requests that were answered; a
    // lost one isn't in it.
    const page = pagesOf([], asked);
    const call = async (at: number) => {
      open += 1;
      most = Math.max(most, open);
      await wait(1);
      open -= 1;
      if (at === lost) throw new Error('Network Error');
      return page(at);
    };
    await pagesUpTo(call, 40, () => isWanted(asked.length)).catch(noop);
    // After a failure `pagesUpTo` ends while other requests are still out: they have to be
    // counted, too.
    await wait(10);
    return asked.length;
  }
  expect(await ask(() => true)).toBe(40);
  expect(most).toBeLessThan(5);
  // Eight answers, and at most four more requests that were under way by then, make twelve.
  expect(await ask((count) => count < 8)).toBeLessThan(13);
  expect(await ask(() => true, 8)).toBeLessThan(13);
});
