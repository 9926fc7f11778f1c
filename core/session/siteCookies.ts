import { config } from '../../platform/app/config';
import { dropCookies } from '../../platform/web/cookies';
import { useAppSelector } from '../state/appState';

/** Signs the pages of the seller's web site in as the seller; without a token, out. */
export function useSiteCookies() {
  const token = useAppSelector((state) => state.core.auth?.token) || null;
  const values = { mobile_vorna: token && 'true', access_token: token };
  return { site: config('BASE_URL_SELLER'), values };
}

/** The cookies outlive the page that wrote them, and the app. */
export const dropSiteCookies = () => dropCookies(['mobile_vorna', 'access_token']);
