import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { IconInfoBig } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';

type NoticeBoxProps = {
  withoutIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The warning-tinted box with the large info icon. */
export function NoticeBox({ withoutIcon = false, style, children }: NoticeBoxProps) {
  const styles = useStyles();
  return (
    <View style={[styles.box, style]}>
      {!withoutIcon && <IconInfoBig />}
      <View style={styles.column}>{children}</View>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: c.warningAccent,
  },
  column: { flex: 1 },
}));
