import { createContext, use, useEffect, useRef, useState } from 'react';
import { useLatest } from '../../core/state/useLatest';
import { noop } from '../../foundation/values';

/** Says that a list on a page waits for its first answer; the call that it gives back ends that. */
export const PageLoads = createContext<() => () => void>(() => noop);

/** For lists: the pages beside theirs come when this one has its answer, and take nothing from it. */
export function usePageLoad(isLoading: boolean) {
  const begin = use(PageLoads);
  useEffect(() => (isLoading ? begin() : undefined), [isLoading, begin]);
}

/** Whether the page at `index` has what it shows, so that its neighbours may load. */
export function useSettledPage(index: number) {
  const [settled, setSettled] = useState<number>();
  const latest = useLatest(index);
  const count = useRef(0);
  const [begin] = useState(() => () => {
    count.current += 1;
    return () => {
      count.current -= 1;
      if (count.current === 0) setSettled(latest());
    };
  });
  useEffect(() => {
    // The lists of a page have spoken by now: their effects come first.
    const look = async () => count.current === 0 && setSettled(index);
    void look();
  }, [index]);
  return { isSettled: settled === index, begin };
}
