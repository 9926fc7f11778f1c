/*
 * Lists the pickup notes as numbered lines under a heading, either plain or in a box with a
 * warning icon, depending on a feature flag.
 */
import { Text, View } from 'react-native';
import { NoteBox } from '../../../components/shipping/NoteBox';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { IconAlertCircle } from '../../../foundation/icons';
import { getAttentionPickup } from '../../../foundation/orderShipping';
import { makeStyles, useColors } from '../../../foundation/theme';

/** What the postal courier expects of the seller. */
export function AttentionPickup() {
  const { brightOrange } = useColors();
  const styles = useStyles();
  // Built before the flag is looked at, so both forms show the same notes. Each note's text is its
  // key as well, so no two notes may be equal.
  const notes = (
    <View>
      <Text role="heading" style={styles.title}>
        Perhatian
      </Text>
      {getAttentionPickup().map((note, index) => (
        <Text key={note} style={styles.text}>{`${index + 1}. ${note}`}</Text>
      ))}
    </View>
  );
  // With the simplified form on, the notes go without their frame, and the surrounding layout has
  // to give them room.
  if (FEATURE_FLAG.SIMPLIFY_SHIPSUBS) return notes;
  return (
    <NoteBox icon={<IconAlertCircle color={brightOrange} />} style={styles.box}>
      {notes}
    </NoteBox>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: { borderColor: c.brightOrange, backgroundColor: '#FFFCF5' },
  title: { ...text.bold14, color: '#1D2939' },
  text: { ...text.regular12, lineHeight: 18 },
}));
