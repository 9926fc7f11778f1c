import type { Answer } from '../../services/http/api';
import type { Paginator } from '../../services/http/reply';
import { furtherPage } from './furtherPage';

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

test.each([
  ['as before', [1, 2, 3, 4, 5, 6, 7, 8], [3], [7, 8]],
  ['with a new order', [0, 1, 2, 3, 4, 5, 6, 7, 8], [3], [6, 7, 8]],
  ['without one that another phone has handled', [1, 3, 4, 5, 6, 7, 8], [3, 2], [5, 6, 7, 8]],
  ['without the first four', [5, 6, 7, 8], [3, 2, 1], [5, 6, 7, 8]],
])('the third page of a list of eight, %s', async (_, now, pages, rows) => {
  const asked: number[] = [];
  const { data } = await furtherPage(pagesOf(now, asked), 3, 8);
  expect(data.data?.orders).toEqual(rows);
  expect(asked).toEqual(pages);
});
