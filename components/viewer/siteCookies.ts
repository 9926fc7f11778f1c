import { onSignOut } from '../../core/session/onSignOut';
import { useAppSelector } from '../../core/state/appState';
import { config } from '../../platform/config';
import { dropCookies } from '../../platform/cookies';

// The cookies outlive the screen, so from its first opening on every sign-out takes them away.
onSignOut(() => dropCookies(['mobile_vorna', 'access_token']));

/** Signs the pages of the seller's web site in as the seller; without a token, out. */
export function useSiteCookies() {
  const token = useAppSelector((state) => state.core.auth?.token) || null;
  const values = { mobile_vorna: token && 'true', access_token: token };
  return { site: config('BASE_URL_SELLER'), values };
}
