import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { showSnackbar } from '../../foundation/notices';

/** `retry` ends once the new try has. */
type Load = { failure: string | undefined; retry: () => Promise<unknown> };

/** Says why something couldn't be loaded, with a button that loads all of it again. */
export function useRetryNotice(loads: readonly Load[], isOff = false) {
  const isFocused = useIsFocused();
  const reason = loads.find(({ failure }) => failure)?.failure;
  const [isRetrying, setRetrying] = useState(false);
  const isShown = isFocused && !isOff && !isRetrying;
  const retry = useEffectEvent(async () => {
    setRetrying(true);
    await Promise.all(loads.map((load) => load.failure && load.retry()));
    setRetrying(false);
  });
  useEffect(() => {
    if (!reason || !isShown) return undefined;
    const action = { text: 'Coba Lagi', onPress: () => void retry(), isRetry: true };
    return showSnackbar({ text: reason, duration: 'indefinite', action });
  }, [reason, isShown]);
}
