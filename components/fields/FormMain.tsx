import { useState } from 'react';
import { View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { ButtonText } from '../buttons/ButtonText';
import { Field, type FieldTag } from './Field';
import { Ends, Eye, Unit } from './FormEnds';
import { FormInput } from './FormInput';
import type { FormMainProps } from './FormMain.types';

const STOCK = 'Stok unit tidak boleh lebih kecil dari Minimum pembelian';
const MINIMUM = 'Minimum pembelian tidak boleh lebih besar dari Stok unit';
const BALANCE = 'Nilai Aktiva harus sama dengan Nilai Pasiva ditambah Nilai Ekuitas';

function failedCheck(props: FormMainProps) {
  if (props.customValidationStock) return STOCK;
  if (props.customValidationMin) return MINIMUM;
  return props.customValidationActiva ? BALANCE : undefined;
}

function tags({ hasSymbolOptional, hasSymbol, required }: FormMainProps): FieldTag[] {
  const own: FieldTag[] = hasSymbol ? [required ? 'Wajib' : 'Optional'] : [];
  return hasSymbolOptional ? ['Optional', ...own] : own;
}

/** The labelled text field of every form. The parent keeps its value. */
export function FormMain({ ref, ...props }: FormMainProps) {
  const { disabled: isNormal = true, secureTextEntry = false, textarea = false, hasUnit } = props;
  const styles = useStyles();
  const [isFocused, setFocused] = useState(false);
  const [isRevealed, setRevealed] = useState(false);
  const changeFocus = (isNowFocused: boolean) => {
    setFocused(isNowFocused);
    if (!isNowFocused) props.onBlur?.();
  };
  const error = props.helper || props.message;
  const check = failedCheck(props);
  const frame = [
    styles.box,
    textarea && styles.area,
    hasUnit && styles.withUnit,
    !isNormal && styles.inactive,
    isFocused && !hasUnit && styles.focused,
    Boolean(error || check) && styles.wrong,
  ];
  return (
    <View style={check !== undefined && styles.roomBelow}>
      <Field
        {...props}
        ref={ref}
        tags={tags(props)}
        labelEnd={
          props.hasLabelAction ? (
            <ButtonText title="Tutup" style={styles.close} onPress={props.onLabelActionPress} />
          ) : (
            props.labelEnd
          )
        }
        error={error || check}
        hasErrorIcon={Boolean(error)}
      >
        <View style={frame}>
          {(props.input === 'phone' || Boolean(props.leftUnit)) && (
            <Unit text={props.leftUnit || '+62'} side="left" />
          )}
          <FormInput
            {...props}
            isMasked={secureTextEntry && !isRevealed}
            onFocusChange={changeFocus}
          />
          {secureTextEntry && (
            <Eye isMasked={!isRevealed} onPress={() => setRevealed(!isRevealed)} />
          )}
          <Ends {...props} />
        </View>
      </Field>
    </View>
  );
}

const useStyles = makeStyles((c, _text, card) => ({
  box: {
    ...card,
    flexDirection: 'row',
    alignItems: 'stretch',
    overflow: 'hidden',
    minHeight: 46,
    borderRadius: 5,
  },
  area: { height: 100 },
  withUnit: { minHeight: 50 },
  inactive: { backgroundColor: c.containerInactive },
  focused: { borderColor: c.text },
  wrong: { borderColor: c.danger },
  roomBelow: { marginBottom: 20 },
  close: { color: c.danger },
}));
