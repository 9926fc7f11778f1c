import { Text, View } from 'react-native';
import { IconCheckCircleGreen } from '../../foundation/icons/common';
import { IconRadioInactive } from '../../foundation/icons/drawn';
import { makeStyles } from '../../foundation/theme';
import { FormMain } from '../fields/FormMain';
import type { NewPassword } from './useNewPassword';

type NewPasswordFieldsProps = {
  value: NewPassword;
  canEdit?: boolean;
  /** The Enter key, once the password can be saved. */
  onSubmit: () => void;
};

/** The two fields of a new password and what it must have. */
export function NewPasswordFields({ value, canEdit = true, onSubmit }: NewPasswordFieldsProps) {
  const styles = useStyles();
  const common = {
    type: 'password',
    autoCapitalize: 'none',
    secureTextEntry: canEdit,
    disabled: canEdit,
    required: true,
    onSubmit: () => value.canSave && onSubmit(),
  } as const;
  return (
    <>
      <FormMain {...common} {...value.fields.password} placeholder="Masukkan kata sandi" />
      <FormMain
        {...common}
        {...value.fields.confirmation}
        placeholder="Masukkan ulang kata sandi"
      />
      <View style={styles.rules}>
        <Text style={styles.title}>Kata Sandi harus memiliki:</Text>
        {RULES.map(({ text, test }) => (
          <Rule key={text} text={text} isMet={test.test(value.password)} />
        ))}
      </View>
    </>
  );
}

const RULES = [
  { text: ' Minimal 8 karakter', test: /^[^]{8,}$/ },
  { text: ' Huruf Besar', test: /[A-Z]/ },
  { text: ' Huruf Kecil', test: /[a-z]/ },
  { text: ' Angka', test: /\d/ },
];

function Rule({ text, isMet }: { text: string; isMet: boolean }) {
  const styles = useStyles();
  const Mark = isMet ? IconCheckCircleGreen : IconRadioInactive;
  return (
    <View
      style={styles.rule}
      role="checkbox"
      aria-checked={isMet}
      aria-label={text.trim()}
      aria-disabled
    >
      <Mark width={18} height={18} />
      <Text style={[styles.text, isMet && styles.met]}>{text}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  rules: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: c.card },
  title: text.semiBold14,
  rule: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { ...text.regular14, color: c.textInactive },
  met: { color: c.text },
}));
