/*
 * Tests which view a gate shows for a given remote configuration, and what it reports to
 * `onRenderNew`. Each case of the table gets a fresh store with the user U1 and its own remote
 * values, then renders the gate and waits for the decision. The last test covers the one gate that
 * is open without asking.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { dispatcher } from '../../core/session/actions';
import { openStore } from '../../testing/openStore';
import { settle } from '../../testing/time';
import { FeatureValidation } from './FeatureValidation';

const NEW = 'new view';
const OLD = 'old view';
/**
 * Returns a render function, as the gate expects, and not an element.
 */
const view = (text: string) => () => <Text>{text}</Text>;

type Case = {
  gate: { envar: string; envarKey?: string; whitelistType?: string };
  remote: Record<string, string>;
  sees: string;
  /** What `onRenderNew` is called with; the decision when left out. */
  calls?: boolean[][];
};

test.each<Case>([
  { gate: { envar: 'fee' }, remote: {}, sees: OLD },
  { gate: { envar: 'fee' }, remote: { fee: 'false' }, sees: NEW },
  { gate: { envar: 'fee', envarKey: 'menu' }, remote: { fee: '{"menu":false}' }, sees: OLD },
  { gate: { envar: 'fee', envarKey: 'menu' }, remote: { fee: '{"menu":true}' }, sees: NEW },
  { gate: { envar: 'fee', envarKey: 'menu' }, remote: { fee: 'damaged' }, sees: OLD, calls: [] },
  {
    gate: { envar: 'fee', whitelistType: 'monet' },
    remote: { fee: 'on', monet_user_whitelist: '["U2"]' },
    sees: OLD,
  },
  {
    gate: { envar: 'fee', whitelistType: 'monet' },
    remote: { fee: 'on', monet_user_whitelist: '["U1"]' },
    sees: NEW,
  },
])('$gate with $remote shows the $sees', async ({ gate, remote, sees, calls }) => {
  const { market, store } = await openStore();
  store.dispatch(dispatcher.profileSuccess({ id: 'U1' }));
  // Set before rendering, because the gate reads the configuration in its first effect.
  market.control.setRemoteConfig(remote);
  const onRenderNew = jest.fn();
  await render(
    <Provider store={store}>
      <FeatureValidation
        {...gate}
        renderNewView={view(NEW)}
        renderOldView={view(OLD)}
        onRenderNew={onRenderNew}
      />
    </Provider>,
  );
  // The decision is asynchronous; until then every gate in the table shows the old view.
  await settle();
  expect(screen.getByText(sees)).toBeOnTheScreen();
  // Exactly one report per case. The damaged JSON makes none, because parsing throws before the
  // decision is reported.
  expect(onRenderNew.mock.calls).toEqual(calls ?? [[sees === NEW]]);
});

test('the transaction fee needs no connection', async () => {
  const { store } = await openStore();
  globalThis.fetch = () => Promise.reject(new TypeError('Network Error'));
  await render(
    <Provider store={store}>
      <FeatureValidation envar="monet_feature_flag" renderNewView={view(NEW)} />
    </Provider>,
  );
  // Checked without `settle`: this gate shows the new view from the first render on.
  expect(screen.getByText(NEW)).toBeOnTheScreen();
});
