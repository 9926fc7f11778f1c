import { Text, View } from 'react-native';
import { selectUser } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { getSellerAddress } from '../../../foundation/text';
import { makeStyles } from '../../../foundation/theme';

/** Where the courier fetches the parcel, and whom it calls. */
export function PickupAddress() {
  const styles = useStyles();
  const user = useAppSelector(selectUser);
  const { name, phone_number } = user.seller ?? {};
  return (
    <View style={styles.box}>
      <Text role="heading" style={styles.title}>
        Alamat Penjemputan
      </Text>
      <Text style={styles.name}>{name || '-'}</Text>
      <Text style={styles.text}>{`(+${phone_number || '-'})`}</Text>
      <Text style={styles.text}>{getSellerAddress(user)}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: { gap: 4, padding: 16, borderWidth: 1, borderRadius: 4, borderColor: c.border },
  title: text.bold14,
  name: text.regular14,
  text: text.regular12,
}));
