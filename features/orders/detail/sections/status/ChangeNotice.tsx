import { Text, View } from 'react-native';
import { ButtonText } from '../../../../../components/buttons/ButtonText';
import { useNav } from '../../../../../core/navigation/navigation';
import { makeStyles } from '../../../../../foundation/theme';
import type { OrderViewProps } from '../../view.types';

/** The statuses in which the buyer's wish for a change, or the refusal of the bill, is explained. */
export const CHANGE_ORDER_DESC_STATUS: readonly number[] = [30, 31, 32, 29];

/** What the buyer wants changed, or why something was refused. */
export function ChangeNotice({ order, facts }: OrderViewProps) {
  const nav = useNav();
  const styles = useStyles();
  const wish = facts.acceptChangesData;
  const refusal = order.changes?.reject_reason;
  const link = (
    <ButtonText
      title="Lihat Perubahan"
      onPress={() => nav.navigate('detailChange', { detail: order })}
    />
  );
  const refused = (
    <Text style={styles.text}>
      {'Alasan Penolakan: '}
      <Text style={styles.quoted}>{`"${refusal ?? ''}"`}</Text>
    </Text>
  );
  switch (order.status?.slug) {
    case 'change-requested':
    case 'change-approved':
      return (
        <View style={styles.notice}>
          <Text style={styles.text}>
            {'Alasan perubahan: '}
            <Text style={styles.quoted}>{`“ ${wish?.notes ?? ''} ”`}</Text>
            {Boolean(wish?.user) && ` oleh ${wish?.user}`}
          </Text>
          {link}
        </View>
      );
    case 'change-rejected':
      return (
        <View style={styles.notice}>
          {refused}
          {link}
        </View>
      );
    case 'charge-rejected':
      return (
        <View style={styles.notice}>
          {refused}
          <Text style={styles.text}>
            Silakan lakukan penagihan ulang dengan melengkapi dokumen panagihan sesuai dengan
            kebutuhan Pembeli
          </Text>
        </View>
      );
    default:
      return null;
  }
}

const useStyles = makeStyles((_, text) => ({
  notice: { gap: 8, alignItems: 'flex-start' },
  text: { ...text.regular12, lineHeight: 18 },
  quoted: { fontStyle: 'italic' },
}));
