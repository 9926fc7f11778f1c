import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

type More = {
  /** The HTTP status, where the code doesn't decide it. */
  status?: number;
  data?: unknown;
  /** Further fields of `meta`. */
  meta?: Record<string, unknown>;
};

/** A handler throws it to refuse from any depth. */
export class Refusal extends Error {
  readonly code: number;
  readonly more: More;

  constructor(message: string, code = 400, more: More = {}) {
    super(message);
    this.code = code;
    this.more = more;
  }
}

/** Behind `??`, for what was asked for and isn't there; by the code the app knows a deletion as done. */
export function notFound(what: string): never {
  throw new Refusal(`${what} tidak ditemukan`, 404);
}

/** Code and `success` agree, since callers test different ones; some writes test for "Success". */
export function ok(c: Context, data: unknown = null, message = 'Success', code = 200) {
  return c.json({ meta: { code, success: true, message }, data });
}

/**
 * A business refusal travels with HTTP 200, unless its code is one of those that callers wait for
 * as a status, or `status` says otherwise: `refuse(c, message, 900, { status: 400 })`.
 */
export function refuse(c: Context, message: string, code = 400, more: More = {}) {
  const usual = [401, 422, 429].includes(code) || (code >= 500 && code < 600) ? code : 200;
  const { status = usual, data = null, meta } = more;
  const body = { meta: { code, success: false, message, ...meta }, data };
  return c.json(body, status as ContentfulStatusCode);
}

export type Query = Record<string, string | undefined>;

/** How lists are searched: by a part of its texts, in any letter case. */
export const contains = (text: string, keyword = '') =>
  text.toLowerCase().includes(keyword.toLowerCase());

/** The page of a list that is asked for, under the list's name, and the paging record beside it. */
export function page<Name extends string, Item>(
  c: Context,
  name: Name,
  list: readonly Item[],
  usual = 10,
) {
  const query = c.req.query();
  const limit = Math.max(1, Number(query.limit) || usual);
  const number = Math.max(1, Number(query.page) || 1);
  const pageCount = Math.ceil(list.length / limit);
  const items = list.slice((number - 1) * limit, number * limit);
  const hasPrevPage = number > 1;
  const hasNextPage = number < pageCount;
  return {
    ...({ [name]: items } as Record<Name, Item[]>),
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
