import type { AppActivity, AppStateWatch } from './appState.types';

const listeners = new Set<(activity: AppActivity) => void>();
let now: AppActivity = 'active';

/** What a browser reports of its page. Tests call it themselves. */
export function changeAppState(next: AppActivity) {
  if (next === now) return;
  now = next;
  for (const hear of listeners) hear(next);
}

if (typeof document !== 'undefined') {
  const read = () =>
    changeAppState(document.visibilityState === 'hidden' ? 'background' : 'active');
  read();
  document.addEventListener('visibilitychange', read);
}

/** A hidden page is an app in the background. */
export const appState: AppStateWatch = {
  now: () => now,
  onChange(hear) {
    listeners.add(hear);
    return () => {
      listeners.delete(hear);
    };
  },
};
