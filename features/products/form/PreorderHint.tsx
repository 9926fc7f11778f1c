/*
 * Wraps the pre-order switch in a tour stop and offers a bubble for it until the stored
 * walkthrough flag is set.
 */
import type { ReactNode } from 'react';
import { ShownBubble, TourStop } from '../../../components/walkthrough/TourStop';
import { setWalkthroughCore } from '../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';

/**
 * Shared by the flag, the bubble and the stop: if they differed, the bubble wouldn't match its
 * stop.
 */
const NAME = 'preOrder';

/** Shows a seller once where the pre-order switch is: around the box that holds it. */
export function PreorderHint({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const wasShown = useAppSelector((state) => Boolean(state.core.walkthrough[NAME]));
  const bubble = {
    at: NAME,
    title: 'Aktifkan Pre order',
    description: 'Anda dapat mengaktifkan fitur pre order dengan klik toggle switch.',
    customBtnTitle: 'Mengerti',
    // Setting the flag makes `wasShown` true, which in turn takes the bubble away.
    onClose: () => dispatch(setWalkthroughCore(NAME, true)),
  };
  return (
    <ShownBubble value={wasShown ? undefined : bubble}>
      <TourStop at={NAME} pause={750}>
        {children}
      </TourStop>
    </ShownBubble>
  );
}
