/*
 * Lists the price groups of an order as dropdowns, then the seller's total income below a line.
 * The groups and the income text are computed by helpers from the order, so this code only lays
 * them out. A separate shipping group follows the total when the order is both postpaid and on a
 * shipping subscription.
 */
import { Text, View } from 'react-native';
import { DropdownDetail, BRACKET } from '../../../../components/orders/DropdownDetail';
import { SectionTitle } from '../../../../components/orders/SectionTitle';
import { analyticsLog } from '../../../../core/reporting/analytics';
import { lineAbove, makeStyles, row } from '../../../../foundation/theme';
import type { OrderViewProps } from '../useOrderDetail';
import { incomeOf, priceGroups, shippingGroup, type PriceGroup } from './priceGroups';

/** "Pembayaran": how the money divides. */
export function PaymentSection({ order, facts }: OrderViewProps) {
  const styles = useStyles();
  return (
    <>
      <SectionTitle>Pembayaran</SectionTitle>
      <View>
        {priceGroups(order, facts).map((group, index) => (
          <Prices key={index} {...group} />
        ))}
      </View>
      <View style={styles.total}>
        <Text style={styles.label}>Total Pendapatan</Text>
        <Text style={styles.amount}>{incomeOf(order)}</Text>
      </View>
      {facts.isShippingSubscription && facts.isPostpaidOrder && (
        <View style={styles.shipping}>
          <Prices {...shippingGroup(order)} />
        </View>
      )}
    </>
  );
}

/**
 * The event is split off here so that the dropdown receives just the group's own fields.
 */
function Prices({ event, ...group }: PriceGroup) {
  const report = (isOpen: boolean) => {
    // Only opening is logged, and only for groups that carry an event.
    if (isOpen && event) analyticsLog(event);
  };
  // A group without a title has nothing to press, so its action is switched off.
  return <DropdownDetail {...group} noAction={!group.title} onCollapseChange={report} />;
}

/**
 * BRACKET comes from the dropdown component, so the inset of the total follows a change made
 * there.
 */
const useStyles = makeStyles((c, text) => ({
  total: { ...row, ...lineAbove(c), gap: 12, paddingTop: 12 },
  label: { ...text.bold14, flex: 1 },
  amount: { ...text.bold16, marginRight: BRACKET, color: c.secondary },
  shipping: lineAbove(c),
}));
