import { Text as PlainText, View } from 'react-native';
import { formatDate } from '../../foundation/dates';
import { splitPhoneNumberWithStrip } from '../../foundation/numbers';
import { makeStyles, useColors } from '../../foundation/theme';
import type { NibSubmission } from '../../services/types/nib';
import { Gap } from '../base/Gap';
import { Text } from '../base/Text';
import { ButtonMain } from '../buttons/ButtonMain';

type CardNibProps = {
  data?: NibSubmission & { nomor_pengajuan?: string };
  onPress?: () => void;
};

/** A request for a business licence. */
export function CardNib({ data = {}, onPress }: CardNibProps) {
  const styles = useStyles();
  const colors = useColors();
  const status = data.status?.toLowerCase();
  const line = <Gap lineBottom={1} borderColor={colors.border} mv={12} />;
  return (
    <View style={styles.card}>
      <View style={styles.status}>
        <Text withBadge success={status === 'nib sudah disahkan'} error={status === 'ditolak'}>
          {data.status}
        </Text>
      </View>
      <View style={styles.row}>
        <PlainText style={styles.text}>{data.nomor_pengajuan}</PlainText>
        <PlainText style={styles.text}>
          {formatDate(data.createdAt, 'DD MMM YYYY, HH:mm')}
        </PlainText>
      </View>
      {line}
      <PlainText style={styles.title}>{data.nama?.trimStart()}</PlainText>
      <PlainText style={styles.text}>{`NIK: ${data.nomor_induk ?? ''}`}</PlainText>
      <Gap vertical={12} />
      <PlainText style={styles.title}>No. Handphone</PlainText>
      <PlainText style={styles.text}>{`(+62) ${splitPhoneNumberWithStrip(data.telp)}`}</PlainText>
      {line}
      <ButtonMain inverse title="Detail Pendaftaran" onPress={onPress} />
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  card: {
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: c.border,
    backgroundColor: c.container,
  },
  status: { alignItems: 'flex-start', marginBottom: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  title: text.medium14,
  text: { ...text.regular12, lineHeight: 18 },
}));
