import { useEffect } from 'react';
import { shownScreen } from '../../core/navigation/navigation';
import { tellNews } from '../../core/navigation/news';
import { appState } from '../../platform/app/appState';

/** After a shorter one nothing may move under the finger. */
const LONG_MS = 5 * 60_000;

/** The screen that the seller comes back to after a long time in the background loads again. */
export function useLongAbsence() {
  useEffect(() => {
    let leftAt: number | undefined;
    return appState.onChange((activity) => {
      if (activity === 'background') leftAt = Date.now();
      if (activity !== 'active') return;
      if (leftAt !== undefined && Date.now() - leftAt > LONG_MS) tellNews(shownScreen()?.key ?? '');
      leftAt = undefined;
    });
  }, []);
}
