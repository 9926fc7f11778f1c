import { useState } from 'react';
import { useViewStore, viewStore } from './viewStore';

/** How often a page has loaded. */
const loads = viewStore({ count: 0 });

/** A page has loaded again, and so do its pictures that failed: before that the line may be missing. */
export const tryPicturesAgain = () => loads.set({ count: loads.get().count + 1 });

/** Whether a picture has failed, until its page loads again. */
export function useFailedPicture() {
  const [failedAt, setFailedAt] = useState<number>();
  const hasFailed = useViewStore(loads, ({ count }) => count === failedAt);
  return { hasFailed, fail: () => setFailedAt(loads.get().count) };
}
