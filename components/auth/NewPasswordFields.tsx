import { FormMain } from '../fields/FormMain';
import { PasswordRules } from './PasswordRules';
import type { NewPassword } from './useNewPassword';

type NewPasswordFieldsProps = {
  value: NewPassword;
  canEdit?: boolean;
  /** The Enter key, once the password can be saved. */
  onSubmit: () => void;
};

/** The two fields of a new password and what it must have. */
export function NewPasswordFields({ value, canEdit = true, onSubmit }: NewPasswordFieldsProps) {
  const common = {
    secureTextEntry: true,
    disabled: canEdit,
    required: true,
    onSubmit: () => value.canSave && onSubmit(),
  };
  return (
    <>
      <FormMain {...common} {...value.fields.password} placeholder="Masukkan kata sandi" />
      <FormMain
        {...common}
        {...value.fields.confirmation}
        placeholder="Masukkan ulang kata sandi"
      />
      <PasswordRules
        password={value.password}
        title="Kata Sandi harus memiliki:"
        names={[' Minimal 8 karakter', ' Huruf Besar', ' Huruf Kecil', ' Angka']}
      />
    </>
  );
}
