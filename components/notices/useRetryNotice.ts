import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { hideSnackbar, showSnackbar } from '../../foundation/notices';

type Load = { failure: string | undefined; retry: () => void };

/** Says why something couldn't be loaded, with a button that loads all of it again. */
export function useRetryNotice(loads: readonly Load[], isOff = false) {
  const isFocused = useIsFocused();
  const reason = loads.find(({ failure }) => failure)?.failure;
  const retry = useEffectEvent(() => {
    for (const load of loads) if (load.failure) load.retry();
  });
  useEffect(() => {
    if (!reason || isOff || !isFocused) return undefined;
    const action = { text: 'Coba Lagi', onPress: () => retry() };
    showSnackbar({ text: reason, duration: 'indefinite', action });
    return () => hideSnackbar(reason);
  }, [reason, isOff, isFocused]);
}
