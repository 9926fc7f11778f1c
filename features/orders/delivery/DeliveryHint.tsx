import type { ReactNode } from 'react';
import { TourStop } from '../../../components/walkthrough/TourStop';
import type { HintName } from './hints';

const PAUSE = 250;

/** A part of the order detail that `DeliveryHints` may explain. */
export function DeliveryHint({ name, children }: { name: HintName; children: ReactNode }) {
  return (
    <TourStop at={name} pause={PAUSE}>
      {children}
    </TourStop>
  );
}
