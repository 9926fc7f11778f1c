/*
 * Draws a checkbox row with its tick and title. It holds no state, so the tick changes only when
 * the parent answers the press with a new `isOn`.
 */
import { Text, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import { Tick } from '../base/Tick';

type TickOptionProps = {
  title: string;
  isOn: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** One of several options that may be ticked together. Its whole row takes the press. */
export function TickOption({ title, isOn, onPress, style }: TickOptionProps) {
  const styles = useStyles();
  return (
    <Press
      role="checkbox"
      aria-checked={isOn}
      aria-label={title}
      style={[styles.row, style]}
      onPress={onPress}
    >
      <Tick isOn={isOn} />
      <Text style={styles.text}>{title}</Text>
    </Press>
  );
}

/**
 * The title takes the free width and wraps there; the minimum height keeps a one-line row easy to
 * hit.
 */
const useStyles = makeStyles((_, text) => ({
  row: { ...row, gap: 12, minHeight: 44 },
  text: { ...text.regular14, flex: 1 },
}));
