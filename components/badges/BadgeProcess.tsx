import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles, openSans } from '../../foundation/theme';

type BadgeProcessProps = { title?: string; children?: ReactNode };

/** The tinted box about something under way. */
export function BadgeProcess({ title, children }: BadgeProcessProps) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  box: {
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: c.border,
    backgroundColor: c.containerPurple,
  },
  title: { fontFamily: openSans.bold, fontSize: 14, color: c.primary },
}));
