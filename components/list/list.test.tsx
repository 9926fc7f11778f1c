/*
 * Renders WrapperLoadList in each state of a request and checks what is seen and that its children
 * stay mounted. AppList is then checked for when it asks for more and for how many rows it renders
 * again. The states are made by spreading the small constants below into one another.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState, type ComponentProps } from 'react';
import { Text } from 'react-native';
import { rerendersOf } from '../../testing/rerenders';
import { AppList } from './AppList';
import { WrapperLoadList } from './WrapperLoadList';

const LOADING = { isLoading: true };
const FAILED = { isError: true, message: 'Gangguan' };
/**
 * One member is enough for WrapperLoadList to count as ready, whatever the flags say.
 */
const held = { data: [1] };
/**
 * The name, the props and the marks expected, in the order of the keys of `shown`.
 */
type Case = [string, ComponentProps<typeof WrapperLoadList>, string[]];

// A load after a failure has both flags and no data, so the skeleton and the retry show together.
// With no flag and an empty array nothing shows, not even the children.
test.each<Case>([
  ['no request', {}, ['isi']],
  ['a first load', { state: LOADING }, ['memuat']],
  ['a reload', { state: { ...LOADING, ...held } }, ['isi']],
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
  // The `queryBy` calls give null for what is absent, where `getBy` would throw.
  const shown = {
    isi: screen.queryByText('isi'),
    memuat: screen.queryByLabelText('Memuat'),
    ulang: screen.queryByText('Coba Lagi'),
  };
  // Comparing the whole list also fails a case that shows something extra.
  expect(Object.entries(shown).flatMap(([name, seen]) => (seen ? [name] : []))).toEqual(expected);
});

/**
 * Its count would fall back to 0 if it were mounted anew, which makes a remount visible.
 */
function Counter() {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`Dihitung ${count}`}</Text>;
}

const counting = (state: object) => (
  <WrapperLoadList state={{ ...state, ...held }}>
    <Counter />
  </WrapperLoadList>
);

// The single press comes before both rerenders, so "Dihitung 1" at the end proves that the same
// Counter lived through them.
test('the content keeps its state through a reload and a failure', async () => {
  await render(counting({ isSuccess: true }));
  await userEvent.press(screen.getByText('Dihitung 0'));
  await screen.rerender(counting(LOADING));
  await screen.rerender(counting(FAILED));
  expect(screen.getByText('Dihitung 1')).toBeOnTheScreen();
});

type Order = { _id: number; name: string };
/**
 * Each `_id` equals its index, so the order with `_id` 3 is the fourth row.
 */
const ORDERS = Array.from({ length: 5000 }, (_, _id) => ({ _id, name: `Pesanan ${_id}` }));

/**
 * A named component, since the renders are counted by the name "OrderRow".
 */
const OrderRow = ({ name }: { name: string }) => <Text>{name}</Text>;
const plain = ({ item }: { item: Order }) => <OrderRow name={item.name} />;
const chosen = ({ item }: { item: Order }) => <OrderRow name={`${item.name} dipilih`} />;

const rowsDrawn = async (data: Order[], renderItem: typeof plain) => {
  const change = () => screen.rerender(<AppList data={data} renderItem={renderItem} />);
  return (await rerendersOf(change)).filter((name) => name === 'OrderRow').length;
};

test('a list says that its end is in view as long as its rows don’t fill it, once for each length', async () => {
  const tell = jest.fn();
  const list = (length: number, props?: object) => (
    <AppList
      data={ORDERS.slice(0, length)}
      hasMore
      renderItem={plain}
      empty={<Text>kosong</Text>}
      onEndReached={tell}
      {...props}
    />
  );
  // What is loaded may hold nothing that the list shows.
  await render(list(0));
  // An empty list with more to come asks at once, and doesn't yet claim to be empty.
  expect(tell).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('kosong')).toBeNull();
  await screen.rerender(list(1));
  const [view] = screen.container?.queryAll(({ type }) => type === 'RCTScrollView') ?? [];
  if (!view) throw new Error('There is no list');
  // The test reports the sizes itself: content of 900 in a list of 900 leaves nothing to scroll.
  await fireEvent(view, 'layout', { nativeEvent: { layout: { height: 900, width: 100 } } });
  await fireEvent(view, 'contentSizeChange', 100, 900);
  // Forgets the earlier calls, so that the count below covers only the change to two rows and the
  // busy rerender after it.
  tell.mockClear();
  await screen.rerender(list(2));
  await screen.rerender(list(2, { isLoadingMore: true }));
  expect(tell).toHaveBeenCalledTimes(1);
});

test('of 5000 rows only the one that changes is rendered again, unless all look different', async () => {
  await render(<AppList data={ORDERS} renderItem={plain} />);
  // However many rows the list has mounted, this is the number that a new `renderItem` must render
  // again.
  const shown = screen.getAllByText(/^Pesanan/).length;
  // The other orders stay the same objects, so only one row has new data.
  const renamed = ORDERS.map((order) => (order._id === 3 ? { ...order, name: 'Baru' } : order));
  expect(await rowsDrawn(renamed, plain)).toBe(1);
  expect(screen.getByText('Baru')).toBeOnTheScreen();
  expect(await rowsDrawn(renamed, chosen)).toBe(shown);
  expect(screen.getByText('Baru dipilih')).toBeOnTheScreen();
});
