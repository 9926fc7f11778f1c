/*
 * Decides which buttons stand at the foot of an order card and connects them to the flows.
 * getButtonDisplay first says whether there are any; then new orders get an accept and a reject
 * button, subscription shipments have cases of their own, and the other orders get what
 * getButtonItem returns for them. Presses call flows() for the current flows, and useIsChanging,
 * asked by invoice number, shows that a change of the order is under way.
 */
import { View } from 'react-native';
import { ButtonDropdown } from '../../../../components/buttons/ButtonDropdown';
import { useIsChanging } from '../../../../components/orders/changeOrder';
import { getStylesByStatus } from '../../../../components/orders/styles';
import { BadgeRemainPayment } from '../../../../components/shipping/BadgeRemainPayment';
import { ButtonCancelShipment } from '../../../../components/shipping/ButtonCancelShipment';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { IconKebab } from '../../../../foundation/icons';
import {
  checkShippingSubscriptionOrder,
  isServiceType,
} from '../../../../foundation/orderShipping';
import { STEP, NEW_ORDER } from '../../../../foundation/orderStatus';
import { lineAbove, makeStyles } from '../../../../foundation/theme';
import { VornaButton } from '../../../../kit';
import { cardCallbacks } from '../cardCallbacks';
import { efakturOf, getButtonDisplay, getButtonItem } from '../cardRules';
import type { OrderCardProps } from './OrderCard';
import { TourStep } from './TourStep';

/**
 * The buttons take the card's props except onOpen, which nothing here calls.
 */
type CardActionsProps = Omit<OrderCardProps, 'onOpen'>;

/** What the seller can do with the order next. */
export function CardActions(props: CardActionsProps) {
  const { order } = props;
  return getButtonDisplay(order, efakturOf(order).isEFaktur) ? <Buttons {...props} /> : null;
}

function Buttons(props: CardActionsProps) {
  const { order } = props;
  const styles = useStyles();
  const { status_id = 0, shipment } = order;
  // Comes before the check for a subscription, so that a new order with such a shipment can still
  // be accepted or rejected.
  if (NEW_ORDER.includes(status_id)) return <Answers {...props} />;
  if (checkShippingSubscriptionOrder(order)) {
    // At this step a subscription order never gets as far as RuledButtons: it has the cancel
    // button or no row at all.
    if (status_id === STEP.READY) {
      return shipment?.is_cancel_shipping_cost_seller ? (
        <View style={[styles.row, getStylesByStatus(false)]}>
          <CancelShipment {...props} />
        </View>
      ) : null;
    }
    // With the flag on, the order goes on to the ruled buttons like others. Steps besides these
    // two do so in either case.
    if (status_id === STEP.ON_THE_WAY && !FEATURE_FLAG.SHIPMENT_SUBSCRIPTION_TRACK) return null;
  }
  return <RuledButtons {...props} />;
}

/** To a new order. */
function Answers({ order, flows, tour }: CardActionsProps) {
  const styles = useStyles();
  // Accepting and rejecting change the same order, so both buttons show the loading state
  // whichever was pressed.
  const isBusy = useIsChanging(order.invoice_number);
  // The tour's next step calls showConfirmHint, whereas the button itself calls
  // validateAcceptOrder: going on with the tour is not a press on accept.
  return (
    <View style={[styles.row, getStylesByStatus(true)]}>
      <VornaButton
        size="md"
        variant="outline"
        label="Tolak Pesanan"
        isLoading={isBusy}
        style={styles.half}
        onPress={() => flows().decision.openModal('reject', order)}
      />
      <View style={styles.half}>
        <TourStep tour={tour} of="accepting" onNext={() => flows().decision.showConfirmHint(order)}>
          <VornaButton
            size="md"
            label={isServiceType(order) ? 'Mulai Pengerjaan' : 'Terima Pesanan'}
            isLoading={isBusy}
            style={styles.whole}
            onPress={() => flows().decision.validateAcceptOrder(order)}
          />
        </TourStep>
      </View>
    </View>
  );
}

/** The buttons that the order's status has. */
function RuledButtons(props: CardActionsProps) {
  const { order, flows, isNonPkp, tour, onReload } = props;
  const styles = useStyles();
  const isBusy = useIsChanging(order.invoice_number);
  // Built anew in each render, so the rules see the order and isNonPkp as they are now.
  const { buttonConfig, tripleDots } = getButtonItem(order, cardCallbacks(flows, order, isNonPkp));
  // The empty object lets the reads below give undefined for an order without a shipment, which
  // then counts as not paying.
  const shipment = order.shipment ?? {};
  // The mark may outlast the payment.
  const isPaying =
    order.status_id === STEP.IN_PROCESS && shipment.is_inprogress_payment_shipping_seller;
  // The row has a line and padding of its own, which would show even with nothing inside.
  if (buttonConfig.length === 0 && !tripleDots.visible && !isPaying) return null;
  // Counts the ruled buttons alone: two share the width as halves, while a single one keeps its
  // own width even beside the badge or the menu.
  const isSpread = buttonConfig.length > 1;
  // The label serves as key, so labels must differ within one order. While the order is changing,
  // just the primary button shows it. When the payment time ends, the badge calls onReload to
  // fetch the order's new state.
  return (
    <View style={[styles.row, getStylesByStatus(isSpread)]}>
      {isPaying && (
        <BadgeRemainPayment
          expiredAt={shipment.expired_at_payment_shipping_seller}
          onEnd={onReload}
        />
      )}
      {buttonConfig.map(({ label, isPrimary, onPress }) => (
        <View key={label} style={isSpread && styles.half}>
          <TourStep tour={tour} of="sending" onNext={onPress}>
            <VornaButton
              size="md"
              variant={isPrimary ? 'solid' : 'outline'}
              label={label}
              isLoading={isPrimary && isBusy}
              style={styles.whole}
              onPress={onPress}
            />
          </TourStep>
        </View>
      ))}
      {tripleDots.visible && <ButtonDropdown icon={<IconKebab />} menu={tripleDots.config} />}
      {isPaying && shipment.is_cancel_shipping_cost_seller && <CancelShipment {...props} />}
    </View>
  );
}

function CancelShipment({ order, flows, onReload }: CardActionsProps) {
  // Checked here once for both places that show the button, at READY and during a payment.
  if (!FEATURE_FLAG.CANCEL_SHIPPING_SUBS) return null;
  return (
    <ButtonCancelShipment
      withBorder
      invoiceNumber={order.invoice_number}
      orderName={order.sales_order_number}
      onFulfilled={onReload}
      onSelectCourier={() => flows().sending.chooseCourier(order)}
    />
  );
}

const useStyles = makeStyles((c) => ({
  // The time left for a payment and its button don't fit side by side on a small phone.
  row: { ...lineAbove(c), flexWrap: 'wrap', alignItems: 'center', gap: 6, padding: 12 },
  // As high as the other one, whose label may take two lines.
  half: { flex: 1, alignSelf: 'stretch' },
  whole: { flexGrow: 1 },
}));
