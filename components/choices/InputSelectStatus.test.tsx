/*
 * Checks that a failed load of the order statuses can be repeated from inside the open field, and
 * that the rows then appear.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getTransactionSummary } from '../../core/state/orderSummary';
import { openStore } from '../../testing/openStore';
import { InputSelectStatus } from './InputSelectStatus';

test('"Coba Lagi" loads the statuses that failed to load', async () => {
  const { market, store, dispatch } = await openStore({ signedIn: true });
  // The working handler is put back before the field is rendered, so just the first load fails.
  const answer = market.app.request;
  market.app.request = () => Response.json({ meta: { code: 500, message: 'Gangguan' } });
  // Loaded by hand, because opening the sheet doesn't ask for the statuses.
  await dispatch(getTransactionSummary());
  market.app.request = answer;
  await render(
    <Provider store={store}>
      <InputSelectStatus placeholder="Pilih status" />
    </Provider>,
  );
  await userEvent.press(screen.getByText('Pilih status'));
  await userEvent.press(screen.getByText('Coba Lagi'));
  expect(await screen.findByText('Semua Status')).toBeOnTheScreen();
});
