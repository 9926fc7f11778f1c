import { useNav } from '../../core/navigation/navigation';
import { config } from '../../platform/app/config';

/** Opens the page that explains financing. */
export function useFinancePage() {
  const nav = useNav();
  return () => nav.navigate('loan-available-webview', { uri: financePage() });
}

/** All about financing, on the buyers' web site. */
export const financePage = () => `${config('BASE_URL_BUYER')}/landing-page/landing-finance`;
