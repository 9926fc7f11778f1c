/*
 * Draws one equal segment per step and the count beside them. It keeps no state: a press hands an
 * index to `onStepperChange`, and the bar changes once the parent passes a new `current`.
 */
import { Text, View } from 'react-native';
import { makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';

type StepperProps = {
  /** The present step, from 0. */
  current?: number;
  length?: number;
  /** Only shows how far one has come. */
  disabled?: boolean;
  /**
   * Gets the index from 0, though labels count from 1: "Langkah 2" gives 1. The present step's
   * segment is disabled and never calls it.
   */
  onStepperChange?: (index: number) => void;
};

/** How far one has come: a bar of steps and "2 dari 4". */
export function Stepper(props: StepperProps) {
  const { current = 0, length = 0, disabled = false, onStepperChange } = props;
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.bar}>
        {Array.from({ length }, (_, index) => (
          <Press
            key={index}
            style={styles.segment}
            onPress={() => onStepperChange?.(index)}
            disabled={disabled || index === current}
            aria-label={`Langkah ${index + 1}`}
            aria-selected={index === current}
          >
            <View style={[styles.line, index <= current && styles.done]} />
          </Press>
        ))}
      </View>
      <Text style={styles.count}>{`${current + 1} dari ${length}`}</Text>
    </View>
  );
}

/**
 * The segment, 44 high, is the press area around a line of only 6. `done` follows `line` in the
 * style array, so its colour wins.
 */
const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 12 },
  bar: { flex: 1, flexDirection: 'row', gap: 4 },
  segment: { flex: 1, justifyContent: 'center', height: 44 },
  line: { height: 6, borderRadius: 3, backgroundColor: c.border },
  done: { backgroundColor: c.secondary },
  count: text.regular12,
}));
