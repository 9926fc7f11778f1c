import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { loadGuard } from '../../../../core/state/loadGuard';
import { lacksSuccess } from '../../../../core/state/refusals';
import { ask } from '../../../../core/state/send';
import { after } from '../../../../foundation/wait';
import { PRODUCT } from '../../../../services/product';
import type { CategoryRecommendation } from '../../../../services/types/product';

const SHORTEST = 5;
/** As long as a pause in typing. */
const PAUSE_MS = 1000;

type Found = { categories: CategoryRecommendation[]; isLoading: boolean };

/**
 * The categories that fit a product's name: asked for in a pause of typing, and at once for another
 * type of product. A name that gets too short leaves the last ones.
 */
export function useRecommendedCategory(name: string, type: '1' | '2') {
  const [found, setFound] = useState<Found>({ categories: [], isLoading: false });
  const [guard] = useState(loadGuard);
  const lastType = useRef<string>(undefined);

  const find = useEffectEvent(async () => {
    const isCurrent = guard.begin();
    setFound({ categories: [], isLoading: true });
    const answer = await ask(() => PRODUCT.recommendedCat(name, type), lacksSuccess);
    if (!isCurrent()) return;
    setFound({ categories: (answer.ok && answer.reply.data) || [], isLoading: false });
  });
  useEffect(() => {
    const isTyping = lastType.current === type;
    lastType.current = type;
    if (name.length < SHORTEST) return undefined;
    return after(isTyping ? PAUSE_MS : 0, () => void find());
  }, [name, type]);

  return found;
}
