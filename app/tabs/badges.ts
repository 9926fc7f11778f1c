import { useAppSelector, type AppState } from '../../core/state/appState';
import { selectNewOrderCount } from '../../features/orders/selectors';
import type { TabName } from './tabs';

type Badge = number | string | undefined;

const BADGES: { [Tab in TabName]?: (state: AppState) => Badge } = {
  Transaksi: selectNewOrderCount,
  Chat: ({ inbox }) => inbox.unreadCount,
};

/** What a tab counts. For the tab's own button: a new count must not render the pages again. */
export const useBadge = (tab: TabName): Badge => useAppSelector((state) => BADGES[tab]?.(state));
