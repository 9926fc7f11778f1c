import type { ReactNode } from 'react';
import { View } from 'react-native';
import { IconWarningBlue } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';

/** The light blue box with a broad left edge: what the seller should know about shipping costs. */
export function NoteBox({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <IconWarningBlue width={24} height={24} />
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderLeftWidth: 4,
    borderRadius: 4,
    borderColor: c.blue,
    backgroundColor: c.lightBlue,
  },
  texts: { flex: 1 },
}));
