import { useEffect, useEffectEvent } from 'react';
import { analyticsLog } from '../../core/reporting/analytics';
import { selectToken } from '../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { setInitialUrl } from '../../features/registration/actions';
import { noop } from '../../foundation/values';
import { links } from '../../platform/web/links';
import { linkedScreen, openLink } from './linking';

/** Follows the links that lead into the app. */
export function useLinks() {
  const dispatch = useAppDispatch();
  const token = useAppSelector(selectToken);

  const receive = useEffectEvent((url: string | null) => {
    if (!url) return;
    logOrderLink(url);
    // For the gate, once somebody has signed in.
    if (!token && /loan-available|landing-page/.test(url)) dispatch(setInitialUrl(url));
  });
  useEffect(() => {
    // The container itself opens the link that started the app.
    links.initial().then(receive, noop);
    return links.onLink((url) => {
      if (linkedScreen(url)) receive(url);
      return openLink(url);
    });
  }, []);
}

/** Tells which e-mail or message brought the seller to an order. */
function logOrderLink(url: string) {
  if (!url.includes('order/INV')) return;
  const query = new URLSearchParams(url.split('?')[1]?.split('#')[0]);
  const [source, status] = [query.get('source'), query.get('status')];
  if (source && status) analyticsLog(`notif_${source}_order_${status.replaceAll('-', '_')}`);
}
