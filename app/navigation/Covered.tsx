import { useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { Freeze } from 'react-freeze';
import { ScreenActivity, screenActivity } from '../../core/navigation/screenActivity';

/**
 * A covered screen keeps its state and does nothing, except the one directly beneath the top,
 * which reacts to the sheet or form that it opened.
 */
export function Covered({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const isDeep = useNavigationState(
    ({ routes, index }) => routes.findIndex((route) => route.key === key) < index - 1,
  );
  const [activity] = useState(screenActivity);
  useEffect(() => activity.setAsleep(isDeep), [activity, isDeep]);
  return (
    <ScreenActivity value={activity}>
      <Freeze freeze={isDeep}>{children}</Freeze>
    </ScreenActivity>
  );
}
