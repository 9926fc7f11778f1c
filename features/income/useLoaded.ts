import { useEffect, useEffectEvent, useState } from 'react';
import { answerTo, type Ask } from '../../core/state/answerTo';
import { loadGuard } from '../../core/state/loadGuard';
import { getErrorMessage, readable } from '../../foundation/errors';

type Loaded<Value> = { value?: Value; isLoading: boolean; failure?: string };

/** What a request answers: asked for with the screen, and again by `reload`. A failure keeps it. */
export function useLoaded<Value>(
  ask: Ask<undefined, [Value, ...unknown[]]>,
  onLoaded?: (value: Value) => void,
) {
  const [loaded, setLoaded] = useState<Loaded<Value>>({ isLoading: true });
  const [guard] = useState(loadGuard);

  /** Gives the new value, nothing when there is none. */
  async function reload(): Promise<Value | undefined> {
    const isNewest = guard.begin();
    setLoaded(({ value }) => ({ value, isLoading: true }));
    const answer = await answerTo(ask, undefined);
    if (!isNewest()) return undefined;
    if (!answer?.ok) {
      const failure = answer && readable(getErrorMessage(answer.cause));
      setLoaded(({ value }) => ({ value, isLoading: false, failure }));
      return undefined;
    }
    const [value] = answer.values;
    setLoaded({ value, isLoading: false });
    onLoaded?.(value);
    return value;
  }

  const begin = useEffectEvent(reload);
  useEffect(() => {
    const start = async () => begin();
    void start();
  }, []);
  return { ...loaded, reload };
}
