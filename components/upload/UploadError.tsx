import { Text } from 'react-native';
import { makeStyles, openSans } from '../../foundation/theme';

/** A line about a file that can't be used. */
export function UploadError({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <Text style={styles.error} aria-live="polite">
      {children}
    </Text>
  );
}

const useStyles = makeStyles((c) => ({
  error: { fontFamily: openSans.regular, fontSize: 12, color: c.textError },
}));
