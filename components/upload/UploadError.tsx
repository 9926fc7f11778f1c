import { Text } from 'react-native';
import { makeStyles } from '../../foundation/theme';

/** A line about a file that can't be used. */
export function UploadError({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <Text style={styles.error} aria-live="polite">
      {children}
    </Text>
  );
}

const useStyles = makeStyles((c, text) => ({
  error: { ...text.regular12, color: c.textError },
}));
