import type { ReactNode } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { fonts, normalize, palettes, row } from '../../foundation/theme';

type TopSnackbarProps = {
  /** How far the banner is moved down; its parent animates it. The text "0" hides it. */
  translation?: number | string | Animated.Value;
  icon?: ReactNode;
  message?: string;
};

const OUT_OF_SIGHT = -1000;

/** The red banner at the top of a sheet. */
export function TopSnackbar({ translation = 0, icon, message = '' }: TopSnackbarProps) {
  const translateY = translation === '0' ? OUT_OF_SIGHT : translation;
  return (
    <Animated.View style={[styles.block, { transform: [{ translateY }] }]}>
      <View role="alert" style={styles.box}>
        {/* Without an icon the message stays where it is with one. */}
        <View style={styles.icon}>{icon}</View>
        <Text style={styles.message}>{message}</Text>
      </View>
    </Animated.View>
  );
}

const c = palettes.default;

const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    pointerEvents: 'box-none',
  },
  box: {
    ...row,
    gap: 8,
    marginTop: normalize(80, 'height'),
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: c.danger,
    backgroundColor: c.errorAccent,
  },
  icon: { minWidth: 24 },
  message: { flex: 1, ...fonts.mdMediumU, color: c.text },
});
