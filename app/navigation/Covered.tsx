import { useNavigationState, useRoute } from '@react-navigation/native';
import { Suspense, use, useEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import { ScreenActivity, screenActivity } from '../../core/navigation/screenActivity';

/**
 * A covered screen keeps its state and does nothing, except the one directly beneath the top,
 * which reacts to the sheet or form that it opened.
 */
export function Covered({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const isDeep = useNavigationState(
    ({ routes, index }) => routes.findIndex((route) => route.key === key) < index - 1,
  );
  const [activity] = useState(screenActivity);
  const hasSheet = useSyncExternalStore(activity.watchSheets, activity.hasSheet);
  const isAsleep = isDeep && !hasSheet;
  useEffect(() => activity.setAsleep(isAsleep), [activity, isAsleep]);
  return (
    <ScreenActivity value={activity}>
      <Suspense fallback={null}>
        <Sleeper isAsleep={isAsleep}>{children}</Sleeper>
      </Suspense>
    </ScreenActivity>
  );
}

const forever = new Promise<void>(() => {});
/** Marked as React marks a promise that has come: nothing waits for it. */
const atOnce = Object.assign(Promise.resolve(), { status: 'fulfilled' });

/** React keeps what waits for something, state and all, and draws nothing of it meanwhile. */
function Sleeper({ isAsleep, children }: { isAsleep: boolean; children: ReactNode }) {
  use(isAsleep ? forever : atOnce);
  return children;
}
