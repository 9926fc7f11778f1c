import { Text } from 'react-native';
import { Press } from '../../../components/base/Press';
import { makeStyles } from '../../../foundation/theme';

/** In place of a list that failed to load. A press anywhere on it loads again. */
export function LoadError({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  return (
    <Press style={styles.view} onPress={onPress} aria-label="Internal Server Error, Coba Lagi">
      <Text style={styles.title}>Internal Server Error</Text>
      <Text style={styles.again}>Coba Lagi</Text>
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  view: { alignItems: 'center', gap: 8, padding: 24 },
  title: text.regular14,
  again: { ...text.bold14, color: c.secondary },
}));
