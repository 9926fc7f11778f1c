/*
 * Draws the two toasts about the connection: one for when it is lost, with a button that looks at
 * the network again, and one for when it is back, with a button that closes it. Both get their
 * text from whoever shows them and share the styles at the end. Only the offline toast keeps
 * state: a press takes `check` from 'none' to 'running', and the result of the check leads back to
 * 'none', at once or after a second.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { IconClose } from '../../foundation/icons/common';
import { openSans, palettes, row } from '../../foundation/theme';
import { after } from '../../foundation/wait';
import { QuickPresses } from '../../platform/input/pressPlaces';
import { checkNetwork } from '../../platform/reporting/network';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { ButtonText } from '../buttons/ButtonText';

const c = palettes.default;

/** Whoever watches the connection hides this toast; a check only makes the phone look again. */
export function ToastNetInfoOffline({ message }: { message?: string }) {
  const [check, setCheck] = useState<'none' | 'running' | 'answered'>('none');
  useEffect(() => {
    // Only an answer starts the wait of a second. What `after` returns goes to React as the
    // cleanup of this effect.
    if (check !== 'answered') return undefined;
    return after(1000, () => setCheck('none'));
  }, [check]);
  const retry = () => {
    // The spinner takes the button's place before the check starts, so a second press can't start
    // another.
    setCheck('running');
    // An answer keeps the spinner for a second more, whatever it says; a check that rejects brings
    // the button back at once.
    checkNetwork().then(
      () => setCheck('answered'),
      () => setCheck('none'),
    );
  };
  return (
    <View style={[styles.box, styles.offline]}>
      <Text style={styles.message}>{message}</Text>
      {check === 'none' ? (
        <QuickPresses name="retry">
          <ButtonText title="Coba Lagi" onPress={retry} />
        </QuickPresses>
      ) : (
        <ActivityIndicator size="small" color={c.secondary} />
      )}
    </View>
  );
}

type ToastNetInfoOnlineProps = { message?: string; onDestroy?: () => void };

export function ToastNetInfoOnline({ message, onDestroy }: ToastNetInfoOnlineProps) {
  return (
    <View style={[styles.box, styles.online]}>
      <Text style={styles.message}>{message}</Text>
      <ButtonIcon icon={<IconClose width={10} height={10} />} onPress={onDestroy} label="Tutup" />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...row, gap: 12, maxWidth: '90%', padding: 12, borderWidth: 1, borderRadius: 5 },
  offline: { borderColor: c.danger, backgroundColor: c.containerDanger },
  online: { borderColor: c.success, backgroundColor: c.containerSuccess },
  message: { flex: 1, fontFamily: openSans.regular, fontSize: 14, color: c.text },
});
