/*
 * Explains a change request, its refusal or a refused bill, with the text taken from the place
 * that fits the case. The status slug decides everything: wishes quote the notes and name of the
 * change data, refusals quote the reason stored with the order's changes. A refused bill ends in
 * advice to bill again, the others in a button to the details of the change.
 */
import { Text, View } from 'react-native';
import { ButtonText } from '../../../../../components/buttons/ButtonText';
import { useNav } from '../../../../../core/navigation/navigation';
import { STEP } from '../../../../../foundation/orderStatus';
import { makeStyles } from '../../../../../foundation/theme';
import type { OrderViewProps } from '../../useOrderDetail';

/** The statuses in which the buyer's wish for a change, or the refusal of the bill, is explained. */
export const CHANGE_ORDER_DESC_STATUS: readonly number[] = [
  STEP.CHANGE_ASKED,
  STEP.CHANGE_ACCEPTED,
  STEP.CHANGE_REFUSED,
  STEP.BILL_REFUSED,
];

/** What the buyer wants changed, or why something was refused. */
export function ChangeNotice({ order, facts }: OrderViewProps) {
  const nav = useNav();
  const styles = useStyles();
  // A missing status leaves an empty slug, which matches no case, so nothing is drawn.
  const { slug = '' } = order.status ?? {};
  const { notes = '', user } = facts.acceptChangesData ?? {};
  const isWish = slug === 'change-requested' || slug === 'change-approved';
  const isBill = slug === 'charge-rejected';
  // Past this point a slug that is neither wish nor bill can only be "change-rejected"; the two
  // flags therefore suffice for the markup below.
  if (!isWish && !isBill && slug !== 'change-rejected') return null;
  return (
    <View style={styles.notice}>
      <Text style={styles.text}>
        {isWish ? 'Alasan perubahan: ' : 'Alasan Penolakan: '}
        <Text style={styles.quoted}>
          {isWish ? `“ ${notes} ”` : `"${order.changes?.reject_reason ?? ''}"`}
        </Text>
        {isWish && Boolean(user) && ` oleh ${user}`}
      </Text>
      {isBill ? (
        <Text style={styles.text}>
          Silakan lakukan penagihan ulang dengan melengkapi dokumen panagihan sesuai dengan
          kebutuhan Pembeli
        </Text>
      ) : (
        <ButtonText
          title="Lihat Perubahan"
          onPress={() => nav.navigate('detailChange', { detail: order })}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  notice: { gap: 8, alignItems: 'flex-start' },
  text: { ...text.regular12, lineHeight: 18 },
  quoted: { fontStyle: 'italic' },
}));
