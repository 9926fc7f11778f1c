/*
 * Draws a required choice of one number as radio buttons, in rows that the caller lays out. The
 * choice is held outside: a press only reports its number through onChange, and the button whose
 * value equals the given one is active. Rows of one or two buttons share the width equally, while
 * in longer ones each button grows from the size of its content.
 */
import type { Ref } from 'react';
import { View, type HostInstance } from 'react-native';
import { RadioButton } from '../../../components/choices/RadioButton';
import { Field } from '../../../components/fields/Field';
import { makeStyles } from '../../../foundation/theme';

type RadiosProps = {
  ref?: Ref<HostInstance>;
  title: string;
  /** Row by row. */
  options: readonly (readonly { value: number; label: string }[])[];
  /**
   * Null leaves every button inactive. The comparison is strict, so a text such as '1' would not
   * match the option 1.
   */
  value: number | null;
  onChange: (value: number) => void;
  message?: string;
};

/** A required choice of one. */
export function Radios({ ref, title, options, value: chosen, onChange, message }: RadiosProps) {
  const styles = useStyles();
  return (
    <Field ref={ref} label={title} tags={['Wajib']} error={message}>
      <View style={styles.rows}>
        {options.map((row, index) => (
          <View key={index} style={styles.row}>
            {row.map(({ value, label }) => (
              <RadioButton
                key={value}
                customStyles={row.length > 2 ? styles.asWide : styles.half}
                label={label}
                active={value === chosen}
                onPress={() => onChange(value)}
              />
            ))}
          </View>
        ))}
      </View>
    </Field>
  );
}

const useStyles = makeStyles(() => ({
  rows: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  // Three equal parts of a small phone would break the longest text.
  asWide: { flexGrow: 1 },
}));
