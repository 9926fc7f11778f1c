/*
 * Draws a notice, one field for a telephone number and two buttons. The number stays in a form of
 * this component, and no code here reads it. "Batal" goes back; "Bayar" is disabled in every state
 * and has no handler.
 */
import { View } from 'react-native';
import { BadgeAlert, ButtonMain } from '../../../components/basic';
import { FormMain } from '../../../components/form';
import { useNav } from '../../../core/navigation/navigation';
import { initialForm } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { makeStyles } from '../../../foundation/theme';

/** The marketplace takes no payment by telephone number yet: "Bayar" waits for it. */
export function EWalletFields() {
  const styles = useStyles();
  // "Batal" gets goBack as a bare function, so it has to work without being called on this object.
  const nav = useNav();
  const { bind } = useForm({
    phone_number: { ...initialForm, label: 'Nomor Handphone', placeholder: '81234567890' },
  });
  return (
    <View style={styles.fields}>
      <BadgeAlert
        withoutIcon
        description="Isi nomor handphone untuk lanjut proses pembayaran"
        customContainerStyle={styles.notice}
      />
      <FormMain {...bind('phone_number')} types="phone" input="phone" />
      <View style={styles.buttons}>
        <ButtonMain inverse title="Batal" onPress={nav.goBack} />
        <ButtonMain title="Bayar" disabled />
      </View>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  fields: { gap: 12, padding: 16 },
  notice: { marginHorizontal: 0, marginBottom: 0 },
  buttons: { flexDirection: 'row', gap: 12 },
}));
