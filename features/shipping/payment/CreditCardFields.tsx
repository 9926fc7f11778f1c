/*
 * Draws four fields for a payment card, the last two side by side. They are bound to a form that
 * lives in this component and goes when it unmounts. Only `bind` is taken from that form, so
 * nothing here validates or submits.
 */
import { View } from 'react-native';
import { FormMain } from '../../../components/form';
import { initialForm } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { makeStyles } from '../../../foundation/theme';

/** What is typed here stays here: it is neither stored nor logged nor sent. */
export function CreditCardFields() {
  const styles = useStyles();
  // The keys are the names that `bind` is called with below, so a renamed key must be renamed
  // there too. The placeholders are examples, not values.
  const { bind } = useForm({
    card_number: { ...initialForm, label: 'Nomor Kartu', placeholder: '1234 5678 9012 3456' },
    owner_name: { ...initialForm, label: 'Nama Pemegang Kartu', placeholder: 'Budi Santoso' },
    validity_period: { ...initialForm, label: 'Masa Berlaku', placeholder: '01/25' },
    security_code: { ...initialForm, label: 'Kode Keamanan', placeholder: '***' },
  });
  return (
    <View style={styles.fields}>
      <FormMain {...bind('card_number')} type="number-pad" input="virtual-account" />
      <FormMain {...bind('owner_name')} />
      <View style={styles.row}>
        <View style={styles.half}>
          <FormMain {...bind('validity_period')} type="number-pad" input="cc-period" />
        </View>
        <View style={styles.half}>
          <FormMain {...bind('security_code')} secureTextEntry />
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  fields: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
}));
