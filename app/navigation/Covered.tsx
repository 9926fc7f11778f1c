import { useNavigationState, useRoute } from '@react-navigation/native';
import { Suspense, use, useState, useSyncExternalStore, type ReactNode } from 'react';
import { ScreenSheets, screenSheets } from '../../core/navigation/screenSheets';
import { useIsCovered } from '../../core/navigation/useIsCovered';
import { ScreenModals } from '../../platform/views/modals';

/**
 * A covered screen keeps its state and does nothing, except the one directly beneath the top,
 * which reacts to the sheet or form that it opened.
 */
export function Covered({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const isDeep = useNavigationState(
    ({ routes, index }) => routes.findIndex((route) => route.key === key) < index - 1,
  );
  const [sheets] = useState(screenSheets);
  const hasSheet = useSyncExternalStore(sheets.watch, sheets.isAnyOpen);
  return (
    <ScreenSheets value={sheets}>
      <ScreenModals isCovered={useIsCovered()}>
        <Suspense fallback={null}>
          <Sleeper isAsleep={isDeep && !hasSheet}>{children}</Sleeper>
        </Suspense>
      </ScreenModals>
    </ScreenSheets>
  );
}

const forever = new Promise<void>(() => {});
/**
 * Marked as React marks a promise that has come: `use` reads the mark, gives its value at once and
 * waits for nothing. An unmarked one would blank each screen for a moment as it shows again.
 */
const atOnce = Object.assign(Promise.resolve(), { status: 'fulfilled' });

/**
 * Relies on how React treats what suspends inside a `Suspense` that has shown it before: views and
 * state stay, hidden, effects that read the layout are undone, and nothing below renders again until
 * `use` goes on. It may be called with another promise each time, and conditions are allowed.
 */
function Sleeper({ isAsleep, children }: { isAsleep: boolean; children: ReactNode }) {
  use(isAsleep ? forever : atOnce);
  return children;
}
