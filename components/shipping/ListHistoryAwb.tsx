import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { startsSwipes } from '../presenter/keepTouch';
import { Radio } from './Radio';

type ListHistoryAwbProps = {
  title?: string;
  description?: string;
  /** Where the parcel is now. */
  active?: boolean;
  /** No step follows. */
  end?: boolean;
  /** In place of all steps: the courier knows of none yet. */
  empty?: boolean;
};

/** A step on a parcel's way. */
export function ListHistoryAwb(props: ListHistoryAwbProps) {
  const { title, description, active = false, end = false, empty = false } = props;
  const styles = useStyles();
  return (
    // The steps' own list, not the sheet's content, answers the finger.
    <View style={styles.row} {...startsSwipes}>
      {!empty && (
        <View style={styles.pointer}>
          <Radio active={active} />
          {!end && <View style={[styles.line, active && styles.active]} />}
        </View>
      )}
      <View style={[styles.texts, !end && styles.followed]}>
        <Text style={[styles.title, empty && styles.tag]}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', gap: 8 },
  pointer: { alignItems: 'center' },
  line: { flex: 1, width: 1.5, backgroundColor: c.border },
  active: { backgroundColor: c.secondary },
  texts: { flex: 1, gap: 2 },
  followed: { paddingBottom: 18 },
  title: { ...text.bold12, lineHeight: 18 },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 4,
    color: c.tertiary,
    backgroundColor: c.containerOrange,
  },
  description: { ...text.regular12, lineHeight: 18, color: c.textAshen },
}));
