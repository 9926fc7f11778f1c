import { getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import type { RouteParams } from '../../core/navigation/params';
import { config } from '../../platform/config';

const SCREENS = {
  activate: 'activate-account/:token',
  reset: 'reset-password/:token',
  detailTransaction: 'order/:transaction_id',
  'loan-detail': 'my-loan/detail/:invoice_number',
  register: 'register',
  'loan-available': 'loan-available',
  'transaction-fee-detail': 'seller-transaction-fee/:id',
} as const;

/** The web sites of the sellers and the buyers, in each environment, under both web schemes. */
const webOrigins = config('WEB_ORIGINS')
  .split(',')
  .filter(Boolean)
  .flatMap((host) => [`https://${host}/`, `http://${host}/`]);

export const linking: LinkingOptions<RouteParams> = {
  prefixes: ['vornaseller://', ...webOrigins],
  config: { screens: SCREENS },
  getStateFromPath: (path, options) =>
    getStateFromPath(
      path.replace(/^\//, '') === 'landing-page/landing-finance' ? 'loan-available' : path,
      options,
    ),
  // Parameters are records and secrets: the browser's address never shows them.
  getPathFromState: () => '/',
};
