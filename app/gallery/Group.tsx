/*
 * Puts a title above its children, 12 apart, and leaves 32 below, so that groups stacked by a
 * section stay visibly separate without spacing of their own.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { fonts, makeStyles } from '../../foundation/theme';

/** The states of one component, under its name. */
export function Group({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.group}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  group: { gap: 12, marginBottom: 32 },
  title: { ...fonts.MBoldU, color: c.primary },
}));
