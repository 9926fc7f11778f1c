/*
 * Shows one licence request from top to bottom: status badge, request number and date, applicant,
 * phone number and a button to the detail. It only formats what it is given and leaves the press
 * to the caller.
 */
import { Text, View } from 'react-native';
import { formatDate } from '../../foundation/dates';
import { splitPhoneNumberWithStrip } from '../../foundation/numbers';
import { makeStyles, useColors } from '../../foundation/theme';
import type { NibSubmission } from '../../services/types/nib';
import { BadgeNib } from '../badges/BadgeNib';
import { Gap } from '../base/Gap';
import { ButtonMain } from '../buttons/ButtonMain';

type CardNibProps = {
  data?: NibSubmission & { nomor_pengajuan?: string };
  onPress?: () => void;
};

/** A request for a business licence. */
export function CardNib({ data = {}, onPress }: CardNibProps) {
  // Without `data` the fixed labels and the button still show. A missing `nomor_induk` leaves
  // "NIK: " with nothing after it, not the word "undefined".
  const styles = useStyles();
  const colors = useColors();
  // A React element is an immutable description, so the same one can stand in two places below.
  const line = <Gap lineBottom={1} borderColor={colors.border} mv={12} />;
  return (
    <View style={styles.card}>
      <View style={styles.status}>
        <BadgeNib status={data.status} />
      </View>
      <View style={styles.row}>
        <Text style={styles.text}>{data.nomor_pengajuan}</Text>
        <Text style={styles.text}>{formatDate(data.createdAt, 'DD MMM YYYY, HH:mm')}</Text>
      </View>
      {line}
      <Text style={styles.title}>{data.nama?.trimStart()}</Text>
      <Text style={styles.text}>{`NIK: ${data.nomor_induk ?? ''}`}</Text>
      <Gap vertical={12} />
      <Text style={styles.title}>No. Handphone</Text>
      <Text style={styles.text}>{`(+62) ${splitPhoneNumberWithStrip(data.telp)}`}</Text>
      {line}
      <ButtonMain inverse title="Detail Pendaftaran" onPress={onPress} />
    </View>
  );
}

/**
 * The theme passes colours, text styles and card style by position; `_` skips the unused colours
 * to reach the other two.
 */
const useStyles = makeStyles((_, text, card) => ({
  card: { ...card, padding: 16 },
  status: { alignItems: 'flex-start', marginBottom: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  title: text.medium14,
  text: { ...text.regular12, lineHeight: 18 },
}));
