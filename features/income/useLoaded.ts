import { useState } from 'react';
import { useOnFocus } from '../../core/navigation/useOnFocus';
import { loadGuard } from '../../core/state/loadGuard';
import type { Outcome } from '../../core/state/outcome';
import { readable } from '../../foundation/errors';

type Loaded<Value> = { value?: Value; isLoading: boolean; failure?: string };

/** What a request answers: asked for as the screen comes into view, and by `reload`. A failure keeps it. */
export function useLoaded<Value>(
  ask: (input: object) => Promise<Outcome<Value>>,
  onLoaded?: (value: Value | undefined) => void,
) {
  const [loaded, setLoaded] = useState<Loaded<Value>>({ isLoading: true });
  const [guard] = useState(loadGuard);

  /** Gives the new value, nothing when there is none. */
  async function reload(): Promise<Value | undefined> {
    const isLatest = guard.begin();
    setLoaded(({ value }) => ({ value, isLoading: true }));
    const outcome = await ask({});
    if (!isLatest()) return undefined;
    if (!outcome.ok) {
      setLoaded(({ value }) => ({ value, isLoading: false, failure: readable(outcome.message) }));
      return undefined;
    }
    const { data: value } = outcome.reply;
    setLoaded({ value, isLoading: false });
    onLoaded?.(value);
    return value;
  }

  useOnFocus(() => void reload());
  return { ...loaded, reload };
}
