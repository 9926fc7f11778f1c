/*
 * Draws the raised card that shows the application's status as a badge, with the date it was
 * created. A granted application gets a second badge, telling the seller to look in their e-mail.
 */
import { Text, View } from 'react-native';
import { BadgeNib } from '../../../components/badges/BadgeNib';
import { Text as Badge } from '../../../components/base/Text';
import { formatDate } from '../../../foundation/dates';
import { asText } from '../../../foundation/text';
import type { NibSubmission } from '../../../services/types/nib';
import { useCardStyles } from './cardStyles';

/** The application's state, and since when. */
export function HeaderRegisterNIB({ data }: { data: NibSubmission }) {
  const styles = useCardStyles();
  // Compared in lower case, so "NIB Sudah Disahkan" matches as well. The whole text has to match:
  // a status with one more word shows no second badge.
  const isGranted = asText(data.status).toLowerCase() === 'nib sudah disahkan';
  return (
    <View style={[styles.card, styles.raised]}>
      <View style={styles.badges}>
        <Text style={styles.title}>Status Pengajuan:</Text>
        <BadgeNib status={data.status} />
        {isGranted && (
          <Badge withBadge error>
            Silakan Check Email Anda
          </Badge>
        )}
      </View>
      <View>
        <Text style={styles.title}>Tanggal Pengaujuan</Text>
        <Text style={styles.text}>{formatDate(data.createdAt, 'DD MMMM YYYY')}</Text>
      </View>
    </View>
  );
}
