/*
 * Mounts the app's background work as hooks whose results are unused, so what it draws is the
 * navigation's current route and nothing else.
 */
import { useDraftEnd } from '../features/completion/useDraftEnd';
import { useBlockedPages } from './effects/useBlockedPages';
import { useLoadAhead } from './effects/useLoadAhead';
import { useLongAbsence } from './effects/useLongAbsence';
import { usePush } from './effects/usePush';
import { useRefusedPictures } from './effects/useRefusedPictures';
import { useReporting } from './effects/useReporting';
import { useSellerNotices } from './effects/useSellerNotices';
import { useStartUp } from './effects/useStartUp';
import { Route } from './navigation/Route';
import { useNetworkLog } from './networkLog/useNetworkLog';

/** The running app: its screens, and what goes on behind them. */
export function App() {
  useNetworkLog();
  // Effects of one component run in the order of its hooks: error reporting and the notification
  // channel begin here, before `usePush` sets up messages.
  useStartUp();
  useBlockedPages();
  useRefusedPictures();
  usePush();
  useSellerNotices();
  useLongAbsence();
  useReporting();
  useDraftEnd();
  useLoadAhead();
  return <Route />;
}
