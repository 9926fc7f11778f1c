import { Text, View } from 'react-native';
import { BadgeOrderLimit } from '../../../../components/orders/BadgeOrderLimit';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { validateCountdownProcessOrder } from '../../../../foundation/orderDeadlines';
import { getDetailStatusName } from '../../../../foundation/orderStatus';
import { getDetailStatusIcon } from '../../../../foundation/orderStatusIcon';
import { makeStyles } from '../../../../foundation/theme';
import type { OrderViewProps } from '../view.types';
import { LoanOffer } from './status/LoanOffer';
import { OrderHistory } from './status/OrderHistory';
import { StatusNotice } from './status/StatusNotice';
import { TempoBar } from './status/TempoBar';

/** The status with its deadlines, what it asks of the seller, and the order's history. */
export function StatusSection(props: OrderViewProps) {
  const { order, facts } = props;
  const styles = useStyles();
  const isNew = [3, 8].includes(order.status?.id ?? 0);
  const isCounting = validateCountdownProcessOrder(order, FEATURE_FLAG.AUTO_CANCEL_PROCESS_ORDER);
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
      {isCounting && (
        <BadgeOrderLimit
          badge
          type="timestamp"
          value={order.fulfillment_info?.expired_order_in_process_date}
        />
      )}
      <StatusNotice {...props} />
      <LoanOffer order={order} />
      <OrderHistory {...props} />
    </>
  );
}

const useStyles = makeStyles((_, text) => ({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  status: { ...text.bold16, flexShrink: 1 },
}));
