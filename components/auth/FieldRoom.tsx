import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Keeps a line free under a field, so that the form doesn't move while errors come and go. */
export function FieldRoom({ children }: { children: ReactNode }) {
  return <View style={styles.room}>{children}</View>;
}

const styles = StyleSheet.create({ room: { minHeight: 104, paddingBottom: 8 } });
