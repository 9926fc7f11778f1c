import { StyleSheet, View } from 'react-native';
import { BadgeAlert } from '../../../components/badges/BadgeAlert';
import { BadgeJasa } from '../../../components/badges/BadgeJasa';
import { DocumentsAlert } from '../../../components/badges/DocumentsAlert';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { SELLER_STATUS } from '../../../foundation/constants/sellerStatus';
import type { ProductDetail } from '../../../services/types/product';
import { RevisionNotice } from './RevisionNotice';

/** Sent back by the marketplace to be corrected. */
const IN_REVISION = 4;

/** What the seller should know before filling in the form. */
export function FormNotices({ product }: { product?: ProductDetail }) {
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

const styles = StyleSheet.create({
  notices: { gap: 12, padding: 16, paddingBottom: 8 },
  notice: { marginHorizontal: 0, marginBottom: 0 },
});
