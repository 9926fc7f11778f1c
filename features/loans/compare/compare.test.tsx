/*
 * Tests the way from ticking lenders to comparing their offers, in the running app against a
 * sandbox market. Each test starts with openCompare, which opens the app signed in, loads the
 * orders and goes to the choice of lenders for the first one without an application. The tests
 * then check the button, the requests sent and what the columns show, also after a failure and
 * after a visit to another order.
 */
import { act, screen, within } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import type { Rule } from '../../../sandbox/control';
import type { AvailableLoan } from '../../../services/types/loan';
import { openApp } from '../../../testing/openApp';
import { rerendersOf } from '../../../testing/rerenders';
import { settle } from '../../../testing/time';
import { getFinanceAvailable } from '../actions';

const COMPARE = 'Bandingkan Pinjaman';
const SIMULATION = '/seller/finance/:invoice/simulation-financing';

/** On the choice of lenders, for an order that nobody has applied for. */
async function openCompare(rule?: Omit<Rule, 'method'>, given?: AvailableLoan) {
  const app = await openApp('help', { signedIn: true });
  const { store, market } = app;
  await act(async () => store.dispatch(getFinanceAvailable({ page: 1, limit: 10 }, 'RESET')));
  const orders = store
    .getState()
    .loanAvailable.listInvoice.data.filter(({ submitted_note }) => !submitted_note);
  const [order = {}] = orders;
  // Set after the orders have loaded, so a failing rule hits the requests that follow, not the
  // setup before.
  if (rule) market.control.route({ method: 'GET', ...rule });
  // Fields in given win over those of the order, as in the test that leaves one vendor.
  await act(async () => nav.navigate('loan-compare', { order: { ...order, ...given } }));
  await app.waitFor('Amanah Syariah');
  const simulations = () =>
    market.control.requests().filter(({ path }) => path.endsWith('/simulation-financing'));
  return { ...app, orders, simulations };
}

const tick = (name: string) => screen.getByRole('checkbox', { name });
const column = (name: string) => within(screen.getByLabelText(name));
/**
 * More than one button may carry this name, so the last match is taken.
 */
const compareButton = () => screen.getAllByRole('button', { name: COMPARE }).at(-1);

test('two lenders can be compared; each tick renders its own row again', async () => {
  const app = await openCompare();
  await app.press('Amanah Syariah');
  expect(compareButton()).toBeDisabled();
  const rerendered = await rerendersOf(() => app.press('Dana Cakrawala'));
  // The second tick leaves the first row alone, as each row selects its own boolean from the
  // store.
  expect(rerendered.filter((name) => name === 'CardLoanCompare')).toHaveLength(1);
  expect(compareButton()).toBeEnabled();
  await app.press('Dana Cakrawala');
  expect(tick('Dana Cakrawala')).not.toBeChecked();
  expect(compareButton()).toBeDisabled();
});

test('all lenders are asked, the ticked ones show, and others can be chosen without asking again', async () => {
  const app = await openCompare();
  await app.press('Amanah Syariah');
  await app.press('Modal Nusantara');
  await app.press(COMPARE);
  await app.waitFor('Hasil Perbandingan Pinjaman');
  expect(app.screens()).toEqual(['help', 'loan-compare-detail']);
  await app.waitFor('Max 80% dari nilai invoice');
  column('Modal Nusantara').getByText('Bunga');
  column('Amanah Syariah').getByText('Bagi Hasil');
  // Two lenders fill one page: ceil(2 / 2) = 1 dot.
  expect(screen.getAllByTestId('dot')).toHaveLength(1);

  // Amanah Syariah was ticked first, yet it comes second here, so the field does not list the
  // names by time of ticking.
  await app.press(/^Pilih Penyedia Pinjaman, Modal Nusantara, Amanah Syariah/);
  await app.press('Modal Nusantara');
  expect(screen.getByRole('button', { name: 'Pilih Penyedia' })).toBeDisabled();
  await app.press('Dana Cakrawala');
  await app.press('Pilih Penyedia');
  await settle(500);
  expect(app.sees('Dana Cakrawala, Amanah Syariah')).toBe(true);
  // Dana Cakrawala was not ticked at first, but the single request had asked for all vendors of
  // the order.
  expect(app.simulations()).toHaveLength(1);
});

test('while figures are missing, and after they failed, no amount is made up and they can be asked for again', async () => {
  const app = await openCompare({ path: SIMULATION, status: 500, delayMs: 300 });
  await app.press('Amanah Syariah');
  await app.press('Modal Nusantara');
  await app.press(COMPARE);
  await app.waitFor('Hasil Perbandingan Pinjaman');
  // The answer is held back for 300 ms, so these five dashes, one per row, are seen before it
  // comes; the next five are seen after it has failed.
  expect(column('Modal Nusantara').getAllByText('-')).toHaveLength(5);
  await settle(1000);
  expect(column('Modal Nusantara').getAllByText('-')).toHaveLength(5);
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await app.waitFor('Max 80% dari nilai invoice');
  expect(app.sees('Coba Lagi')).toBe(false);
});

test('the only lender of an order is enough', async () => {
  const app = await openCompare(undefined, { vendors: [{ slug: 'amanah-syariah' }] });
  // One lender lowers the minimum to 1, not to 0.
  expect(compareButton()).toBeDisabled();
  await app.press('Amanah Syariah');
  await app.press(COMPARE);
  await app.waitFor('Max 80% dari nilai invoice');
});

test('back on a comparison after one of another order, it shows its own order and figures', async () => {
  const app = await openCompare();
  await app.press('Amanah Syariah');
  await app.press('Modal Nusantara');
  await app.press(COMPARE);
  await app.waitFor('Max 80% dari nilai invoice');
  const [first, second] = app.orders;
  await act(async () => nav.push('loan-compare-detail', { order: second, selectedSlugs: [] }));
  await settle(500);
  expect(app.sees(second?.invoice_number ?? '')).toBe(true);
  await act(async () => nav.goBack());
  await settle(500);
  expect(app.sees(first?.invoice_number ?? '')).toBe(true);
  // The third request comes from the return: the store then held the second order's figures, which
  // the first screen could not use.
  expect(app.simulations().map(({ query }) => query.invoice_number)).toEqual([
    first?.invoice_number,
    second?.invoice_number,
    first?.invoice_number,
  ]);
  await app.waitFor('Max 80% dari nilai invoice');
});
