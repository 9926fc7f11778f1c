/*
 * Tests the dashboard sections through what they show, where they navigate and which requests they
 * send. `open` mounts one section in a real store and navigator against the sandbox marketplace,
 * and `openFinancing` also runs the six requests whose answers the financing section shows. A test
 * shapes the market either in `prepare`, before the first request, or afterwards through
 * `market.control`, to make later requests slow, refused or dropped.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState, type ReactElement } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { CardInfo } from '../../../components/dashboard/CardInfo';
import { InfoDashboard } from '../../../components/dashboard/InfoDashboard';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { nav, navigationRef } from '../../../core/navigation/navigation';
import { getProfile } from '../../../core/session/profile';
import { idleRecord } from '../../../core/state/requestState';
import { formatDate } from '../../../foundation/dates';
import type { Marketplace } from '../../../sandbox/marketplace';
import { openStore } from '../../../testing/openStore';
import { settle } from '../../../testing/time';
import { getAllowedPoFinancing } from '../../loans/actions';
import { DASHBOARD } from '../actionTypes';
import {
  getCheckDocument,
  getLoanEvaluation,
  getOpenInvoices,
  getOpenPurchaseOrders,
  getSummaryFinancing,
} from '../actions';
import { InteractiveBadge } from './InteractiveBadge';
import { RatingSeller } from './RatingSeller';
import { Top, Total } from './buyers/BuyerList';
import { Financing } from './financing/Financing';
import { evaluationRows, monthBefore } from './financing/evaluationRows';

const Stack = createNativeStackNavigator();
/**
 * These screens only have to exist: a navigation to a name that no navigator knows would leave the
 * current route as it is.
 */
const OTHERS = [
  'shipment',
  'income-balance-detail',
  'document',
  'loanApply',
  'loan-available',
  'loan-available-webview',
];

const empty = () => null;
/**
 * `findByText` waits for the text, so a press can follow directly on a step that still loads.
 */
const press = async (text: string) => userEvent.press(await screen.findByText(text));
/**
 * The route's generated `key` is dropped, so that `toEqual` can compare the name and params alone.
 */
const route = () => {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return { name, params };
};

