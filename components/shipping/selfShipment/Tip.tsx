/*
 * Wraps its children in a tooltip that opens when the tour stands at one of the given places. A
 * place is a pair of tour name and step, with steps counted from 1, so step 2 reads `tips[1]`.
 * Moving on, skipping and finishing are all passed back to `tours`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeStyles } from '../../../foundation/theme';
import { TooltipWalkthrough } from '../../walkthrough/TooltipWalkthrough';
import { TOURS, type TipPlace } from './tours';
import type { SelfShipmentTours } from './useWalkthroughSelfShipment';

type TipProps = {
  tours: SelfShipmentTours;
  /** The tips that explain the children. */
  at: readonly TipPlace[];
  children?: ReactNode;
};

export function Tip({ tours, at, children }: TipProps) {
  const styles = useStyles();
  // Falls back to the first place when none is active, so the closed tooltip still has its texts.
  const place = at.find(tours.isAt) ?? at[0];
  // With an empty `at` there is nothing to explain, and the children are drawn unwrapped.
  if (!place) return children;
  const [tour, step] = place;
  const tips: readonly { title: string; description: string }[] = TOURS[tour].tips;
  const isLast = step === tips.length;
  // A tour of one tip gets no count and no skipping; closing it is what moves the tour on.
  const isSingle = tips.length === 1;
  return (
    <View style={styles.place}>
      <TooltipWalkthrough
        visible={tours.isAt(place)}
        {...tips[step - 1]}
        {...(isSingle
          ? { onClose: tours.onNext }
          : {
              currentStep: step,
              maxStep: tips.length,
              // The choice of a method ends with a choice, not with "Selesai".
              end: isLast && tour !== 'method',
              onSkip: isLast ? undefined : tours.onSkip,
              onNext: tours.onNext,
              onDone: tours.onNext,
            })}
      >
        <View style={styles.room}>{children}</View>
      </TooltipWalkthrough>
    </View>
  );
}

/**
 * The margin of -8 and the padding of 8 cancel out, so they have to change together.
 */
const useStyles = makeStyles((c) => ({
  // The light around what is explained takes no room of its own.
  place: { margin: -8 },
  room: { padding: 8, borderRadius: 8, backgroundColor: c.container },
}));
