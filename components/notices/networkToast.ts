/*
 * Holds the styles of the offline and online toasts: `box` is the frame, `offline` or `online`
 * lies over it with the colours, and `message` fills the width that the button or spinner leaves.
 */
import { StyleSheet } from 'react-native';
import { openSans, palettes } from '../../foundation/theme';

const c = palettes.default;

/** The look of the two toasts about the connection. */
export const networkToast = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    maxWidth: '90%',
    padding: 12,
    borderWidth: 1,
    borderRadius: 5,
  },
  offline: { borderColor: c.danger, backgroundColor: c.containerDanger },
  online: { borderColor: c.success, backgroundColor: c.containerSuccess },
  message: { flex: 1, fontFamily: openSans.regular, fontSize: 14, color: c.text },
});
