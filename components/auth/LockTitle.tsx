/*
 * Draws a lock on a round plate above a centred heading, with an optional note below.
 */
import { Text, View } from 'react-native';
import { IconLock } from '../../foundation/icons/common';
import { disc, makeStyles } from '../../foundation/theme';

/** The head of the screens that set a password. */
export function LockTitle({ title, note }: { title: string; note?: string }) {
  const styles = useStyles();
  // Only undefined leaves the note out: an empty string still gets its Text and the gap of 8 above
  // it.
  return (
    <View style={styles.box}>
      <View style={styles.plate}>
        <IconLock width={32} height={32} color={styles.lock.color} />
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {note !== undefined && <Text style={styles.note}>{note}</Text>}
    </View>
  );
}

/**
 * lock is not applied as a style; it only carries the theme's colour to the icon's color prop.
 */
const useStyles = makeStyles((c, text) => ({
  box: { alignItems: 'center', gap: 8 },
  plate: { ...disc(64), marginBottom: 4, backgroundColor: c.containerMilky },
  lock: { color: c.secondary },
  title: { ...text.bold20, textAlign: 'center' },
  note: { ...text.regular14, lineHeight: 21, textAlign: 'center' },
}));
