import type { Answer } from '../../services/http/api';
import { bodyOf, type Paginator } from '../../services/http/reply';
import type { LoadGuard } from './loadGuard';

type Page = { paginator?: Paginator | null };
type CallFor<Data> = (page: number) => Answer<Data>;

type Wanted = {
  /** The page behind those that are there; else the list begins anew. */
  isMore: boolean;
  /** Of the page that was loaded last. */
  last?: Paginator | null;
  /** Where it begins anew: 1 when left out. */
  first?: number;
};

/**
 * Begins to load a page of a list. The newest first page wins, and one further page loads at a time:
 * nothing when this one doesn't load now.
 */
export function beginPage(guard: LoadGuard, { isMore, last, first = 1 }: Wanted) {
  const page = isMore ? last?.nextPage : first;
  const isLatest = page && (isMore ? guard.beginMore() : guard.begin());
  if (!isLatest) return undefined;
  const load = <Data extends Page>(call: CallFor<Data>) =>
    isMore ? furtherPage(call, page, last?.itemCount) : call(page);
  return { isLatest, load };
}

/**
 * Asks for a page of a list that had so many items at its last one. Where some have gone since, the
 * others have moved up, past the page that is next: as many pages before it are asked for again, and
 * their rows come first. Who puts them into his list needs `joinRows`.
 */
export async function furtherPage<Data extends Page>(
  call: CallFor<Data>,
  page: number,
  itemCount = 0,
): Answer<Data> {
  const answer = await call(page);
  const { data, ...envelope } = bodyOf(answer);
  const gone = itemCount - (data?.paginator?.itemCount ?? itemCount);
  if (!data || gone <= 0) return answer;
  const first = Math.max(1, page - Math.ceil(gone / (data.paginator?.limit || gone)));
  let joined = data;
  for (let at = page - 1; at >= first; at -= 1) {
    joined = withRowsOf(bodyOf(await call(at)).data, joined);
  }
  return { ...answer, data: { ...envelope, data: joined } };
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** A page with the rows of the one before in front, wherever in the answer its lists are. */
function withRowsOf<Part>(before: unknown, next: Part): Part {
  if (Array.isArray(next)) return (Array.isArray(before) ? [...before, ...next] : next) as Part;
  if (!isRecord(next) || !isRecord(before)) return next;
  const joined = Object.entries(next).map(([name, value]) => [
    name,
    withRowsOf(before[name], value),
  ]);
  return Object.fromEntries(joined) as Part;
}
