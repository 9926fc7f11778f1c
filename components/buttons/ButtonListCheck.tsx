/*
 * Draws one row of a list of choices, with a checkmark at the right end while `active` is true.
 * The caller keeps the selection and changes it in `onPress`.
 */
import { Text } from 'react-native';
import { IconCheckmark } from '../../foundation/icons';
import { makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';

type ButtonListCheckProps = { title?: string; active?: boolean; onPress?: () => void };

/**
 * `active || undefined` leaves `aria-selected` unset on an inactive row instead of passing false.
 */
export function ButtonListCheck({ title, active = false, onPress }: ButtonListCheckProps) {
  const styles = useStyles();
  return (
    <Press
      style={styles.row}
      onPress={onPress}
      aria-selected={active || undefined}
      aria-label={title}
    >
      <Text style={styles.title}>{title}</Text>
      {active && <IconCheckmark />}
    </Press>
  );
}

const useStyles = makeStyles((_, text) => ({
  row: { ...row, minHeight: 44, paddingVertical: 8 },
  title: { ...text.regular14, flex: 1 },
}));
