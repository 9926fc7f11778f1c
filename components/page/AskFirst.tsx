import { useLayoutEffect, useState, type ReactNode } from 'react';

/**
 * Goes around a page's content, so that its requests go out before it is drawn, not after. React
 * runs the effects of the screen around it before it renders again, and shows both at once.
 */
export function AskFirst({ children }: { children: ReactNode }) {
  const [hasAsked, setHasAsked] = useState(false);
  // eslint-disable-next-line react/set-state-in-effect -- the second render is what it is for
  useLayoutEffect(() => setHasAsked(true), []);
  return hasAsked && children;
}
