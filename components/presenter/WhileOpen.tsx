import { Fragment, type ReactNode } from 'react';
import { usePresence } from './usePresence';

type WhileOpenProps = { visible: boolean; children: ReactNode };

/**
 * Around a sheet whose state starts over with each opening: it is mounted as it opens and dropped
 * once it has left, so that a late answer to the last opening reaches nobody.
 */
export function WhileOpen({ visible, children }: WhileOpenProps) {
  const { isMounted, opening } = usePresence(visible, true);
  return isMounted && <Fragment key={opening}>{children}</Fragment>;
}
