import type { Ref } from 'react';
import { View, type HostInstance } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { RadioButton } from '../choices/RadioButton';
import { Field } from '../fields/Field';

type RadioFieldProps = {
  ref?: Ref<HostInstance>;
  label?: string;
  /** The options by their values. */
  options: readonly (readonly [value: number, label: string])[];
  value: number;
  message?: string;
  onChange: (value: number) => void;
};

/** A required choice between few options, two in a row. */
export function RadioField({ ref, label, options, value, message, onChange }: RadioFieldProps) {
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
            customStyles={[styles.option, Boolean(message) && styles.wrong]}
          />
        ))}
      </View>
    </Field>
  );
}

const useStyles = makeStyles((c) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  option: { flexGrow: 1, minWidth: '40%' },
  wrong: { borderColor: c.danger },
}));
