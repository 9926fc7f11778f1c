import { useState } from 'react';
import type { Outcome } from '../../../core/state/send';

/** What follows a save: the product list, or the form for another product. */
export type Next = 'list' | 'another';

/** Only a success has `next`. */
type Result = { title: string; next?: Next };

/** The messages about the form's requests, one at a time. */
export function useResult() {
  const [result, setResult] = useState<Result>();
  return {
    result,
    /** A failure never takes the place of what the seller is reading, least of all of a success. */
    report(outcome: Outcome) {
      if (outcome.ok || outcome.end === 'outdated' || outcome.isAway) return;
      setResult((now) => now ?? { title: outcome.message });
    },
    succeed: (title: string, next: Next) => setResult({ title, next }),
    close: () => setResult(undefined),
  };
}
