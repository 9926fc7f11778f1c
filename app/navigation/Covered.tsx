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
/** Marked as React marks a promise that has come: nothing waits for it. */
const atOnce = Object.assign(Promise.resolve(), { status: 'fulfilled' });

/** React keeps what waits for something, state and all, and renders nothing of it meanwhile. */
function Sleeper({ isAsleep, children }: { isAsleep: boolean; children: ReactNode }) {
  use(isAsleep ? forever : atOnce);
  return children;
}
