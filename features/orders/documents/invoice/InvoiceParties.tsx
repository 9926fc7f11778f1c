/*
 * Shows the two parties of an invoice, each as a block of name, place and labelled lines. Both
 * blocks read the same payment and put up with missing seller or buyer data, leaving the texts
 * empty. Only the seller's block looks at the invoice type.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../../../foundation/theme';
import { config } from '../../../../platform/app/config';
import type { PaymentInformation } from '../../../../services/types/payment';
import { listed } from '../texts';
import { Line } from './Line';
import { TYPES, type InvoiceType } from './invoiceFacts';

type PartyProps = { payment: PaymentInformation; type?: InvoiceType };

/** The seller; on the bill for the marketplace's fee, who sends it too. */
export function SellerBlock({ payment: { seller = {} }, type }: PartyProps) {
  const styles = useStyles();
  // For the fee the seller is the one being served, so the operator from the config is listed
  // first as provider and the seller's heading changes to "Pengguna Layanan".
  const isFee = type === TYPES.PAY_SERVICES;
  // listed skips absent parts, so a seller without a district reads "city, province" with no stray
  // comma.
  const place = listed(seller.district, seller.city, seller.province);
  return (
    <View style={styles.block}>
      {isFee && (
        <>
          <Text style={styles.bold}>Penyedia Layanan</Text>
          <Text style={styles.text}>{config('OPERATOR_NAME')}</Text>
          <Text style={styles.text}>{config('OPERATOR_ADDRESS')}</Text>
          <Text style={styles.text}>{config('OPERATOR_CITY')}</Text>
        </>
      )}
      <Text style={styles.bold}>{isFee ? 'Pengguna Layanan' : 'Penjual'}</Text>
      <Text style={styles.text}>{seller.name}</Text>
      <Text style={isFee ? styles.bold : styles.text}>{place}</Text>
      <Line isNarrow label="No. Tel." value={seller.phone_number} />
      <Line isNarrow label="NPWP" value={seller.npwp} />
    </View>
  );
}

export function BuyerBlock({ payment: { buyer = {} } }: PartyProps) {
  const styles = useStyles();
  // The company's names sit one level down in buyer.buyer, while the phone number comes from
  // buyer.profile.
  const { name, district, city, province } = buyer.buyer ?? {};
  return (
    <View style={styles.block}>
      <Text style={styles.bold}>Pembeli</Text>
      <Text style={styles.text}>{name}</Text>
      <Text style={styles.text}>{listed(district, city, province)}</Text>
      <Line isNarrow label="No. Tel." value={buyer.profile?.phone_number} />
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  block: { gap: 4 },
  bold: { ...text.bold12, lineHeight: 18 },
  text: { ...text.regular12, lineHeight: 18 },
}));
