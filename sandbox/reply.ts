import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** A handler throws it to refuse from any depth. */
export class Refusal extends Error {
  readonly code: number;
  readonly data: unknown;

  constructor(message: string, code = 400, data: unknown = null) {
    super(message);
    this.code = code;
    this.data = data;
  }
}

/** HTTP status, code and `success` agree, since callers test different ones. */
export function ok(c: Context, data: unknown = null, message = 'Berhasil', code = 200) {
  return c.json({ meta: { code, success: true, message }, data });
}

/** A business refusal travels with HTTP 200; only these codes change it. */
export function refuse(c: Context, message: string, code = 400, data: unknown = null) {
  const status =
    [401, 422, 429].includes(code) || code >= 500 ? (code as ContentfulStatusCode) : 200;
  return c.json({ meta: { code, success: false, message }, data }, status);
}

export type Query = Record<string, string | undefined>;

/** How lists are searched: by a part of its texts, in any letter case. */
export const contains = (text: string, keyword = '') =>
  text.toLowerCase().includes(keyword.toLowerCase());

/** One page of a list, and the paging record that goes beside it. */
export function page<Item>(list: readonly Item[], query: Query = {}, usual = 10) {
  const limit = Math.max(1, Number(query.limit) || usual);
  const number = Math.max(1, Number(query.page) || 1);
  const pageCount = Math.ceil(list.length / limit);
  const hasPrevPage = number > 1;
  const hasNextPage = number < pageCount;
  return {
    items: list.slice((number - 1) * limit, number * limit),
    paginator: {
      limit,
      itemCount: list.length,
      page: number,
      pageCount,
      slNo: (number - 1) * limit + 1,
      hasPrevPage,
      hasNextPage,
      prevPage: hasPrevPage ? number - 1 : null,
      nextPage: hasNextPage ? number + 1 : null,
    },
  };
}
