import { useEffect, useEffectEvent, useRef } from 'react';
import { after } from '../../foundation/wait';

/**
 * Reports the text once it has stayed the same for `delay` ms, the first one included, and at once that
 * it was emptied. Without a delay it reports nothing.
 */
export function useDelayedReport(
  text: string,
  delay: number | undefined,
  report: ((text: string) => void) | undefined,
) {
  const reportLatest = useEffectEvent((latest: string) => report?.(latest));
  const before = useRef(text);
  useEffect(() => {
    const isEmptied = text === '' && before.current !== '';
    before.current = text;
    return delay ? after(isEmptied ? 0 : delay, () => reportLatest(text)) : undefined;
  }, [text, delay]);
}
