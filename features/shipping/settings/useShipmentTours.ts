/*
 * Decides which bubble the shipping screen shows around the own courier and builds its props. A
 * hint follows from the switches and appears once it has been due for a second; a tour waits for a
 * call of `start`, takes the hint's place and holds hints back while it runs. State keeps just the
 * kind and the step, and texts and handlers are derived from `HINTS` and `TOURS` on each render.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { TooltipWalkthroughProps } from '../../../components/walkthrough/TooltipWalkthrough';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { useUserFlagging } from '../../../core/session/profile';
import { useTourEnd } from '../../../core/session/useTourEnd';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { after } from '../../../foundation/wait';
import { setWalkthroughDashboard } from '../../dashboard/actions';
import { selectDashboardWalkthrough } from '../../dashboard/selectors';
import { HINTS, TOURS, type Stop } from './tours';

type Kind = 'own' | 'radius';
/**
 * One value for both, so a hint and a tour can't show together.
 */
type Shown = { hint: Kind } | { tour: Kind; step: number };
type Bubble = TooltipWalkthroughProps & { at: Stop };

const HINT_AFTER = 1000;

type Switches = { isReady: boolean; isActive: boolean; isEverywhere: boolean };

/** The hints and tours around the own courier. */
export function useShipmentTours({ isReady, isActive, isEverywhere }: Switches) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { checkFlag } = useUserFlagging();
  const hasProfile = useAppSelector(({ core }) => !core.isLoading && core.isSuccess === true);
  const over = useAppSelector(selectDashboardWalkthrough);
  const { finish, skip } = useTourEnd();
  const [shown, setShown] = useState<Shown>();
  const end = () => setShown(undefined);

  const isTouring = shown !== undefined && 'tour' in shown;
  const isWanted = FEATURE_FLAG.WALKTHROUGH_SHIPMENT && hasProfile && isReady && isFocused;
  // Switched off gives 'own', on and everywhere gives 'radius', on with a radius gives false and
  // thus no hint.
  const kind = isActive ? isEverywhere && 'radius' : 'own';
  // After closing, this keeps its value until the mark arrives, so the effect doesn't run again
  // and the hint stays away. Another kind and back starts the timer anew.
  const hint = isWanted && !isTouring && kind && !checkFlag(HINTS[kind].flag) ? kind : undefined;
  // One that was closed comes back with the switch: its mark arrives with the next profile only.
  useEffect(() => (hint ? after(HINT_AFTER, () => setShown({ hint })) : undefined), [hint]);

  function start(tour: Kind) {
    const { flag, over: key } = TOURS[tour];
    // A tour that may not start still clears the bubble that is open, such as the hint for the
    // former switch position.
    if (!FEATURE_FLAG.WALKTHROUGH_SHIPMENT_RADIUS || over[key] || checkFlag(flag)) return end();
    setShown({ tour, step: 0 });
  }

  function bubble(): Bubble | undefined {
    if (!shown) return undefined;
    if ('hint' in shown) {
      const { flag, ...texts } = HINTS[shown.hint];
      const close = () => {
        end();
        finish(flag);
      };
      const placement = shown.hint === 'own' ? 'top' : 'bottom';
      return { ...texts, at: shown.hint, placement, onClose: close };
    }
    const { tour, step } = shown;
    const { steps, flag, counter, over: key } = TOURS[tour];
    const current = steps[step];
    // A step past the end shows nothing.
    if (!current) return undefined;
    const isLast = step === steps.length - 1;
    const giveUp = () => {
      end();
      // `skip` tells whether this was one skip too many; then the tour is also over for the
      // running app, before the profile knows.
      if (skip(counter, flag)) dispatch(setWalkthroughDashboard(key, true));
    };
    return {
      ...current,
      placement: 'top',
      currentStep: step + 1,
      maxStep: steps.length,
      end: isLast,
      onNext: () => setShown({ tour, step: step + 1 }),
      onSkip: isLast ? undefined : giveUp,
      onDone: () => {
        end();
        finish(flag);
      },
    };
  }

  return { bubble: bubble(), start, end };
}
