import { useEffect, useEffectEvent } from 'react';
import { after } from '../../foundation/wait';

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
  useEffect(() => (delay ? after(delay, () => reportLatest(text)) : undefined), [text, delay]);
}
