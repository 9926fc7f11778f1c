import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles } from '../../../../foundation/theme';

/** A part of the product form, on white. What is in it stands apart. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  section: { gap: 16, padding: 16, backgroundColor: c.container },
  title: text.bold16,
}));
