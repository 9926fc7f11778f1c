import { useEffect } from 'react';
import { shownScreen } from '../../core/navigation/navigation';
import { tellNews } from '../../core/navigation/news';
import { selectToken } from '../../core/session/selectors';
import { appStore } from '../../core/state/storeReference';
import { lineWakes } from '../../core/state/wakingLine';
import { noop } from '../../foundation/values';
import { appState } from '../../platform/app/appState';
import { watchNetwork } from '../../platform/reporting/network';

/** After a shorter one nothing may move under the finger. */
const LONG_MS = 5 * 60_000;

/** Its code comes with the tabs: the app's start does without. */
async function countOrders() {
  const { getTransactionSummary } = await import('../../features/orders/actions');
  await appStore().dispatch(getTransactionSummary());
}

/**
 * The screen that the seller comes back to after a long time in the background loads again, and so does
 * the count of new orders, of which browsers get no message: once there is a connection, which many a
 * phone lacks as it wakes.
 */
export function useLongAbsence() {
  useEffect(() => {
    let leftAt: number | undefined;
    let isOld = false;
    let isConnected = true;
    const reload = () => {
      if (!isOld || !isConnected) return;
      isOld = false;
      lineWakes();
      tellNews(shownScreen()?.key ?? '');
      if (selectToken(appStore().getState())) countOrders().catch(noop);
    };
    const endWatch = appState.onChange((activity) => {
      if (activity === 'background') leftAt = Date.now();
      if (activity !== 'active') return;
      if (leftAt !== undefined && Date.now() - leftAt > LONG_MS) isOld = true;
      leftAt = undefined;
      reload();
    });
    const endNetworkWatch = watchNetwork((now) => {
      isConnected = now;
      reload();
    });
    return () => {
      endWatch();
      endNetworkWatch();
    };
  }, []);
}
