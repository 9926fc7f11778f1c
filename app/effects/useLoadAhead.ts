import { useEffect } from 'react';
import { screenCode } from '../../core/navigation/screenCode';
import { selectToken } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { loadNextFonts } from '../../foundation/theme/loadFonts';
import { inIdleTime } from '../../platform/timing/inIdleTime';
import { loadClients } from '../../services/http/api';
import { privateRoute, publicRoute, tabRoute } from '../routes';

/** Brings the screens that the seller can open from here, so that none has to be waited for. */
export function useLoadAhead() {
  const isSignedIn = useAppSelector((state) => Boolean(selectToken(state)));
  useEffect(() => {
    const next = isSignedIn
      ? { ...tabRoute, ...privateRoute }
      : { ...publicRoute, drawer: privateRoute.drawer };
    const screens = Object.keys(next).map((name) => () => screenCode.load(name));
    // The next press may ask the marketplace.
    return inIdleTime([loadClients, loadNextFonts, ...screens]);
  }, [isSignedIn]);
}
