import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconInfoBig } from '../../foundation/icons';
import { palettes } from '../../foundation/theme';

type NoticeBoxProps = {
  withoutIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The warning-tinted box with the large info icon. */
export function NoticeBox({ withoutIcon = false, style, children }: NoticeBoxProps) {
  return (
    <View style={[styles.box, style]}>
      {!withoutIcon && <IconInfoBig />}
      <View style={styles.column}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: palettes.default.warningAccent,
  },
  column: { flex: 1 },
});
