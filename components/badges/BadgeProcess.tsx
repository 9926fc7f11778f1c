/*
 * Stacks a title and whatever children it is given in one card; the callers bring the rest.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';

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

/**
 * `card` is spread first, so that the padding, corners and background named after it win over its
 * own.
 */
const useStyles = makeStyles((c, text, card) => ({
  box: { ...card, gap: 4, padding: 12, borderRadius: 5, backgroundColor: c.containerPurple },
  title: { ...text.bold14, color: c.primary },
}));
