import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { IconInfoBig } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';

type NoticeBoxProps = {
  /** The large info icon when left out, none for null. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A warning-tinted box with an icon beside its text. */
export function NoticeBox({ icon, style, children }: NoticeBoxProps) {
  const styles = useStyles();
  return (
    <View style={[styles.box, style]}>
      {icon === undefined ? <IconInfoBig /> : icon}
      <View style={styles.column}>{children}</View>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: c.warningAccent,
  },
  column: { flex: 1 },
}));
