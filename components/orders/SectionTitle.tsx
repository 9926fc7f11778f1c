/*
 * Renders a section's title as bold text with the heading role, so that screen readers announce it
 * as one.
 */
import { Text } from 'react-native';
import { makeStyles } from '../../foundation/theme';

export function SectionTitle({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <Text role="heading" style={styles.title}>
      {children}
    </Text>
  );
}

const useStyles = makeStyles((_, text) => ({ title: text.bold14 }));
