/*
 * Draws one radio row with a title and a description running on in the same text. The parent
 * decides which row is `active` and learns of a press through `onPress`.
 */
import { Text } from 'react-native';
import { makeStyles, openSans, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import { Radio } from './Radio';

type ListSelectMainProps = {
  title?: string;
  description?: string;
  active?: boolean;
  /** The mark alone shows the choice; else the row's ground does, too. */
  withRadio?: boolean;
  onPress?: () => void;
};

/** One choice of a list. */
export function ListSelectMain(props: ListSelectMainProps) {
  const { title, description, active = false, withRadio = false, onPress } = props;
  const styles = useStyles();
  // Without `withRadio` the title is bold in each row and the active one gets a different ground.
  // With it the ground stays the same, and the title turns bold only while active.
  return (
    <Press
      style={[styles.row, active && !withRadio && styles.active]}
      onPress={onPress}
      role="radio"
      aria-checked={active}
    >
      <Radio active={active} />
      <Text style={styles.text}>
        <Text style={(active || !withRadio) && styles.title}>{title}</Text>
        {description}
      </Text>
    </Press>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 8, minHeight: 44, padding: 8, borderRadius: 4, backgroundColor: c.container },
  active: { backgroundColor: c.card },
  text: { ...text.regular14, flex: 1, color: c.textInactive },
  title: { fontFamily: openSans.bold },
}));