/** One section as the only content of a screen, beside the screens that the sections open. */
async function open(section: ReactElement, prepare?: (market: Marketplace) => void) {
  const { market, store } = await openStore({ signedIn: true });
  // The market is changed before the profile is fetched, so that even this first answer comes from
  // the prepared account.
  prepare?.(market);
  await store.dispatch(getProfile());
  // The section is passed as a render function, which gives it no screen props; it gets just what
  // the test put into the element.
  const page = () => section;
  await render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="home">{page}</Stack.Screen>
          {OTHERS.map((name) => (
            <Stack.Screen key={name} name={name}>
              {empty}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { market, store };
}

async function openFinancing(prepare?: (market: Marketplace) => void) {
  const app = await open(<Financing navigation={nav} />, prepare);
  // `act` lets React apply the state updates of all six answers before a test looks at the screen.
  // `load` is returned too, so that a test can repeat the requests after changing the market.
  const load = () =>
    act(async () => {
      const { dispatch } = app.store;
      await Promise.all([
        dispatch(getSummaryFinancing()),
        dispatch(getCheckDocument()),
        dispatch(getLoanEvaluation()),
        dispatch(getAllowedPoFinancing()),
        dispatch(getOpenInvoices()),
        dispatch(getOpenPurchaseOrders()),
      ]);
    });
  await load();
  return { ...app, load };
}

describe('the financing section', () => {
  beforeEach(() => {
    // The flag lives on one shared object, so it is switched back after each test and can't leak
    // into the tests outside this group.
    FEATURE_FLAG.PO_FINANCING = true;
  });
  afterEach(() => {
    FEATURE_FLAG.PO_FINANCING = false;
  });

  test('leads from an order to its application', async () => {
    const { store } = await openFinancing();
    // The expected order is read from the store, and the same object must arrive in the params.
    const [order] = store.getState().loanAvailable.listPo.data;
    await press(order?.vso ?? '');
    expect(route()).toEqual({ name: 'loanApply', params: { pageType: 'po_financing', order } });
  });

  test('keeps purchase orders from a seller who may not finance them', async () => {
    await openFinancing((market) => {
      // The build flag is on here, so what hides the purchase orders is the account's access
      // alone.
      market.account().poAccess = { allowed: false, status: null };
    });
    expect(screen.getAllByText('-')).toHaveLength(2);
    expect(screen.queryByText('PO Financing')).toBeNull();
    expect(screen.getAllByRole('tab')).toHaveLength(1);
  });

  test('offers no purchase orders where the build lacks their financing', async () => {
    // The reverse case: the account keeps its access, and the build flag alone hides the block. An
    // invoice order must still be there.
    FEATURE_FLAG.PO_FINANCING = false;
    await openFinancing();
    expect(screen.getByText('VSO-0016')).toBeOnTheScreen();
    expect(screen.queryByText('VSO-0009')).toBeNull();
  });

  test('a failed list offers another try and leaves the rest alone', async () => {
    // Just one request to this path is dropped. It is the one for the invoices, so the purchase
    // orders still load.
    const { market, store } = await openFinancing(({ control }) =>
      control.route({ method: 'GET', path: '/seller/finance', drop: true, times: 1 }),
    );
    expect(screen.getByText(store.getState().loanAvailable.listPo.data[0]?.vso ?? '')).toBeTruthy();
    // With no orders left, the retry succeeds with an empty list. Only then does the button change
    // to "Pelajari Invoice Financing"; after the failure it still offered the whole list.
    market.account().orders = [];
    await press('Coba Lagi');
    await press('Pelajari Invoice Financing');
    expect(route()).toEqual({
      name: 'loan-available-webview',
      params: { uri: 'http://127.0.0.1/buyer/landing-page/landing-finance' },
    });
  });

  test('shows without the data of any answer', async () => {
    // Answers without data are stored as empty objects, so the section has to cope with every
    // field missing.
    const { store } = await openFinancing(({ control }) =>
      control.route({ method: 'GET', path: '/seller/finance/*', withoutData: true }),
    );
    // `JSON.parse` returns `any`, which lets a null statistic past the types. `evaluationRows`
    // replaces it with an empty object.
    const data = JSON.parse('{"invoice_financing_statistic":null}');
    await act(async () => store.dispatch(DASHBOARD.GET_LOAN_EVALUATION.success({ data })));
    expect(screen.getAllByText('Rp0')).toHaveLength(6);
    await userEvent.press(screen.getByText('Segera Lengkapi Data Anda!'));
    expect(screen.getByText('0%')).toBeTruthy();
  });

  test('the document prompt stays open while the check runs again, and goes at the last document', async () => {
    const { market, store, load } = await openFinancing();
    // Five of eight documents are 62.5 percent, shown below as 63%.
    await press('Segera Lengkapi Data Anda! 5/8');
    // The delay keeps the second check running long enough to look at the screen in between.
    market.control.route({ method: 'GET', path: '/seller/finance/my/document-check', delayMs: 50 });
    let check: Promise<unknown> | undefined;
    // The promise is kept and not awaited, so `act` ends while the check is still loading.
    // Awaiting it here would skip the state that this test is about.
    await act(async () => {
      check = store.dispatch(getCheckDocument());
    });
    expect(store.getState().dashboard.document.isLoading).toBe(true);
    expect(screen.getByText('63%')).toBeTruthy();
    await act(async () => void (await check));
    await press('Lengkapi Data');
    expect(route().name).toBe('document');

    // Once every document has an `_id`, a new load must remove the prompt.
    for (const entry of market.account().documents) entry.data = { ...entry.data, _id: 'given' };
    await load();
    expect(screen.queryByText(/Segera Lengkapi/)).toBeNull();
  });
});

// January has to step back into the previous year. From 31 March, keeping the day would give 31
// February, which rolls over into March again; `monthBefore` avoids that by using day 1.
test.each([
  ['2026-01-31', 'Des 2025'],
  ['2026-03-31', 'Feb 2026'],
])('the month before %s is %s', (today, name) => {
  // A date with a time but no zone is read as local time, which is also what `monthBefore` reads.
  expect(monthBefore(new Date(`${today}T12:00`))).toBe(name);
});

/**
 * Pressing "Tarik" turns `refreshing` from false to true, as a pull on the page would.
 */
function Notices() {
  const [isRefreshing, setRefreshing] = useState(false);
  return (
    <>
      <InfoDashboard refreshing={isRefreshing} />
      <Text onPress={() => setRefreshing(true)}>Tarik</Text>
    </>
  );
}

/**
 * Takes the texts in the order of the screen, so that the tests can compare their sequence too.
 */
const notices = async () =>
  (await screen.findAllByText(/^Batas waktu|^Unggah/)).map(({ props }) => props.children);

test('the last notice comes first, and all stay when a refresh fails', async () => {
  const { market } = await open(<Notices />);
  const found = await notices();
  expect(found).toEqual([expect.stringMatching(/^Unggah/), expect.stringMatching(/^Batas/)]);

  const path = '/seller/info-dashboard';
  // The refusal is set after the first notices have arrived, so it only meets the refresh.
  market.control.route({ method: 'GET', path, refuse: 'Tutup' });
  await press('Tarik');
  // The second request must have gone out first; otherwise the old notices would be compared
  // before the refresh had done anything.
  await waitFor(() => expect(market.control.requests(path)).toHaveLength(2));
  expect(await notices()).toEqual(found);
});

test('a notice about the shipment settings opens them in the app', async () => {
  // The address carries a further parameter, which must not keep it from being recognised.
  const url = 'https://seller.umkm.example/settings?setting=3&from=info';
  await open(<CardInfo description="Atur pengiriman" url={url} />);
  await press('Selengkapnya disini.');
  expect(route().name).toBe('shipment');
});

test('the income balance is introduced once', async () => {
  const badge = <InteractiveBadge title="Saldo Pendapatan" buttonTitle="Rp. 0" />;
  await open(badge);
  await press('Selanjutnya');
  // The hook waits 500 ms before it navigates, and `waitFor` keeps trying across that pause.
  await waitFor(() =>
    expect(route()).toEqual({ name: 'income-balance-detail', params: { openTooltip: true } }),
  );
  await screen.unmount();
  await open(badge);
  // The tooltip is also hidden until the stored answer has been read. Without this wait the check
  // below would pass even if the step came back.
  await settle(50);
  expect(screen.queryByText('1/2')).toBeNull();
});

test('a store without any rating', async () => {
  // A request that succeeded with an empty record, as opposed to one that is still idle.
  const nothing = { ...idleRecord({}), isSuccess: true };
  const card = (
    <RatingSeller
      navigation={nav}
      ratingSeller={nothing}
      summaryRating={nothing}
      openModal={jest.fn()}
    />
  );
  await open(card);
  expect(screen.getAllByText('0')).toHaveLength(2);
});

describe('the buyers', () => {
  // Shared by the routes below, which add a delay, data or a failure to it.
  const LIST = { method: 'GET', path: '/seller/dashboard/total-transaction' };

  test('of a range aren’t replaced by a late answer for all days', async () => {
    const { market } = await open(<Total />, ({ account, control }) => {
      // Orders from 2020 lie outside a range that starts today, so the right answer for the range
      // is an empty list.
      for (const order of account().orders) order.createdAt = '2020-01-01T00:00:00.000Z';
      // Only the first request, for all days, is slow. It answers after the range has been chosen.
      control.route({ ...LIST, delayMs: 150, times: 1 });
    });
    await press('Pilih Tanggal');
    await press('Tampilkan Hasil');
    // Waiting 250 ms outlasts the delay of 150, so the late answer has had its chance to replace
    // the list.
    await settle(250);
    const asked = market.control.requests(LIST.path);
    expect(asked.map(({ query }) => query)).toEqual([
      { page: '1' },
      { page: '1', start_date: formatDate(new Date(), 'YYYY-MM-DD') },
    ]);
    expect(screen.getByText('Belum ada data apapun.')).toBeTruthy();

    await press('Semua Tanggal');
    expect(await screen.findByText('Rina Wulandari')).toBeTruthy();
  });

  test('of a page that fails are asked for at the next end of the list', async () => {
    // The answer always promises a page 2, so the list has a reason to ask for more.
    const data = { paginator: { hasNextPage: true, nextPage: 2 } };
    const { market } = await open(<Total />, ({ control }) => control.route({ ...LIST, data }));
    await screen.findByText('Rina Wulandari');
    market.control.route({ ...LIST, drop: true });
    // The test finds the element that holds `onEndReached` and calls it directly, without having
    // to scroll.
    const [list] = screen.container?.queryAll(({ props }) => Boolean(props.onEndReached)) ?? [];
    // The second round must ask for page 2 again: a failed page is neither skipped nor given up.
    for (const pages of [
      ['1', '2'],
      ['1', '2', '2'],
    ]) {
      await act(async () => list?.props.onEndReached());
      await settle(100);
      expect(market.control.requests(LIST.path).map(({ query }) => query.page)).toEqual(pages);
    }
  });

  test('and their purchases are asked for only when the build says so', async () => {
    const { market } = await open(<Top />);
    // Gives a request time to go out, so that its absence below means something.
    await settle(50);
    expect(market.control.requests().map(({ path }) => path)).toEqual(['/seller/profile']);
    expect(screen.getByText('Belum ada data apapun.')).toBeTruthy();
  });
});

test('the evaluation tells the buyers’ answers from the financers’', () => {
  // Each count appears in one field only and all differ, so a mix-up of buyer and financier or of
  // the months shows. `toEqual` ignores undefined properties, which is why the missing months
  // aren't listed.
  const po_financing_statistic = {
    accepted_by_buyer_current_month: 3,
    accepted_by_financier_last_month: 2,
    rejected_by_buyer_last_month: 1,
    rejected_by_financier_current_month: 4,
  };
  expect(evaluationRows('po', { po_financing_statistic })).toEqual({
    accepted: [
      { name: 'Disetujui Pembeli', now: 3 },
      { name: 'Disetujui penyedia pinjaman', before: 2 },
    ],
    rejected: [
      { name: 'Ditolak Pembeli', before: 1 },
      { name: 'Ditolak penyedia pinjaman', now: 4 },
    ],
  });
});
