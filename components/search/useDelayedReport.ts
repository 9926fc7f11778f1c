import { useEffect, useEffectEvent } from 'react';

/**
 * Reports the text once it has stayed the same for `delay` ms, the first one included. Without a
 * delay it reports nothing.
 */
export function useDelayedReport(
  text: string,
  delay: number | undefined,
  report: ((text: string) => void) | undefined,
) {
  const reportLatest = useEffectEvent((latest: string) => report?.(latest));
  useEffect(() => {
    if (!delay) return undefined;
    const timer = setTimeout(() => reportLatest(text), delay);
    return () => clearTimeout(timer);
  }, [text, delay]);
}
