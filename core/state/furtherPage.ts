import type { Answer } from '../../services/http/api';
import { bodyOf, type Paginator } from '../../services/http/reply';

type Page = { paginator?: Paginator | null };

/**
 * Asks for a page of a list that had so many items at its last one. Where some have gone since, the
 * others have moved up, past the page that is next: the one before is asked for again, and its rows
 * come first.
 */
export async function furtherPage<Data extends Page>(
  call: (page: number) => Answer<Data>,
  page: number,
  itemCount = 0,
): Answer<Data> {
  const answer = await call(page);
  const { data, ...envelope } = bodyOf(answer);
  const left = data?.paginator?.itemCount ?? itemCount;
  if (page < 2 || !data || left >= itemCount) return answer;
  const { data: before } = bodyOf(await call(page - 1));
  return { ...answer, data: { ...envelope, data: withRowsOf(before, data) } };
}

/** The lists of an answer lie side by side with its other values. */
function withRowsOf<Data extends object>(before: Data | undefined, next: Data): Data {
  const joined = Object.entries(next).map(([name, value]) => {
    const rows: unknown = before?.[name as keyof Data];
    return [name, Array.isArray(value) && Array.isArray(rows) ? [...rows, ...value] : value];
  });
  return Object.fromEntries(joined) as Data;
}
