import { config } from '../../platform/app/config';

/** All about financing, on the buyers' web site. */
export const financePage = () => `${config('BASE_URL_BUYER')}/landing-page/landing-finance`;
