import { getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { config } from '../../platform/app/config';
import { links } from '../../platform/web/links';
import { nav, navigationRef } from './navigation';
import type { RouteKey, RouteParams } from './params';

const SCREENS = {
  activate: 'activate-account/:token',
  reset: 'reset-password/:token',
  detailTransaction: 'order/:transaction_id',
  'loan-detail': 'my-loan/detail/:invoice_number',
  register: 'register',
  'loan-available': 'loan-available',
  'transaction-fee-detail': 'seller-transaction-fee/:id',
} satisfies { [Key in RouteKey]?: string };

/** The buyers' page about the same. */
const LANDING_PAGE = /^\/?landing-page\/landing-finance(?=$|[?#])/;

/** What a link's query may hand over. Screens also take callbacks and records, which no text is. */
const FROM_QUERY = new Set(['referral', 'type', 'activeTab']);

/** The web sites of the sellers and the buyers, in each environment, under both web schemes. */
const webOrigins = config('WEB_ORIGINS')
  .split(',')
  .filter(Boolean)
  .flatMap((host) => [`https://${host}/`, `http://${host}/`]);

const prefixes = ['vornaseller://', ...webOrigins];

function stateOf(path: string, options?: Parameters<typeof getStateFromPath>[1]) {
  const state = getStateFromPath(path.replace(LANDING_PAGE, 'loan-available'), options);
  // Without its path the screen's address, which may hold a secret, leaves the browser's line.
  const routes = state?.routes.map(({ name, params = {} }) => {
    const pattern: string = SCREENS[name as keyof typeof SCREENS] ?? '';
    const kept = Object.entries(params).filter(
      ([key]) => pattern.includes(`:${key}`) || FROM_QUERY.has(key),
    );
    return { name, params: kept.length > 0 ? Object.fromEntries(kept) : undefined };
  });
  return routes && { routes };
}

/** Opens the screens of the table in use by their addresses; any other address opens nothing. */
export const linking: LinkingOptions<RouteParams> = {
  prefixes,
  config: { screens: SCREENS },
  getInitialURL: () => links.initial(),
  // A browser's container doesn't know of links that arrive later: `openLink` serves both.
  subscribe: () => () => undefined,
  getStateFromPath: stateOf,
  // Parameters are records and secrets: the browser's address never shows them.
  getPathFromState: () => '/',
};

/** The screen that a link leads to, for whoever is signed in or out. */
export function linkedScreen(url: string) {
  const prefix = prefixes.find((start) => url.startsWith(start));
  return prefix ? stateOf(url.slice(prefix.length), linking.config)?.routes.at(-1) : undefined;
}

/**
 * Opens the screen of a link that arrives while the app runs: mails and messages hold them. Says
 * whether the table in use has one.
 */
export function openLink(url: string): boolean {
  const route = linkedScreen(url);
  if (!route || !navigationRef.getRootState()?.routeNames.includes(route.name as RouteKey))
    return false;
  nav.follow(route.name as RouteKey, route.params);
  return true;
}
