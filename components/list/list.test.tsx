import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState, type ComponentProps } from 'react';
import { Text } from 'react-native';
import { rerendersOf } from '../../testing/rerenders';
import { AppList } from './AppList';
import { WrapperLoadList } from './WrapperLoadList';

const LOADING = { isLoading: true };
const FAILED = { isError: true, message: 'Gangguan' };
const held = { data: [1] };
type Case = [string, ComponentProps<typeof WrapperLoadList>, string[]];

test.each<Case>([
  ['no request', {}, ['isi']],
  ['a first load', { state: LOADING }, ['memuat']],
  ['a reload', { state: { ...LOADING, ...held } }, ['isi']],
  ['a forced reload', { state: { ...LOADING, ...held }, disablePreventLoad: true }, ['memuat']],
  ['a failure', { state: FAILED }, ['ulang']],
  ['a failed reload', { state: { ...FAILED, ...held } }, ['isi']],
  ['a failure that is passed over', { state: FAILED, escapeError: true }, ['isi']],
  ['a load after a failure', { state: { ...LOADING, ...FAILED } }, ['memuat', 'ulang']],
  ['an empty answer', { state: { isSuccess: true, data: {} } }, ['isi']],
  ['a request that never ran', { state: { data: [] } }, []],
])('what shows after %s', async (_, props, expected) => {
  await render(
    <WrapperLoadList {...props}>
      <Text>isi</Text>
    </WrapperLoadList>,
  );
  const shown = {
    isi: screen.queryByText('isi'),
    memuat: screen.queryByLabelText('Memuat'),
    ulang: screen.queryByText('Coba Lagi'),
  };
  expect(Object.entries(shown).flatMap(([name, seen]) => (seen ? [name] : []))).toEqual(expected);
});

function Counter() {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`Dihitung ${count}`}</Text>;
}

const counting = (state: object) => (
  <WrapperLoadList state={{ ...state, ...held }}>
    <Counter />
  </WrapperLoadList>
);

test('the content keeps its state through a reload and a failure', async () => {
  await render(counting({ isSuccess: true }));
  await userEvent.press(screen.getByText('Dihitung 0'));
  await screen.rerender(counting(LOADING));
  await screen.rerender(counting(FAILED));
  expect(screen.getByText('Dihitung 1')).toBeOnTheScreen();
});

/** A list that says how many pages it has, and the end of which has come into view. */
async function reachEnd(props: object) {
  const more = jest.fn();
  const show = (now: object) => (
    <AppList
      data={[{ _id: 'a' }]}
      renderItem={({ item }) => <Text>{item._id}</Text>}
      hasMore
      onEndReached={more}
      {...now}
    />
  );
  await render(show(props));
  const list = screen.container?.queryAll((element) => element.props.onEndReached)[0];
  await act(async () => list?.props.onEndReached());
  return { more, rerender: (now: object) => screen.rerender(show(now)) };
}

test('an end that came into view while the list refreshed asks for more afterwards', async () => {
  const { more, rerender } = await reachEnd({ isRefreshing: true });
  expect(more).not.toHaveBeenCalled();
  await rerender({});
  expect(more).toHaveBeenCalledTimes(1);
});

test('a page without rows of its own is followed by the next; a failed one waits', async () => {
  const { more, rerender } = await reachEnd({});
  for (const now of [{ isLoadingMore: true }, {}]) await rerender(now);
  expect(more).toHaveBeenCalledTimes(2);
  await rerender({ isLoadingMore: true });
  await rerender({ failure: 'Gangguan' });
  expect(more).toHaveBeenCalledTimes(2);
  await rerender({ data: [{ _id: 'a' }, { _id: 'b' }] });
  expect(more).toHaveBeenCalledTimes(2);
});

test.each([
  ['rows are there', {}, 1],
  ['a page loads', { isLoadingMore: true }, 0],
  ['the list refreshes', { isRefreshing: true }, 0],
  ['there is no further page', { hasMore: false }, 0],
  ['there are no rows', { data: [] }, 0],
])('the end of a list asks for more: %s', async (_, props, calls) => {
  const more = jest.fn();
  await render(
    <AppList
      data={[{ _id: 'a' }, { _id: 'b' }]}
      renderItem={({ item }) => <Text>{item._id}</Text>}
      onEndReached={more}
      {...props}
    />,
  );
  const [list] = screen.container?.queryAll(({ type }) => type === 'RCTScrollView') ?? [];
  if (!list) throw new Error('There is no list');
  await fireEvent(list, 'layout', { nativeEvent: { layout: { height: 100, width: 100 } } });
  await fireEvent(list, 'contentSizeChange', 100, 400);
  await fireEvent.scroll(list, {
    nativeEvent: {
      contentOffset: { y: 300, x: 0 },
      contentSize: { height: 400, width: 100 },
      layoutMeasurement: { height: 100, width: 100 },
    },
  });
  expect(more).toHaveBeenCalledTimes(calls);
});

type Order = { _id: number; name: string };
const ORDERS = Array.from({ length: 5000 }, (_, _id) => ({ _id, name: `Pesanan ${_id}` }));

const OrderRow = ({ name }: { name: string }) => <Text>{name}</Text>;
const plain = ({ item }: { item: Order }) => <OrderRow name={item.name} />;
const chosen = ({ item }: { item: Order }) => <OrderRow name={`${item.name} dipilih`} />;

const rowsDrawn = async (data: Order[], renderItem: typeof plain) => {
  const change = () => screen.rerender(<AppList data={data} renderItem={renderItem} />);
  return (await rerendersOf(change)).filter((name) => name === 'OrderRow').length;
};

test('a list whose rows end above its foot loads on until they fill it, the pages end or one fails', async () => {
  const more = jest.fn();
  const list = (props: object) => (
    <AppList
      data={[]}
      hasMore
      renderItem={() => <Text>baris</Text>}
      empty={<Text>kosong</Text>}
      onEndReached={more}
      {...props}
    />
  );
  // What is loaded may hold nothing that the list shows.
  await render(list({}));
  expect(more).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('kosong')).toBeNull();
  await screen.rerender(list({ isLoadingMore: true }));
  const rows = { data: [{ _id: 'a' }] };
  await screen.rerender(list(rows));
  const [view] = screen.container?.queryAll(({ type }) => type === 'RCTScrollView') ?? [];
  if (!view) throw new Error('There is no list');
  await fireEvent(view, 'layout', { nativeEvent: { layout: { height: 900, width: 100 } } });
  await fireEvent(view, 'contentSizeChange', 100, 900);
  expect(more).toHaveBeenCalledTimes(2);
  await screen.rerender(list({ ...rows, isLoadingMore: true }));
  await screen.rerender(list({ ...rows, failure: 'Gangguan' }));
  await screen.rerender(list({ ...rows, hasMore: false }));
  expect(more).toHaveBeenCalledTimes(2);
});

test('of 5000 rows only the one that changes is rendered again, unless all look different', async () => {
  await render(<AppList data={ORDERS} renderItem={plain} />);
  const shown = screen.getAllByText(/^Pesanan/).length;
  const renamed = ORDERS.map((order) => (order._id === 3 ? { ...order, name: 'Baru' } : order));
  expect(await rowsDrawn(renamed, plain)).toBe(1);
  expect(screen.getByText('Baru')).toBeOnTheScreen();
  expect(await rowsDrawn(renamed, chosen)).toBe(shown);
  expect(screen.getByText('Baru dipilih')).toBeOnTheScreen();
});
