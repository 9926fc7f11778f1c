/*
 * Draws the toast for a lost connection, with a button that looks at the network again and a
 * spinner in its place meanwhile. `check` goes from 'none' to 'running' with a press; an answer
 * makes it 'answered', which the effect turns back into 'none' a second later.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { palettes } from '../../foundation/theme';
import { checkNetwork } from '../../platform/reporting/network';
import { ButtonText } from '../buttons/ButtonText';
import { networkToast } from './networkToast';

const { secondary } = palettes.default;

/** Whoever watches the connection hides this toast; a check only makes the phone look again. */
export function ToastNetInfoOffline({ message }: { message?: string }) {
  const [check, setCheck] = useState<'none' | 'running' | 'answered'>('none');
  useEffect(() => {
    if (check !== 'answered') return undefined;
    const timer = setTimeout(() => setCheck('none'), 1000);
    // A toast that is hidden within that second takes its timer with it, so no state is set after
    // it has gone.
    return () => clearTimeout(timer);
  }, [check]);
  const retry = () => {
    setCheck('running');
    // A check that rejects skips 'answered': the button is back without the wait.
    checkNetwork().then(
      () => setCheck('answered'),
      () => setCheck('none'),
    );
  };
  return (
    <View style={[networkToast.box, networkToast.offline]}>
      <Text style={networkToast.message}>{message}</Text>
      {check === 'none' ? (
        <ButtonText title="Coba Lagi" onPress={retry} />
      ) : (
        <ActivityIndicator size="small" color={secondary} />
      )}
    </View>
  );
}
