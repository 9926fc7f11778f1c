import { useEffect, useEffectEvent } from 'react';
import { reportError } from '../../core/reporting/crash';

/**
 * Begins a service that runs as long as the app; `begin` returns the call that ends it. One that
 * fails is reported, and the screens go on without it.
 */
export function useService(begin: () => void | (() => void)) {
  const start = useEffectEvent(begin);
  useEffect(() => {
    try {
      return start();
    } catch (error) {
      return reportError(error);
    }
  }, []);
}
