import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconCheckboxActive } from '../../foundation/icons/drawn';
import { openPrivacyPolicy, openTerms } from '../../foundation/outsideLinks';
import { centred, makeStyles, openSans } from '../../foundation/theme';
import { Press } from '../base/Press';
import { TextLink } from '../base/TextLink';

type CheckboxProps = {
  value?: boolean;
  onChangeValue?: (value: boolean) => void;
  disabled?: boolean;
  error?: boolean;
  /** Without one the consent sentence shows. */
  label?: ReactNode;
  /** What a screen reader calls it where the label is no text. */
  name?: string;
  /** The consent names the terms too. */
  isTNC?: boolean;
  style?: StyleProp<ViewStyle>;
};

const CONSENT = 'Saya sudah membaca dan menyetujui';

/** A tick box beside its label. Only the box takes the press: the consent holds links. */
export function Checkbox(props: CheckboxProps) {
  const { value = false, onChangeValue, disabled = false, error = false, label } = props;
  const styles = useStyles();
  return (
    <View style={[styles.row, props.style]}>
      <Press
        style={styles.area}
        onPress={() => onChangeValue?.(!value)}
        disabled={disabled}
        role="checkbox"
        aria-checked={value}
        aria-label={props.name ?? (typeof label === 'string' ? label : CONSENT)}
      >
        {value ? (
          <IconCheckboxActive />
        ) : (
          <View style={[styles.box, error && styles.wrong, disabled && styles.faint]} />
        )}
      </Press>
      <View style={styles.label}>
        {label ? (
          typeof label === 'string' ? (
            <Text style={styles.text}>{label}</Text>
          ) : (
            label
          )
        ) : (
          <Consent hasTerms={props.isTNC} />
        )}
      </View>
    </View>
  );
}

function Consent({ hasTerms = false }: { hasTerms?: boolean }) {
  const styles = useStyles();
  return (
    <Text style={styles.text}>
      {`${CONSENT} `}
      {hasTerms && (
        <>
          <TextLink style={styles.link} onPress={openTerms}>
            Syarat dan Ketentuan
          </TextLink>
          {' serta '}
        </>
      )}
      <TextLink style={styles.link} onPress={openPrivacyPolicy}>
        Kebijakan Privasi
      </TextLink>
      {hasTerms ? ' yang berlaku.' : ' '}
    </Text>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row' },
  // The box is level with the first line, its press area reaches around it.
  area: { ...centred, width: 44, height: 44, margin: -12 },
  box: { width: 20, height: 20, borderWidth: 1, borderRadius: 4, borderColor: c.textPlaceholder },
  wrong: { borderColor: c.danger },
  faint: { opacity: 0.3 },
  label: { flex: 1, marginLeft: 10 },
  text: { ...text.regular14, lineHeight: 21 },
  link: { fontFamily: openSans.bold, color: c.secondary },
}));
