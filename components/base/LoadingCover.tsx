import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { makeStyles, useColors } from '../../foundation/theme';

/** Hides the content beside it while that loads. The header and its way back stay free. */
export function LoadingCover() {
  const styles = useStyles();
  const { secondary } = useColors();
  return (
    <View style={styles.cover}>
      <ActivityIndicator size="large" color={secondary} aria-label="Memuat" />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: c.background,
  },
}));
