import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { makeStyles, useColors } from '../../foundation/theme';

/** Darkens a list while it loads; what lies under it keeps its place. */
export function LoadingLayer() {
  const styles = useStyles();
  const { secondary } = useColors();
  return (
    <View style={styles.layer}>
      <ActivityIndicator size={60} color={secondary} aria-label="Memuat" />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
}));
