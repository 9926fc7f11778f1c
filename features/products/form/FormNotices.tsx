/*
 * Shown at the top of the product form, above its sections. Two of the four notices are decided
 * here: the suspension badge from the seller in the session, and the revision notice from the
 * stored product's status. DocumentsAlert and BadgeJasa are rendered without a condition, so
 * whether they show anything is up to them. A new product has no status and so gets no revision
 * notice.
 */
import { Text, View } from 'react-native';
import { BadgeAlert } from '../../../components/badges/BadgeAlert';
import { BadgeJasa } from '../../../components/badges/BadgeJasa';
import { DocumentsAlert } from '../../../components/badges/DocumentsAlert';
import { NoticeBox } from '../../../components/badges/NoticeBox';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { SELLER_STATUS } from '../../../foundation/constants/sellerStatus';
import { IconWarning } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';
import type { ProductDetail } from '../../../services/types/product';

/** Sent back by the marketplace to be corrected. */
const IN_REVISION = 4;

/** What the seller should know before filling in the form. */
export function FormNotices({ product }: { product?: ProductDetail }) {
  const styles = useStyles();
  // The comparison is made inside the selector, so the component re-renders when the answer flips,
  // not whenever the seller's data changes. With no seller the status is undefined and the badge
  // stays away.
  const isSuspended = useAppSelector(
    (state) => selectSeller(state)?.status === SELLER_STATUS.SUSPENDED,
  );
  return (
    <View style={styles.notices}>
      {isSuspended && <BadgeAlert type="suspend" customContainerStyle={styles.notice} />}
      <DocumentsAlert style={styles.notice} />
      {product?.status?.id === IN_REVISION && <RevisionNotice reason={product.unpublish_reason} />}
      <BadgeJasa />
    </View>
  );
}

/** Why the marketplace has sent a product back. */
function RevisionNotice({ reason = '' }: { reason?: string }) {
  const styles = useStyles();
  return (
    <NoticeBox icon={<IconWarning />}>
      <Text style={styles.title}>Revisi</Text>
      <Text style={styles.text}>
        {'Alasan Revisi : "'}
        <Text style={styles.reason}>{reason}</Text>
        {'". Saat ini produk sedang tidak aktif, lakukan perbaikan agar produk Anda kembali aktif.'}
      </Text>
    </NoticeBox>
  );
}

/**
 * The container's gap and padding set the distances, so `notice` takes away the margins of the
 * badges that accept a style.
 */
const useStyles = makeStyles((_, text) => ({
  notices: { gap: 12, padding: 16, paddingBottom: 8 },
  notice: { marginHorizontal: 0, marginBottom: 0 },
  title: { ...text.bold14, marginBottom: 4 },
  text: { ...text.regular12, lineHeight: 18 },
  reason: { fontFamily: text.bold14.fontFamily },
}));
