/*
 * Draws one pressable status row and, when `active`, gives it another background and a check mark.
 * It keeps no state, so the mark moves only when the parent changes `active`.
 */
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { IconCheck } from '../../foundation/icons';
import { makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';

type ListSelectStatusProps = {
  title?: string;
  active?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
};

export function ListSelectStatus(props: ListSelectStatusProps) {
  const { title, active = false, titleStyle, onPress } = props;
  const styles = useStyles();
  // An unchosen row passes `undefined` instead of false, so it carries no selected state at all.
  return (
    <Press
      style={[styles.row, active && styles.active]}
      onPress={onPress}
      aria-selected={active || undefined}
      aria-label={title}
    >
      <Text style={[styles.title, titleStyle]}>{title}</Text>
      {active && <IconCheck width={20} height={20} color="#000000" />}
    </Press>
  );
}

/**
 * `flex: 1` gives the title the free width, which keeps the check at the end of the row.
 */
const useStyles = makeStyles((c, text) => ({
  row: {
    ...row,
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: c.container,
  },
  active: { backgroundColor: c.containerMilky },
  title: { ...text.regular14, flex: 1 },
}));
