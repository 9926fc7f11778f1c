/*
 * Folds the order's log in and out below the status, drawing one card for each step. The steps
 * come from the facts, while the loading state comes from the store, so the wrapper can show
 * waiting or failure and fetch again through operations. One step may be drawn differently: the
 * rejection that led to a new request for a tax invoice gets its own card with the reason.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { WrapperLoadList } from '../../../../../components/list/WrapperLoadList';
import { CardOrderStatus } from '../../../../../components/orders/CardOrderStatus';
import { useStyles as useOrderStyles } from '../../../../../components/orders/styles';
import { analyticsLog } from '../../../../../core/reporting/analytics';
import { useAppSelector } from '../../../../../core/state/appState';
import { formatWithZone } from '../../../../../foundation/dates';
import { IconClock } from '../../../../../foundation/icons';
import { STEP } from '../../../../../foundation/orderStatus';
import { stepColour, stepName } from '../../../../../foundation/orderSteps';
import { makeStyles, outlined, useColors, useRoom } from '../../../../../foundation/theme';
import type { OrderViewProps } from '../../useOrderDetail';
import { FoldButton } from '../FoldButton';

/** All steps of the order, once the seller asks for them. */
export function OrderHistory(props: OrderViewProps) {
  const { order, facts, operations } = props;
  const { orderLogs, rejection } = facts;
  const styles = useStyles();
  // Tells only how the request for the logs stands; the entries themselves are in facts.orderLogs.
  const request = useAppSelector((state) => state.transaction.logs);
  const [isOpen, setOpen] = useState(false);
  // Guards the special card. The markup compares each log with the rejection by identity, so the
  // rejection has to be the very object from orderLogs; an equal copy would be drawn as an
  // ordinary step.
  const isAskedAgain = order.status?.id === STEP.TAX_INVOICE_ASKED;
  const toggle = () => {
    setOpen(!isOpen);
    // isOpen still holds the value from before the press, as setOpen takes effect with the next
    // render. The event is thus logged on opening and not on closing.
    if (!isOpen) analyticsLog('detail_transaksi_lihat_riwayat_pesanan');
  };
  return (
    <>
      {isOpen && (
        <View style={styles.box}>
          <WrapperLoadList inCard state={request} onErrorPress={operations.onFetchAPI}>
            {orderLogs.map((log, index) =>
              isAskedAgain && log === rejection ? (
                <TaxInvoiceStep key={index} {...props} />
              ) : (
                <CardOrderStatus
                  key={index}
                  data={log}
                  active={index === 0}
                  statusType={stepColour('steps', log.status)}
                  statusText={stepName('steps', log.status)}
                  description={log.notes}
                  date={log.createdAt}
                  end={index === orderLogs.length - 1}
                />
              ),
            )}
          </WrapperLoadList>
        </View>
      )}
      <FoldButton
        isOpen={isOpen}
        title={isOpen ? 'Tutup Riwayat Pesanan' : 'Lihat Riwayat Pesanan'}
        onPress={toggle}
      />
    </>
  );
}

/** The step by which the buyer asked for another tax invoice. */
function TaxInvoiceStep({ order, facts }: OrderViewProps) {
  // The heading of this card is the name of the order's present status, not that of the log. That
  // fits because the card is drawn only while the order is in the status that asks for the
  // invoice.
  const { secondary } = useColors();
  // The card takes 65% of this width, so 400 gives 260, which leaves room for the clock and the
  // timeline beside it.
  const { width } = useRoom();
  // The shared styles of the order cards give this step the same timeline and warning look; the
  // local ones add only the layout around them.
  const look = useOrderStyles();
  const styles = useStyles();
  // The time is that of the rejection, so it matches the reason shown above it.
  const date = formatWithZone(facts.rejection?.createdAt, 'DD MMM YYYY, HH:mm:ss');
  return (
    <View style={styles.row}>
      <View style={styles.pointer}>
        <IconClock width={30} height={30} color={secondary} />
        <View style={look.timeline} />
      </View>
      <View style={[look.fakturCard, look.fakturCardNewest, styles.card, { width: width * 0.65 }]}>
        <View style={look.fakturWarning}>
          <Text style={look.fakturTextWarning}>{order.status?.name}</Text>
        </View>
        <Text style={look.reason}>{`Alasan ditolak: ${facts.rejection?.notes ?? ''}`}</Text>
        <Text style={look.reason}>{date}</Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  box: { ...outlined(c), gap: 4, padding: 12, borderRadius: 8 },
  row: { flexDirection: 'row', gap: 8 },
  pointer: { alignItems: 'center' },
  card: { gap: 4 },
}));
