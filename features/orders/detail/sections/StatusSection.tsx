/*
 * Heads the order page with the current status. A bar about paying later comes first on postpaid
 * orders, then the icon, name and deadline badges, then the notice, the loan offer and the
 * history. The section only picks what to show from the order, the facts and one feature flag; the
 * parts below the badges receive the order and decide for themselves. The one piece of state is
 * whether the explanation of paying later is open.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { NoticeBox } from '../../../../components/badges/NoticeBox';
import { TextLink } from '../../../../components/base/TextLink';
import { BadgeOrderLimit } from '../../../../components/orders/BadgeOrderLimit';
import { TempoInfo } from '../../../../components/orders/TempoInfo';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { analyticsLog } from '../../../../core/reporting/analytics';
import { sendDeadline, validateCountdownProcessOrder } from '../../../../foundation/orderDeadlines';
import { getDetailStatusName, NEW_ORDER } from '../../../../foundation/orderStatus';
import { getDetailStatusIcon } from '../../../../foundation/orderStatusIcon';
import { makeStyles, row } from '../../../../foundation/theme';
import type { OrderViewProps } from '../useOrderDetail';
import { LoanOffer } from './status/LoanOffer';
import { OrderHistory } from './status/OrderHistory';
import { StatusNotice } from './status/StatusNotice';

/** The status with its deadlines, what it asks of the seller, and the order's history. */
export function StatusSection(props: OrderViewProps) {
  const { order, facts } = props;
  const styles = useStyles();
  // A missing status is looked up as 0, which keeps the argument a number.
  const isNew = NEW_ORDER.includes(order.status?.id ?? 0);
  // The feature flag is passed into the check instead of being tested here, so the rule for the
  // countdown stays in one place.
  const isCounting = validateCountdownProcessOrder(order, FEATURE_FLAG.AUTO_CANCEL_PROCESS_ORDER);
  // Icon and name are derived from the same two arguments, so change them together or they may
  // describe different states. The two badges have separate conditions: the one in the heading
  // shows cancel_by_system for a new order, the one below it takes the sending deadline as a
  // timestamp.
  return (
    <>
      {facts.isPostpaidOrder && <TempoBar />}
      <View style={styles.head}>
        {getDetailStatusIcon(order, facts.statusFundDisburs)}
        <Text role="heading" style={styles.status}>
          {getDetailStatusName(order, facts.statusFundDisburs)}
        </Text>
        {isNew && <BadgeOrderLimit badge value={order.cancel_by_system} />}
      </View>
      {isCounting && <BadgeOrderLimit badge type="timestamp" value={sendDeadline(order)} />}
      <StatusNotice {...props} />
      <LoanOffer order={order} />
      <OrderHistory {...props} />
    </>
  );
}

/** The buyer pays this order later. */
function TempoBar() {
  const styles = useStyles();
  const [isExplained, setExplained] = useState(false);
  // Opening is logged, closing is not, which is why the close handler further down only resets the
  // flag.
  const explain = () => {
    setExplained(true);
    analyticsLog('detail_transaksi_info_bayar_tempo');
  };
  // The explanation stands beside the notice rather than in it, so the notice's layout does not
  // affect it.
  return (
    <>
      <NoticeBox style={styles.bar}>
        <Text style={styles.title}>Menggunakan Pembayaran Tempo</Text>
        <Text style={styles.text}>
          {'Transaksi ini menggunakan pembayaran tempo. '}
          <TextLink style={styles.link} onPress={explain}>
            Selengkapnya disini!
          </TextLink>
        </Text>
      </NoticeBox>
      <TempoInfo visible={isExplained} onClose={() => setExplained(false)} />
    </>
  );
}

/**
 * flexShrink lets a long status name wrap within the row, and flexWrap moves a badge to the next
 * line when there is no room left.
 */
const useStyles = makeStyles((c, text) => ({
  head: { ...row, flexWrap: 'wrap', gap: 8 },
  status: { ...text.bold16, flexShrink: 1 },
  bar: { alignItems: 'center', minHeight: 92 },
  title: { ...text.bold14, marginBottom: 4 },
  text: { ...text.regular12, lineHeight: 18 },
  link: { ...text.bold12, color: c.secondary },
}));
