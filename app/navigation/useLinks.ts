import { useEffect, useEffectEvent } from 'react';
import { linkedScreen, openLink } from '../../core/navigation/linking';
import { analyticsLog } from '../../core/reporting/analytics';
import { selectToken } from '../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { setInitialUrl } from '../../features/registration/actions';
import { showClosable } from '../../foundation/notices';
import { noop } from '../../foundation/values';
import { links } from '../../platform/web/links';
import { publicRoute } from '../routes';

const SIGN_OUT_FIRST =
  'Anda masih masuk ke akun Anda. Keluar terlebih dahulu, lalu buka lagi tautan dari email.';

/** A mailed link for a new password or a new account has no screen while somebody is signed in. */
const isForSignedOut = (url: string) =>
  ['activate', 'reset'].includes(linkedScreen(url)?.name ?? '');

/** Follows the links that lead into the app. */
export function useLinks() {
  const dispatch = useAppDispatch();
  const token = useAppSelector(selectToken);

  /** Says whether the seller has been told what to do about the link. */
  const receive = useEffectEvent((url: string | null) => {
    if (!url) return false;
    logOrderLink(url);
    const { name } = linkedScreen(url) ?? {};
    // For the gate, once somebody has signed in.
    if (!token && name && !Object.hasOwn(publicRoute, name)) dispatch(setInitialUrl(url));
    if (!token || !isForSignedOut(url)) return false;
    showClosable(SIGN_OUT_FIRST);
    return true;
  });
  useEffect(() => {
    // The container itself opens the link that started the app.
    links.initial().then(receive, noop);
    return links.onLink((url) => (linkedScreen(url) && receive(url)) || openLink(url));
  }, []);
}

/** Tells which e-mail or message brought the seller to an order. */
function logOrderLink(url: string) {
  if (!url.includes('order/INV')) return;
  const query = new URLSearchParams(url.split('?')[1]?.split('#')[0]);
  const [source, status] = [query.get('source'), query.get('status')];
  if (source && status) analyticsLog(`notif_${source}_order_${status.replaceAll('-', '_')}`);
}
