import { listeners } from '../listeners';
import type { AppActivity, AppStateWatch } from './appState.types';

const changes = listeners<[AppActivity]>();
let now: AppActivity = 'active';

/** What a browser reports of its page. Tests call it themselves. */
export function changeAppState(next: AppActivity) {
  if (next === now) return;
  now = next;
  changes.notify(next);
}

if (typeof document !== 'undefined') {
  const read = () =>
    changeAppState(document.visibilityState === 'hidden' ? 'background' : 'active');
  read();
  document.addEventListener('visibilitychange', read);
}

/** A hidden page is an app in the background. */
export const appState: AppStateWatch = { now: () => now, onChange: changes.add };
