/*
 * Runs `ListPage` together with `useList` against a server that answers by hand, so that a test
 * picks the order in which requests end. A test opens the screen, starts loads through the
 * pressable texts in `Items`, then settles the waiting requests by page and keyword. It checks
 * which texts show and, in places, how many requests are still open.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { useList } from '../../core/state/useList';
import { hostNotices } from '../../foundation/notices';
import type { Answer } from '../../services/http/api';
import { openStore } from '../../testing/openStore';
import { settle } from '../../testing/time';
import { EmptyList } from '../list/EmptyList';
import { ListPage } from './ListPage';

type Item = { _id: string; name: string };
type Page = {
  items?: Item[] | null;
  paginator?: { hasNextPage: boolean; nextPage: number | null };
};
type Asked = { page: number; keyword: string };

/** Answers each request when the test says so. */
function server() {
  // Requests not settled yet, in the order they were made. An entry leaves when a test settles it,
  // so `count` tells what is open now, not how often the list has asked.
  const waiting: { asked: Asked; answer: (data: Page) => void; fail: () => void }[] = [];
  const load = (asked: Asked) =>
    new Promise<unknown>((resolve, reject) => {
      waiting.push({
        asked,
        answer: (data) => resolve({ data: { meta: { success: true }, data } }),
        fail: () => reject(new Error('Network Error')),
      });
    }) as unknown as Answer<Page>;
  // Takes out the oldest waiting request for this page and keyword. With no match `findIndex`
  // gives -1, and a splice of 0 entries leaves the rest alone; a splice of 1 at -1 would settle
  // the last request instead. The error then also proves that the list hasn't asked.
  const next = (page: number, keyword = '') => {
    const at = waiting.findIndex(({ asked }) => asked.page === page && asked.keyword === keyword);
    const [found] = waiting.splice(at, at < 0 ? 0 : 1);
    if (!found) throw new Error(`Nobody asks for page ${page} of "${keyword}"`);
    return found;
  };
  return {
    load,
    count: () => waiting.length,
    // Page 1 names 2 as its next page unless `isLast` is set, which gives null. A name doubles as
    // the row's id, so the same name on two pages is the same item.
    answer: (page: number, names: string[], { keyword = '', isLast = false } = {}) =>
      act(async () =>
        next(page, keyword).answer({
          items: names.map((name) => ({ _id: name, name })),
          paginator: { hasNextPage: !isLast, nextPage: isLast ? null : page + 1 },
        }),
      ),
    // A successful answer with neither rows nor paginator; the list has to treat it as a failure,
    // not as an empty result.
    answerWithout: (page: number) => act(async () => next(page).answer({})),
    fail: (page: number) => act(async () => next(page).fail()),
  };
}

function Items({ load }: { load: ReturnType<typeof server>['load'] }) {
  const [keyword, setKeyword] = useState('');
  // The keyword is part of the query, so pressing "Cari beras" starts a new search. The other
  // texts call the list's handlers directly, which spares the tests real scrolling and pulling.
  const list = useList({ load, query: { keyword }, rows: ({ items }) => items });
  return (
    <ListPage
      {...list}
      renderItem={({ item }) => <Text>{item.name}</Text>}
      empty={<EmptyList title="Belum ada barang" />}
    >
      <Text onPress={() => setKeyword('beras')}>Cari beras</Text>
      <Text onPress={list.onEndReached}>Ke akhir</Text>
      <Text onPress={list.onRefresh}>Tarik</Text>
      <Text onPress={list.reload}>Kembali</Text>
    </ListPage>
  );
}

async function open() {
  const shop = server();
  const { store } = await openStore();
  await render(
    <Provider store={store}>
      <Items load={shop.load} />
    </Provider>,
  );
  return shop;
}

const press = (text: string) => userEvent.press(screen.getByText(text));
/**
 * One boolean for each text, in the order given, so that one `toEqual` checks both what shows and
 * what doesn't.
 */
const sees = (...texts: string[]) => texts.map((text) => screen.queryByText(text) !== null);

test('a list loads, grows and ends', async () => {
  const shop = await open();
  expect(screen.getByLabelText('Memuat')).toBeTruthy();
  await shop.answer(1, ['Beras', 'Gula']);
  expect(screen.queryByLabelText('Memuat')).toBeNull();
  await press('Ke akhir');
  await press('Ke akhir');
  // The second press came while page 2 was still open and must not ask for it again.
  expect(shop.count()).toBe(1);
  await shop.answer(2, ['Kopi'], { isLast: true });
  expect(sees('Beras', 'Gula', 'Kopi')).toEqual([true, true, true]);
});

