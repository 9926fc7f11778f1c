/*
 * Draws a toast card with a message and a close button. Only 'success' and 'error' bring an icon;
 * with another type, or none, the message starts at the edge.
 */
import { StyleSheet, Text, View } from 'react-native';
import {
  IconCheckCircleGreen,
  IconCloseCircleRed,
  IconCloseX,
} from '../../foundation/icons/common';
import { floating, openSans, palettes, row } from '../../foundation/theme';
import { ButtonIcon } from '../buttons/ButtonIcon';

type ToastGeneralProps = { message?: string; type?: string; onHide?: () => void };

export function ToastGeneral({ message, type, onHide }: ToastGeneralProps) {
  return (
    <View style={styles.card}>
      {type === 'success' && <IconCheckCircleGreen width={40} height={40} />}
      {type === 'error' && <IconCloseCircleRed />}
      <Text style={styles.message}>{message}</Text>
      <ButtonIcon icon={<IconCloseX />} onPress={onHide} label="Tutup" />
    </View>
  );
}

/**
 * The styles are made once, when the module loads, so the card keeps the default palette and
 * follows no later change of theme.
 */
const c = palettes.default;

const styles = StyleSheet.create({
  card: { ...row, ...floating(c), gap: 12, width: '90%', padding: 12, borderRadius: 8 },
  message: { flex: 1, fontFamily: openSans.medium, fontSize: 14, color: c.text },
});
