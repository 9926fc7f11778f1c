/*
 * Shows the seller's name, phone number and address from the session state in an outlined box, so
 * it needs no props and follows changes to the profile.
 */
import { Text, View } from 'react-native';
import { SectionTitle } from '../../../components/orders/SectionTitle';
import { selectUser } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { getSellerAddress } from '../../../foundation/text';
import { makeStyles, outlined } from '../../../foundation/theme';

/** Where the courier fetches the parcel, and whom it calls. */
export function PickupAddress() {
  const styles = useStyles();
  const user = useAppSelector(selectUser);
  // Without a seller record, or with empty fields, a dash stands in for the name and for the
  // number after the plus sign.
  const { name, phone_number } = user.seller ?? {};
  return (
    <View style={styles.box}>
      <SectionTitle>Alamat Penjemputan</SectionTitle>
      <Text style={styles.name}>{name || '-'}</Text>
      <Text style={styles.text}>{`(+${phone_number || '-'})`}</Text>
      <Text style={styles.text}>{getSellerAddress(user)}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: { ...outlined(c), gap: 4, padding: 16, borderRadius: 4 },
  name: text.regular14,
  text: text.regular12,
}));