test('a new search shows nothing of the old one, whose late answer is dropped', async () => {
  const shop = await open();
  await press('Cari beras');
  await shop.answer(1, ['Beras merah'], { keyword: 'beras', isLast: true });
  // The first search's page 1 has been open since the start and is answered last; "Gula" must not
  // appear.
  await shop.answer(1, ['Gula']);
  expect(sees('Beras merah', 'Gula')).toEqual([true, false]);
});

test('rows of the old search go as soon as there is a new one', async () => {
  const shop = await open();
  await shop.answer(1, ['Gula']);
  await press('Ke akhir');
  await press('Cari beras');
  // The old rows are gone, but the new search has no answer yet, so the list can't be called empty
  // either.
  expect(sees('Gula', 'Belum ada barang')).toEqual([false, false]);
  expect(screen.getByLabelText('Memuat')).toBeTruthy();
  // Page 2 of the old search, asked for before the keyword changed. Its row must not end up among
  // the new ones.
  await shop.answer(2, ['Kopi']);
  await shop.answer(1, [], { keyword: 'beras', isLast: true });
  expect(sees('Kopi', 'Belum ada barang')).toEqual([false, true]);
});

// The strings are names of the server's methods. `as const` keeps them literal, so that
// `shop[end]` has a type.
test.each([['fail'], ['answerWithout']] as const)(
  'a first page that fails (%s) can be asked for again',
  async (end) => {
    const shop = await open();
    await shop[end](1);
    expect(sees('Belum ada barang')).toEqual([false]);
    await press('Coba Lagi');
    expect(screen.getByLabelText('Memuat')).toBeTruthy();
    await shop.answer(1, ['Gula'], { isLast: true });
    expect(sees('Gula', 'Coba Lagi')).toEqual([true, false]);
  },
);

test('a further page that fails leaves the rows and is offered below them', async () => {
  const shop = await open();
  await shop.answer(1, ['Gula']);
  await press('Ke akhir');
  await shop.fail(2);
  expect(sees('Gula')).toEqual([true]);
  await press('Coba Lagi');
  // This would throw if the retry had asked for page 1: only the page that failed is asked for
  // again.
  await shop.answer(2, ['Kopi'], { isLast: true });
  expect(sees('Gula', 'Kopi', 'Coba Lagi')).toEqual([true, true, false]);
});

test('a list that loads again changes its rows once, when all its pages are there', async () => {
  const shop = await open();
  await shop.answer(1, ['Beras', 'Gula']);
  await press('Ke akhir');
  await shop.answer(2, ['Kopi']);
  await press('Kembali');
  // Coming back asks for both loaded pages at once, before either is answered.
  expect(shop.count()).toBe(2);
  // A new one has come: what was last on the first page is first on the second.
  await shop.answer(2, ['Gula', 'Kopi']);
  // Page 2 is in but page 1 isn't, so the old rows stay. Mixing the two would show "Gula" twice.
  expect(sees('Teh', 'Beras', 'Gula', 'Kopi')).toEqual([false, true, true, true]);
  await shop.answer(1, ['Teh', 'Beras', 'Gula']);
  // "Gula" came on both pages. `queryByText` throws when two elements match, so this also proves
  // that it shows once.
  expect(sees('Teh', 'Beras', 'Gula', 'Kopi')).toEqual([true, true, true, true]);

  await press('Tarik');
  // Pulling down asks for a single page, although two were loaded.
  expect(shop.count()).toBe(1);
});

test.each(['Tarik', 'Kembali'])('rows that can’t load again (%s) stay, and say so', async (way) => {
  const notices: string[] = [];
  const leave = hostNotices({
    show: (notice) => notices.push('text' in notice ? notice.text : notice.message),
    hideToasts: () => {},
  });
  const shop = await open();
  await shop.answer(1, ['Gula']);
  await press(way);
  await shop.fail(1);
  await settle();
  // With rows on screen the failure is told by exactly one notice, and "Coba Lagi" isn't offered
  // in their place.
  expect(notices).toHaveLength(1);
  expect(sees('Gula', 'Coba Lagi')).toEqual([true, false]);
  leave();
});
