import { useEffect } from 'react';
import { isTestBuild } from '../../platform/app/config';
import { prepareClients } from '../../services/http/api';

/** Records the app's requests for the developer's log, except in the real app. */
export function useNetworkLog() {
  useEffect(() => (isTestBuild ? recordOnce() : undefined), []);
}

/** Begins as soon as there are clients. Returns the call that ends it. */
function recordOnce() {
  let isOver = false;
  let stop: (() => void) | undefined;
  prepareClients(async () => {
    const { recordRequests } = await import('./recordRequests');
    if (!isOver) stop = recordRequests();
  });
  return () => {
    isOver = true;
    stop?.();
  };
}
