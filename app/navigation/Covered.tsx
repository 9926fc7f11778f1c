import { useNavigationState, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Freeze } from 'react-freeze';

/**
 * A covered screen keeps its state and does nothing, except the one directly beneath the top,
 * which reacts to the sheet or form that it opened.
 */
export function Covered({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const isDeep = useNavigationState(
    ({ routes, index }) => routes.findIndex((route) => route.key === key) < index - 1,
  );
  return <Freeze freeze={isDeep}>{children}</Freeze>;
}
