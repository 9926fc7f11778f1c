/*
 * Drives `useStoredList` through a small screen whose loads stay pending until a test ends them,
 * so that answers can come in any order or not at all. Each load is noted in `asked` with its
 * kind; its index there is the order in which the hook began it. The presses change the search or
 * ask for rows, and the tests compare what shows with the kinds of load that followed.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { AppList } from '../../components/list/AppList';
import { OUTDATED, type Outcome } from './send';
import { useStoredList } from './useStoredList';

const DONE: Outcome = { ok: true, reply: {} };

/** Two tabs over one slice, whose rows are still those of an earlier visit. */
async function open(keepsRows = false) {
  const asked: { type: string; end: (outcome: Outcome) => Promise<void> }[] = [];
  function Tabs() {
    const [tab, setTab] = useState(0);
    const [rows, setRows] = useState(['lama']);
    const list = useStoredList({
      rows,
      hasMore: true,
      query: { tab },
      keepsRows,
      load: (type) =>
        new Promise((resolve) => {
          const end = (outcome: Outcome) =>
            act(async () => {
              // The rows change before the promise resolves, as a slice has its rows by the time
              // the outcome arrives. `tab` is the one that was open when this load began.
              if (outcome.ok) setRows([`baris ${tab}`]);
              resolve(outcome);
            });
          asked.push({ type, end });
        }),
    });
    return (
      <>
        <Text onPress={() => setTab(1)}>Tab lain</Text>
        <Text onPress={() => setTab(0)}>Tab semula</Text>
        <Text onPress={list.onRefresh}>Tarik</Text>
        <Text onPress={list.reload}>Muat lagi</Text>
        <Text onPress={list.onEndReached}>Ke akhir</Text>
        <AppList {...list} renderItem={({ item }) => <Text>{item}</Text>} />
      </>
    );
  }
  await render(<Tabs />);
  return asked;
}

const press = (text: string) => userEvent.press(screen.getByText(text));
const sees = (text: string) => screen.queryByText(text) !== null;

test('a slice’s rows show once they are those of the present search', async () => {
  const asked = await open();
  expect(sees('lama')).toBe(false);
  await asked[0]?.end(DONE);
  expect(sees('baris 0')).toBe(true);
  await press('Tarik');
  expect(sees('baris 0')).toBe(true);
  await press('Tab lain');
  // The rows are still in state, but no load for tab 1 has ended. The pulldown, `asked[1]`, is
  // never answered.
  expect(sees('baris 0')).toBe(false);
  await asked[2]?.end(DONE);
  expect(sees('baris 1')).toBe(true);
  expect(asked.map(({ type }) => type)).toEqual(['init', 'pulldown', 'init']);
});

// The hook turns an outdated outcome into a success without data, so the untouched rows count as
// loaded.
test('rows that somebody else has loaded meanwhile show, too', async () => {
  const asked = await open();
  await asked[0]?.end(OUTDATED);
  expect(sees('lama')).toBe(true);
});

test('rows of an earlier visit load again with all their pages, a new search with its first', async () => {
  const asked = await open(true);
  expect(sees('lama')).toBe(true);
  await asked[0]?.end(DONE);
  await press('Tab lain');
  expect(asked.map(({ type }) => type)).toEqual(['again', 'init']);
});

// The one row is replaced by one row, so the end noted for that length still holds, and `loadmore`
// follows once `again` has ended.
test.each([
  ['was on its way', undefined],
  ['had failed', { ...OUTDATED, end: 'refused' } as const],
])('a page that %s when the list loads again is asked for after it', async (_, ended) => {
  const asked = await open();
  await asked[0]?.end(DONE);
  await press('Ke akhir');
  if (ended) await asked[1]?.end(ended);
  await press('Muat lagi');
  await asked[2]?.end(DONE);
  expect(asked.map(({ type }) => type)).toEqual(['init', 'loadmore', 'again', 'loadmore']);
});

// Tab 1 never gets an answer, so the progress kept is still that of tab 0 and its rows show at
// once. The running `init` holds the next page back.
test('the end of rows that show again while they load is answered after it', async () => {
  const asked = await open();
  await asked[0]?.end(DONE);
  await press('Tab lain');
  await press('Tab semula');
  await press('Ke akhir');
  await asked[2]?.end(DONE);
  expect(asked.map(({ type }) => type)).toEqual(['init', 'init', 'init', 'loadmore']);
});
