/*
 * Tests the list of numbers against a simulated market on a fake clock: paging, sorting,
 * cancelling, and loading again after a return. `open` adds stock, mounts the chosen tabs together
 * in one screen beside an empty second one, and hands back helpers that read the requests, sort,
 * and refuse answers. `asked` empties the log as it reads it, so an expectation covers just the
 * requests since the previous call.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { nav, navigationRef } from '../../../core/navigation/navigation';
import { openStore } from '../../../testing/openStore';
import { rerendersOf } from '../../../testing/rerenders';
import { fakeClock, settle } from '../../../testing/time';
import { filterNsfp, setFilterList } from '../actions';
import { filtersOf } from '../sorting';
import { STATUS } from '../texts';
import { NsfpList } from './NsfpList';

const { Navigator, Screen } = createNativeStackNavigator();
const NSFP = '/seller/efaktur/nsfp';

/** The lists of some tabs, one above the other. */
async function open(...tabs: number[]) {
  fakeClock();
  const app = await openStore({ signedIn: true });
  const stock = app.market.account().tax.nsfp.filter(({ status }) => status === 'available');
  // Thirty copies of one available number, each with its own id and serial number, so that a
  // second page of ten is full. The copy at 4 gets 0110000000004, thirteen digits like a real one.
  const more = Array.from({ length: 30 }, (_, at) => ({
    ...stock[0],
    _id: `more-${at}`,
    serial_number: `01${10_000_000_000 + at}`,
  }));
  app.market.account().tax.nsfp.push(...more);
  await render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigationRef}>
        <Navigator>
          <Screen name="tax-invoice">
            {() =>
              STATUS.filter((_, at) => tabs.includes(at)).map((tab) => (
                <NsfpList key={tab.key} route={tab} />
              ))
            }
          </Screen>
          <Screen name="help">{() => null}</Screen>
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle(100);
  const asked = () => {
    const queries = app.market.control.requests(NSFP).map(({ query }) => query);
    app.market.control.clearRequests();
    return queries;
  };
  // The options go in first, then the index picks among them: for created invoices 0 asks for
  // `nsfp_created_at` descending and 3 for the serial number descending.
  const sort = (index: number) =>
    act(async () => {
      app.dispatch(setFilterList(filtersOf(1)));
      app.dispatch(filterNsfp(index));
    });
  const refuse = (times?: number) =>
    app.market.control.route({ method: 'GET', path: NSFP, refuse: 'Server penuh', times });
  return { ...app, asked, sort, refuse, sorting: () => app.state().tax.filterNsfp };
}

/**
 * Looked up anew on each call, since the props change with every page. Calling `onEndReached` from
 * here stands in for scrolling to the end.
 */
const list = () => screen.container?.queryAll(({ props }) => props.onEndReached)[0]?.props;

const FIRST = { limit: '10', page: '1' };

test('the next page joins the rows, and renders none of their cards again', async () => {
  const { asked } = await open(0);
  expect(asked()).toEqual([{ status: 'available', sort_serial_number: 'asc', ...FIRST }]);
  const drawn = await rerendersOf(async () => {
    list()?.onEndReached();
    await settle(200);
  });
  expect(asked()).toEqual([expect.objectContaining({ page: '2' })]);
  expect(list()?.data).toHaveLength(20);
  expect(drawn).not.toContain('CardNsfp');
});

test('a sorting is confirmed by its own answer, and taken back when it fails', async () => {
  const { asked, sort, refuse, sorting, market } = await open(1);
  // Drops the request of the first load, so that the comparison below holds the two sortings
  // alone.
  asked();
  // Holds back the answer to the first sorting for 300 ms, once, so that the second sorting
  // overtakes it.
  market.control.route({ method: 'GET', path: NSFP, delayMs: 300, times: 1 });
  await sort(0);
  await sort(3);
  await settle(100);
  // After 100 ms only the second answer can be in, and it alone ends the loading.
  expect(sorting()).toMatchObject({ index: 3, isLoading: false });
  expect(screen.getByText('Urutkan: Angka Terbesar')).toBeTruthy();
  // By now the late answer has come as well; exactly two requests show that it led to no third.
  await settle(400);
  const sorted = { status: 'created', ...FIRST };
  expect(asked()).toEqual([
    { ...sorted, nsfp_created_at: 'desc' },
    { ...sorted, sort_serial_number: 'desc' },
  ]);

  // Once is enough: the failure puts index 3 back, and the load which that causes has to succeed
  // for the three rows to show.
  refuse(1);
  await sort(5);
  await settle(200);
  expect(sorting()).toMatchObject({ index: 3, isLoading: false });
  expect(screen.getByText('Urutkan: Angka Terbesar')).toBeTruthy();
  expect(screen.getAllByText('Nomor Invoice')).toHaveLength(3);

  await userEvent.press(screen.getByLabelText('Hapus Urutkan: Angka Terbesar'));
  await settle(100);
  // Index -1 means that no sorting is chosen.
  expect(sorting().index).toBe(-1);
  expect(screen.queryByText(/^Urutkan/)).toBeNull();
});

test('a confirmed cancellation moves its card to the tab of the canceled ones', async () => {
  // Both tabs are mounted, so that the card can be seen to leave one list and to join the other.
  const { market, state } = await open(2, 3);
  expect(screen.getAllByText('Nomor Invoice')).toHaveLength(2);
  const path = '/seller/efaktur/cancel/:invoice';
  // Refused once, so the first press has to leave the card and its button in place for the second.
  market.control.route({ method: 'PUT', path, refuse: 'Faktur dikunci', times: 1 });
  await userEvent.press(screen.getByText('Konfirmasi Pembatalan'));
  await settle(100);
  expect(screen.getByText('Konfirmasi Pembatalan')).toBeTruthy();
  await userEvent.press(screen.getByText('Konfirmasi Pembatalan'));
  await settle(100);
  expect(screen.queryByText('Konfirmasi Pembatalan')).toBeNull();
  expect(screen.getAllByLabelText('Unduh e-Faktur')).toHaveLength(2);
  expect(state().tax.status.data).toContainEqual({ status: 'canceled', count: 2 });
});

test('coming back loads the list again; without rows a failure offers it again', async () => {
  const { market, sort, refuse, state } = await open(4);
  expect(screen.getByText('Detail Transaksi')).toBeTruthy();
  // Emptied without the app's knowledge: only a new load on the return can show it, in the rows as
  // well as in the counts.
  market.account().tax.nsfp = [];
  await act(async () => nav.push('help'));
  await act(async () => nav.goBack());
  await settle(100);
  expect(screen.getByText('Belum ada data')).toBeTruthy();
  expect(state().tax.status.data).toContainEqual({ status: 'failed', count: 0 });

  // The sorting before is asked for again, too.
  refuse(2);
  await sort(0);
  await settle(200);
  expect(screen.getByText('Server penuh')).toBeTruthy();
  // Both refusals are used up, so this third request is answered, with an empty list.
  await userEvent.press(screen.getByText('Coba Lagi'));
  await settle(100);
  expect(screen.getByText('Belum ada data')).toBeTruthy();
});
