/*
 * Draws a required field as a wrapping row of radio buttons. The parent holds the choice: a press
 * only reports the option's value through `onChange`, and the mark moves once `value` comes back
 * changed.
 */
import { View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { RadioButton } from '../choices/RadioButton';
import { Field, type FieldProps } from '../fields/Field';

type RadioFieldProps<Value> = Pick<FieldProps, 'ref' | 'label'> & {
  /** The options by their values. */
  options: readonly (readonly [value: Value, label: string])[];
  /** Each as wide as its text needs, not half of the row. */
  isFitted?: boolean;
  value: Value | null;
  /**
   * Also turns on each button's error state and red border; undefined or empty, the buttons look
   * normal.
   */
  message?: string;
  onChange: (value: Value) => void;
};

/** A required choice between few options. */
export function RadioField<Value extends number | string>(props: RadioFieldProps<Value>) {
  const { ref, label, options, isFitted = false, value, message, onChange } = props;
  const styles = useStyles();
  return (
    <Field ref={ref} label={label} tags={['Wajib']} error={message} hasErrorIcon>
      <View style={styles.row} role="radiogroup" aria-label={label}>
        {options.map(([option, text]) => (
          <RadioButton
            key={option}
            label={text}
            active={option === value}
            isError={Boolean(message)}
            onPress={() => onChange(option)}
            customStyles={[
              styles.option,
              isFitted && styles.fitted,
              Boolean(message) && styles.wrong,
            ]}
          />
        ))}
      </View>
    </Field>
  );
}

/**
 * At a basis of 40% two options share a line, as a third would need 120%. Growing fills the rest,
 * so the last of three takes a whole line. `fitted` comes later in the style array and so replaces
 * that basis.
 */
const useStyles = makeStyles((c) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  option: { flexGrow: 1, flexBasis: '40%' },
  fitted: { flexBasis: 'auto' },
  wrong: { borderColor: c.danger },
}));
