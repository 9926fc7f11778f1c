import { StyleSheet, View } from 'react-native';
import { centred, makeStyles } from '../../foundation/theme';
import { Spinner } from './Spinner';

type LoadingCoverProps = {
  /** Only darkens the content, which keeps its place. */
  isDark?: boolean;
};

/** Hides the content beside it while that loads. The header and its way back stay free. */
export function LoadingCover({ isDark = false }: LoadingCoverProps) {
  const styles = useStyles();
  return (
    <View style={[styles.cover, isDark && styles.dark]}>
      <Spinner size={isDark ? 60 : 'large'} aria-label="Memuat" />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  cover: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: c.background },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
}));
