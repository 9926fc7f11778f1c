/*
 * Renders the countdown badges of an order card. Two independent checks decide what appears, one
 * for an order that must be sent and one for an order that must be answered, so the row can hold
 * either badge or both. Each badge takes its deadline from a different field of the order.
 */
import { StyleSheet, View } from 'react-native';
import { BadgeOrderLimit } from '../../../../components/orders/BadgeOrderLimit';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { validateCountdownProcessOrder } from '../../../../foundation/orderDeadlines';
import { row } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';
import { getShowBadge } from '../cardRules';
import { ProductType } from './CardStatus';

/** How long the seller has until the order is canceled. */
export function CardDeadlines({ order }: { order: TransactionOrder }) {
  const { fulfillment_info, cancel_by_system, product_type } = order;
  const mustBeSent = validateCountdownProcessOrder(order, FEATURE_FLAG.AUTO_CANCEL_PROCESS_ORDER);
  const mustBeAnswered = getShowBadge(order);
  // With no countdown due the component renders nothing at all, since an empty row would still
  // count as a child in its parent's gaps.
  if (!mustBeSent && !mustBeAnswered) return null;
  return (
    <View style={styles.row}>
      {mustBeSent && (
        <BadgeOrderLimit
          badge
          type="timestamp"
          value={fulfillment_info?.expired_order_in_process_date}
        />
      )}
      {mustBeAnswered && (
        <>
          <ProductType type={product_type} />
          <View>
            <BadgeOrderLimit canceled value={cancel_by_system} />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...row, gap: 8 },
});
