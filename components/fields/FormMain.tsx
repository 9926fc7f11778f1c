/*
 * Puts a form's text input into its box, with label, tags and error around it and units, icons and
 * the eye beside it. The value stays with the parent, or with the input when none is given; only
 * focus and the revealed state live here. Focus comes up from `FormInput` and colours the border,
 * while the mask goes down to it. Errors arrive ready-made as texts or flags, since nothing is
 * validated here.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { IconCarretDown, IconEye, IconEyeOff } from '../../foundation/icons/common';
import { makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import { ButtonText } from '../buttons/ButtonText';
import { Field, type FieldTag } from './Field';
import { FormInput } from './FormInput';
import type { FormMainProps } from './FormMain.types';

/**
 * The first two state one rule from either side: the stock must be at least the minimum purchase.
 * The third asks that Aktiva equal Pasiva plus Ekuitas.
 */
const STOCK = 'Stok unit tidak boleh lebih kecil dari Minimum pembelian';
const MINIMUM = 'Minimum pembelian tidak boleh lebih besar dari Stok unit';
const BALANCE = 'Nilai Aktiva harus sama dengan Nilai Pasiva ditambah Nilai Ekuitas';

/**
 * Only one text is shown, so the order ranks the checks: with the stock and minimum flags both
 * set, the stock text appears.
 */
function failedCheck(props: FormMainProps) {
  if (props.customValidationStock) return STOCK;
  if (props.customValidationMin) return MINIMUM;
  return props.customValidationActiva ? BALANCE : undefined;
}

/**
 * `required` shows nothing without `hasSymbol`. The two symbol flags add up: with both set and
 * `required` true, the field carries "Optional" and then "Wajib".
 */
function tags({ hasSymbolOptional, hasSymbol, required }: FormMainProps): FieldTag[] {
  const own: FieldTag[] = hasSymbol ? [required ? 'Wajib' : 'Optional'] : [];
  return hasSymbolOptional ? ['Optional', ...own] : own;
}

/** The labelled text field of every form. The parent keeps its value. */
export function FormMain({ ref, ...props }: FormMainProps) {
  // The eye and the grey look follow `disabled`, not `editable`: a field with only
  // `editable={false}` keeps its eye.
  const { disabled: isNormal = true, secureTextEntry = false, textarea = false, hasUnit } = props;
  const styles = useStyles();
  const [isFocused, setFocused] = useState(false);
  const [isRevealed, setRevealed] = useState(false);
  // A locked field stays masked, whatever its eye showed before.
  const hasEye = secureTextEntry && isNormal;
  // The caller's `onBlur` runs from here alone, as `FormInput` gives its input a handler of its
  // own that ends in this one. For a product price it therefore runs before
  // `handleChangeFocusProp`.
  const changeFocus = (isNowFocused: boolean) => {
    setFocused(isNowFocused);
    if (!isNowFocused) props.onBlur?.();
  };
  // `||` rather than `??`, so an empty `helper` gives way to `message`, and an empty `message` to
  // the failed check.
  const error = props.helper || props.message;
  const check = failedCheck(props);
  // Later styles win: a wrong field keeps its red border while focused. One with a unit shows no
  // focus border at all.
  const frame = [
    styles.box,
    textarea && styles.area,
    hasUnit && styles.withUnit,
    !isNormal && styles.inactive,
    isFocused && !hasUnit && styles.focused,
    Boolean(error || check) && styles.wrong,
  ];
  // `Field` receives all props first, so that the computed tags, label end and error replace the
  // caller's. The room below depends on the check alone and stays even when an error text hides
  // the check's own. The danger icon goes only with an error text.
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
            isMasked={secureTextEntry && !(hasEye && isRevealed)}
            onFocusChange={changeFocus}
          />
          {hasEye && <Eye isMasked={!isRevealed} onPress={() => setRevealed(!isRevealed)} />}
          <Ends {...props} />
        </View>
      </Field>
    </View>
  );
}

/** Shows and hides a masked text. */
function Eye({ isMasked, onPress }: { isMasked: boolean; onPress: () => void }) {
  const styles = useStyles();
  const label = isMasked ? 'Tampilkan teks' : 'Sembunyikan teks';
  return (
    <Press style={styles.end} onPress={onPress} aria-label={label}>
      {isMasked ? <IconEyeOff width={20} height={20} /> : <IconEye width={20} height={20} />}
    </Press>
  );
}

/** What comes after the input. */
function Ends({ hasUnit, changeUnit, units, openUnit, rightUnit, rightIcon }: FormMainProps) {
  const styles = useStyles();
  // `openUnit` is optional, so without it a press on the unit does nothing.
  return (
    <>
      {hasUnit &&
        (changeUnit ? (
          <Press style={styles.end} onPress={() => openUnit?.(true)} aria-label={`Satuan ${units}`}>
            <Text style={styles.units}>{units}</Text>
            <IconCarretDown width={16} height={16} />
          </Press>
        ) : (
          <View style={[styles.end, styles.plainUnit]}>
            <Text style={styles.units}>{units}</Text>
          </View>
        ))}
      {Boolean(rightUnit) && <Unit text={rightUnit} side="right" />}
      {Boolean(rightIcon) && <View style={styles.end}>{rightIcon}</View>}
    </>
  );
}

/** A fixed text at the left or right end of the box. */
function Unit({ text, side }: { text?: string; side: 'left' | 'right' }) {
  const styles = useStyles();
  return (
    <View style={[styles.unit, styles[side]]}>
      <Text style={styles.unitText}>{text}</Text>
    </View>
  );
}

/**
 * `stretch` lets the side texts fill the height of the box, background and dividing line included,
 * and `overflow` clips them at its round corners. The 50% limits keep a long unit from crowding
 * out the input, and `minWidth: 44` keeps a small icon easy to hit.
 */
const useStyles = makeStyles((c, text, card) => ({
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
  end: {
    ...row,
    flexShrink: 0,
    justifyContent: 'center',
    gap: 4,
    maxWidth: '50%',
    minWidth: 44,
    paddingHorizontal: 12,
  },
  // Nothing to press: a narrow field keeps the room for its number.
  plainUnit: { minWidth: 0, paddingLeft: 0 },
  units: { ...text.regular14, flexShrink: 1, color: c.borderDark },
  unit: {
    justifyContent: 'center',
    maxWidth: '50%',
    paddingHorizontal: 12,
    borderColor: c.border,
    backgroundColor: c.card,
  },
  left: { borderRightWidth: 1 },
  right: { borderLeftWidth: 1 },
  unitText: { ...text.regular14, color: c.textInactive },
}));
