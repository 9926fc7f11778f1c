/*
 * Lists the corrections it is given, in their order, each with its title above the old and the new
 * value. It neither compares nor filters: whoever builds the list decides what counts as a change.
 */
import { View } from 'react-native';
import { IconArrowRight } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { VornaText } from '../../kit';
import type { Correction } from './revisedFields';

/** What the revision changes: each value as it is and as it will be. */
export function RevisionSummary({ corrections }: { corrections: readonly Correction[] }) {
  // An old value that was empty appears as "-", so the arrow always has something at its left.
  const styles = useStyles();
  return (
    <View style={styles.list}>
      {corrections.map(({ key, title, before, after }) => (
        <View key={key} style={styles.correction}>
          <VornaText variant="BodySmallSemibold">{title}</VornaText>
          <View style={styles.row}>
            <VornaText variant="BodySmallRegular" style={[styles.value, styles.before]}>
              {before || '-'}
            </VornaText>
            <IconArrowRight width={16} height={16} />
            <VornaText variant="BodySmallRegular" style={[styles.value, styles.after]}>
              {after}
            </VornaText>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Both values take `flex: 1`, so the arrows of all rows stand in one line below each other.
 */
const useStyles = makeStyles((c) => ({
  list: { gap: 16 },
  correction: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { flex: 1 },
  before: { color: c.textInactive },
  after: { fontStyle: 'italic' },
}));
