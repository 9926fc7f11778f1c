import type { Answer } from '../../services/http/api';
import { bodyOf, type Paginator } from '../../services/http/reply';
import type { LoadGuard } from './loadGuard';

type CallFor<Data> = (page: number) => Answer<Data>;

type Wanted = {
  /** The page behind those that are there; else the list begins anew. */
  isMore: boolean;
  /** Anew with all pages that are there, so that the rows of a scrolled list keep their place. */
  isAgain?: boolean;
  /** Of the page that was loaded last. */
  last?: Paginator | null;
  /** Where it begins anew: 1 when left out. */
  first?: number;
};

/**
 * Begins to load a list, or its next page. The newest load from the start wins, and one further page
 * loads at a time: nothing when this one doesn't load now.
 */
export function beginPage(guard: LoadGuard, { isMore, isAgain, last, first = 1 }: Wanted) {
  const page = isMore ? last?.nextPage : first;
  const isLatest = page && (isMore ? guard.beginMore() : guard.begin());
  if (!isLatest) return undefined;
  const isWanted = guard.watch();
  const load = <Data>(call: CallFor<Data>) => {
    if (isMore) return furtherPage(call, page, last?.itemCount);
    return isAgain ? pagesUpTo(call, last?.page, isWanted) : pageAt(call, page);
  };
  return { isLatest, load };
}

/**
 * Asks for a page of a list that had so many items at its last one. Where some have gone since, the
 * others have moved up, past the page that is next: as many pages before it are asked for again, and
 * their rows come first. Who puts them into his list needs `joinRows`.
 */
export async function furtherPage<Data>(
  call: CallFor<Data>,
  page: number,
  itemCount = 0,
): Answer<Data> {
  const answer = await pageAt(call, page);
  const { itemCount: left = itemCount, limit } = pagingIn(answer.data?.data) ?? {};
  const gone = itemCount - left;
  if (gone <= 0) return answer;
  const first = Math.max(1, page - Math.ceil(gone / (limit || gone)));
  return joined([...(await pages(call, first, page - 1)), answer]);
}

/**
 * Asks for all pages up to this one, and joins them into one answer. Once it isn't wanted any more,
 * it asks for no others.
 */
export async function pagesUpTo<Data>(
  call: CallFor<Data>,
  last = 1,
  isWanted?: () => boolean,
): Answer<Data> {
  const answers = await pages(call, 1, last || 1, isWanted);
  // Behind the end there may be a refusal, once the list has become shorter.
  const { pageCount = answers.length } = pagingIn(answers[0]?.data?.data) ?? {};
  return joined(answers.filter((answer, at) => at < pageCount || !isLost(answer)));
}

/** Phones and browsers have five or six lines to the marketplace: the seller's next step needs one. */
const AT_ONCE = 4;

async function pages<Data>(
  call: CallFor<Data>,
  first: number,
  last: number,
  isWanted = () => true,
) {
  const answers: Answered<Data>[] = [];
  let next = first;
  const askInTurn = async () => {
    while (next <= last && isWanted()) {
      const page = next;
      next += 1;
      answers[page - first] = await pageAt(call, page);
    }
  };
  try {
    await Promise.all(Array.from({ length: AT_ONCE }, askInTurn));
  } finally {
    // After a failure the others are of no use.
    next = last + 1;
  }
  return answers;
}

/** Some lists have its fields beside their rows. */
function pagingIn(data: unknown): Paginator | undefined {
  if (!isHolder(data)) return undefined;
  const { paginator = 'nextPage' in data ? data : undefined } = data as { paginator?: Paginator };
  return paginator ?? undefined;
}

/** A next page that isn't behind this one would be asked for without end: there is none. */
async function pageAt<Data>(call: CallFor<Data>, page: number): Answer<Data> {
  const answer = await call(page);
  const paging = pagingIn(bodyOf(answer)?.data);
  const isEnd = paging?.nextPage && paging.nextPage <= page;
  if (paging) Object.assign(paging, { page }, isEnd && { hasNextPage: false, nextPage: null });
  return answer;
}

type Answered<Data> = Awaited<Answer<Data>>;

const isLost = ({ data: body }: Answered<unknown>) =>
  body?.meta?.success === false || !(body?.data || body?.meta?.success);

/** One answer with the rows of all pages, or the first that has none to give. */
function joined<Data>(answers: Answered<Data>[]): Answered<Data> {
  const lost = answers.find(isLost);
  if (lost) return lost;
  return answers.reduce((before, next) => {
    const data = withRowsOf(before.data.data, next.data.data);
    return { ...next, data: { ...next.data, data } };
  });
}

const isHolder = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** A page with the rows of the one before in front, wherever in the answer its lists are. */
function withRowsOf<Part>(before: Part, next: Part): Part {
  if (!isHolder(before)) return next;
  // An empty page may come without its list.
  if (!isHolder(next)) return before;
  if (Array.isArray(before)) {
    if (!Array.isArray(next)) return before;
    // New rows may have pushed some of the last ones onto this page. Not all have an id to tell by.
    const said = new Set(before.slice(-next.length).map((row) => JSON.stringify(row)));
    return [...before, ...next.filter((row) => !said.has(JSON.stringify(row)))] as Part;
  }
  const names = new Set([...Object.keys(before), ...Object.keys(next)]);
  const joined = [...names].map((name) => [name, withRowsOf(before[name], next[name])]);
  return Object.fromEntries(joined) as Part;
}
