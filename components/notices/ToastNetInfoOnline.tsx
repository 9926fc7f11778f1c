/*
 * Draws the toast for a connection that is back: its message, and a cross that calls `onDestroy`,
 * as the toast keeps no state and can't hide itself.
 */
import { Text, View } from 'react-native';
import { IconClose } from '../../foundation/icons/common';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { networkToast } from './networkToast';

type ToastNetInfoOnlineProps = { message?: string; onDestroy?: () => void };

export function ToastNetInfoOnline({ message, onDestroy }: ToastNetInfoOnlineProps) {
  return (
    <View style={[networkToast.box, networkToast.online]}>
      <Text style={networkToast.message}>{message}</Text>
      <ButtonIcon icon={<IconClose width={10} height={10} />} onPress={onDestroy} label="Tutup" />
    </View>
  );
}
