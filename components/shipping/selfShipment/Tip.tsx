import type { ReactNode } from 'react';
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
  const place = at.find(tours.isAt) ?? at[0];
  if (!place) return children;
  const [tour, step] = place;
  const tips: readonly { title: string; description: string }[] = TOURS[tour].tips;
  const isLast = step === tips.length;
  const isSingle = tips.length === 1;
  return (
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
      {children}
    </TooltipWalkthrough>
  );
}
