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
              if (outcome.ok) setRows([`baris ${tab}`]);
              resolve(outcome);
            });
          asked.push({ type, end });
        }),
    });
    return (
      <>
        <Text onPress={() => setTab(1)}>Tab lain</Text>
        <Text onPress={list.onRefresh}>Tarik</Text>
        <AppList {...list} renderItem={({ item }) => <Text>{item}</Text>} />
      </>
    );
  }
  await render(<Tabs />);
  return asked;
}

const sees = (text: string) => screen.queryByText(text) !== null;

test('a slice’s rows show once they are those of the present search', async () => {
  const asked = await open();
  expect(sees('lama')).toBe(false);
  await asked[0]?.end(DONE);
  expect(sees('baris 0')).toBe(true);
  await userEvent.press(screen.getByText('Tarik'));
  expect(sees('baris 0')).toBe(true);
  await userEvent.press(screen.getByText('Tab lain'));
  expect(sees('baris 0')).toBe(false);
  await asked[2]?.end(DONE);
  expect(sees('baris 1')).toBe(true);
  expect(asked.map(({ type }) => type)).toEqual(['init', 'pulldown', 'init']);
});

test('rows that somebody else has loaded meanwhile show, too', async () => {
  const asked = await open();
  await asked[0]?.end(OUTDATED);
  expect(sees('lama')).toBe(true);
});

test('rows of an earlier visit load again with all their pages, a new search with its first', async () => {
  const asked = await open(true);
  expect(sees('lama')).toBe(true);
  await asked[0]?.end(DONE);
  await userEvent.press(screen.getByText('Tab lain'));
  expect(asked.map(({ type }) => type)).toEqual(['again', 'init']);
});
