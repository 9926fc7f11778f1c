/*
 * Draws a framed radio row that works as a toggle: a press reports the opposite of `value`, so
 * pressing a chosen row reports false. The row changes only when the parent passes the new `value`
 * back.
 */
import { Text } from 'react-native';
import { IconRadio, IconRadioInactive } from '../../foundation/icons';
import { makeStyles, row } from '../../foundation/theme';
import { Gap } from '../base/Gap';
import { Press } from '../base/Press';

type RadioMenuProps = { value?: boolean; label?: string; onChange?: (value: boolean) => void };

export function RadioMenu({ value = false, label, onChange }: RadioMenuProps) {
  const styles = useStyles();
  return (
    <Press
      style={[styles.card, value && styles.chosen]}
      onPress={() => onChange?.(!value)}
      role="radio"
      aria-checked={value}
      aria-label={label}
    >
      {value ? <IconRadio style={styles.ring} /> : <IconRadioInactive style={styles.ring} />}
      <Gap horizontal={8} />
      <Text style={styles.label}>{label}</Text>
    </Press>
  );
}

/**
 * `borderColor` has to follow the spread of `card` to replace a colour set there. The ring may not
 * shrink and the label may, so a long label gives way first.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, ...row, minHeight: 46, padding: 12, borderRadius: 5, borderColor: c.secondary },
  chosen: { backgroundColor: c.containerMilky },
  ring: { flexShrink: 0 },
  label: { ...text.regular14, flexShrink: 1, color: c.secondary },
}));
