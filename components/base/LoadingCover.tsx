import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { centred, makeStyles, useColors } from '../../foundation/theme';

type LoadingCoverProps = {
  /** Only darkens the content, which keeps its place. */
  isDark?: boolean;
};

/** Hides the content beside it while that loads. The header and its way back stay free. */
export function LoadingCover({ isDark = false }: LoadingCoverProps) {
  const styles = useStyles();
  const { secondary } = useColors();
  return (
    <View style={[styles.cover, isDark && styles.dark]}>
      <ActivityIndicator size={isDark ? 60 : 'large'} color={secondary} aria-label="Memuat" />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  cover: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: c.background },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
}));
