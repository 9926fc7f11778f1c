import type { Paginator } from '../../services/http/reply';

type Page = { paginator?: Paginator };

/** The same with the next page, which some answers leave out though they say how many there are. */
export function withNextPage<Data>(data: Data): Data {
  const paginator = (data as Page | undefined)?.paginator;
  const { page = 0, pageCount = 0, nextPage, hasNextPage = page < pageCount } = paginator ?? {};
  if (nextPage || !page || !hasNextPage) return data;
  return { ...data, paginator: { ...paginator, hasNextPage, nextPage: page + 1 } };
}
