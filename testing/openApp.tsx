import { act, render, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { Root } from '../app/Root';
import { loadFirstScreens } from '../app/routes';
import { nav, navigationRef } from '../core/navigation/navigation';
import type { RouteKey, RouteParams } from '../core/navigation/params';
import { screenCode } from '../core/navigation/screenCode';
import { getProfile } from '../core/session/profile';
import type { SeedName } from '../sandbox/marketplace';
import { openStore } from './openStore';
import { fakeClock, settle } from './time';

type Options<Key extends RouteKey> = {
  signedIn?: boolean;
  seed?: SeedName;
  /** Notices that the seller knows already, such as `ORDER_NOTICES`; they cover no screen. */
  seen?: string[];
  params?: RouteParams[Key];
  /** The screen below, for one that goes back or answers the screen that opened it. */
  from?: RouteKey;
};

/** A whole text, a label, or a pattern for a part of one. */
type Name = string | RegExp;

/** What the seller can reach: the top sheet or dialog, else the page. */
function top() {
  const layer = screen.container?.queryAll((element) => element.type === 'Modal').at(-1);
  return layer ? within(layer) : screen;
}

function pressable(name: Name) {
  const { queryAllByRole, queryAllByLabelText, queryAllByText } = top();
  const [found] = [
    ...queryAllByRole('button', { name }),
    ...queryAllByRole('tab', { name }),
    ...queryAllByLabelText(name),
    ...queryAllByText(name),
  ];
  if (!found) throw new Error(`There is nothing called ${name} to press`);
  return found;
}

function field(name: Name) {
  const { queryAllByLabelText, queryAllByPlaceholderText } = top();
  const found = [...queryAllByLabelText(name), ...queryAllByPlaceholderText(name)].find(
    (element) => element.type === 'TextInput',
  );
  if (!found) throw new Error(`There is no field called ${name}`);
  return found;
}

const sees = (text: Name) => screen.queryAllByText(text).length > 0;

/** Longer than the app looks for what got lost. The clock is a faked one. */
const TIMEOUT = { timeout: 8000 };

/** What a seller takes for his next step, once the answers under way have come. */
async function found<Found>(find: () => Found) {
  await settle();
  return waitFor(find, TIMEOUT);
}

/**
 * The whole app with its real store, on a marketplace and a clock of its own. Without a key it
 * starts as on a phone; with one that screen is open and, when signed in, the seller's profile
 * loaded.
 *
 *     const app = await openApp('help', { signedIn: true });
 *     await app.press('Hubungi Kami');
 *     expect(app.sees('Terima kasih')).toBe(true);
 */
export async function openApp<Key extends RouteKey>(
  key?: Key,
  { signedIn = false, seed, seen, params, from }: Options<Key> = {},
) {
  fakeClock();
  const { market, store } = await openStore({ signedIn, seed });
  if (seen) market.account().user.seller?.flagging?.push(...seen);
  if (key && signedIn) await store.dispatch(getProfile());
  // Their code may take seconds to load, which the faked clock doesn't know of.
  await loadFirstScreens();
  await render(<Root store={store} restore={async () => undefined} />);
  await waitFor(() => expect(navigationRef.isReady()).toBe(true), { timeout: 60_000 });
  if (key) {
    await Promise.all([key, ...(from ? [from] : [])].map(screenCode.load));
    const routes = [...(from ? [{ name: from }] : []), { name: key, params }];
    await act(async () => navigationRef.reset({ index: routes.length - 1, routes }));
  }

  return {
    market,
    store,
    sees,
    /** Opens a further screen, once the test has changed what the marketplace holds. */
    open: (next: RouteKey) => act(async () => nav.navigate(next)),
    /** Waits for a button, tab, label or text of this name and presses it. */
    press: async (name: Name) => userEvent.press(await found(() => pressable(name))),
    /** Replaces a field's text; the field is known by its label or placeholder. */
    type: async (name: Name, text: string) => {
      const input = await found(() => field(name));
      await userEvent.clear(input);
      await userEvent.paste(input, text);
    },
    waitFor: async (text: Name) => (await screen.findAllByText(text, {}, TIMEOUT))[0],
    waitUntilGone: (text: Name) => waitFor(() => expect(sees(text)).toBe(false), TIMEOUT),
    /** The screen on top. */
    route: () => navigationRef.getCurrentRoute(),
    /** The names of all open screens, the top one last. */
    screens: () => navigationRef.getRootState()?.routes.map(({ name }) => name),
    waitForRoute: (name: string) =>
      waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name), TIMEOUT),
  };
}
