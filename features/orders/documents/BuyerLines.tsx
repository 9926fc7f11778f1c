/*
 * Draws the buyer's part of a document: name and phone, e-mail, optionally the company, and the
 * address. Everything comes from the order passed in, so it loads nothing and suits a screen that
 * got its order by params.
 */
import { Text, View } from 'react-native';
import { SectionTitle } from '../../../components/orders/SectionTitle';
import { makeStyles } from '../../../foundation/theme';
import type { TransactionOrder } from '../../../services/types/order';
import { joined, listed } from './texts';

type BuyerLinesProps = {
  order: TransactionOrder;
  /** With the company that buys. */
  hasCompany?: boolean;
};

/** "Informasi Pribadi": who bought, and where the goods go. */
export function BuyerLines({ order, hasCompany = false }: BuyerLinesProps) {
  const styles = useStyles();
  // The empty defaults let an order without users or address be drawn too, such as the empty one a
  // screen uses when it got no params.
  const { users = {}, shipping_address: to = {} } = order;
  const { profile = {}, buyer = {} } = users;
  const place = listed(to.district, to.city, to.province, to.zipcode);
  return (
    <View style={styles.block}>
      <SectionTitle>Informasi Pribadi</SectionTitle>
      <Text style={styles.text}>{joined(' - ', profile.name, profile.phone_number)}</Text>
      <Text style={styles.text}>{users.email}</Text>
      {hasCompany && <Text style={styles.text}>{joined(' ', buyer.name, buyer.bumn)}</Text>}
      <Text style={styles.text}>{joined(' ', to.address, place)}</Text>
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  block: { gap: 4 },
  text: { ...text.regular12, lineHeight: 18 },
}));
