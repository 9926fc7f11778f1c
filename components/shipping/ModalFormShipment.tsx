/*
 * Shows the couriers that can carry an order as cards that fold open, and lets the seller go on
 * once a service is chosen. The hook loads the couriers and owns the choosing store; the sheet
 * reads the chosen service from the hook, while the cards subscribe to the store themselves and
 * send presses back to it. A feature flag switches between two layouts of the cost information,
 * and orders on credit drop the parts about gain and loss.
 */
import { Text, View } from 'react-native';
import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import { useViewStore } from '../../core/state/viewStore';
import { IconHelp } from '../../foundation/icons';
import { IllusGeneralEmptyState } from '../../foundation/illustrations';
import { getShipsubsDiffStatus } from '../../foundation/orderShipping';
import { infoShippingSubscription } from '../../foundation/outsideLinks';
import { makeStyles, openSans, row, useRoom } from '../../foundation/theme';
import type { ShipsubsCourier } from '../../services/types/courierOffers';
import { TextLink } from '../base/TextLink';
import { ButtonMain } from '../buttons/ButtonMain';
import { EmptyList } from '../list/EmptyList';
import { WrapperLoadList } from '../list/WrapperLoadList';
import { Sheet } from '../sheets/Sheet';
import { Stepper } from '../stepper/Stepper';
import { BadgePayShipment } from './BadgePayShipment';
import { BadgeShipmentSubscription } from './BadgeShipmentSubscription';
import { DropdownShipsubs } from './DropdownShipsubs';
import { OrderLocation } from './OrderLocation';
import type { ShipsubsChoice } from './choice';
import { chosenOf, useModalFormShipment, type ChoosingStore } from './useModalFormShipment';

type ModalFormShipmentProps = {
  visible: boolean;
  /**
   * An order on credit. It has three steps instead of two, and neither the buyer's budget badge
   * nor a gain or loss is shown for it.
   */
  isTempo: boolean;
  /**
   * Not read in the component itself. It reaches the hook with the rest of the props, as onSubmit
   * does.
   */
  invoiceNumber: string;
  /** Where the order goes. */
  sellerAddress?: string;
  onBack: () => void;
  onClose: () => void;
  /** With what the buyer paid for shipping. */
  onSubmit: (choice: ShipsubsChoice, shippingCost: number) => void;
};

/** The first step of sending an order by subscription: its courier and service. */
export function ModalFormShipment(props: ModalFormShipmentProps) {
  const { visible, isTempo, sellerAddress, onBack, onClose } = props;
  const styles = useStyles();
  const window = useRoom();
  // What is left in request includes the loading state of the courier list, which WrapperLoadList
  // turns into loading, error or content; load is its retry.
  const { couriers, shippingCost, choosing, selectedCourier, load, submit, ...request } =
    useModalFormShipment(props);
  // When on, the destination with the shipping cost stands above the list and a link about costs
  // below the buttons. Without an address it falls back to the budget badge, which credit orders
  // don't get. When off, the badge for the chosen service's gap appears under the list instead.
  const isSimple = FEATURE_FLAG.SIMPLIFY_SHIPSUBS;
  // The empty string keeps the badge under the list away for orders on credit, whatever price_gap
  // the chosen service has.
  const difference = isTempo ? '' : getShipsubsDiffStatus(selectedCourier.price_gap).status;
  return (
    <Sheet
      visible={visible}
      title="Kirim Pesanan"
      onClose={onClose}
      header={<Stepper current={0} length={isTempo ? 3 : 2} disabled />}
      footer={
        <View style={styles.footer}>
          <View style={styles.buttons}>
            <ButtonMain inverse title="Batal" onPress={onBack} />
            <ButtonMain
              title="Lanjutkan"
              disabled={!selectedCourier.service_type_code}
              onPress={submit}
            />
          </View>
          {isSimple && <MoreAboutCosts />}
        </View>
      }
    >
      <View style={[styles.content, { minHeight: window.height / 3 }]}>
        {isSimple && sellerAddress ? (
          <OrderLocation address={sellerAddress} cost={shippingCost} isTempo={isTempo} />
        ) : (
          !isTempo && <BadgePayShipment budget={shippingCost} />
        )}
        <WrapperLoadList state={request.getShipmentSubscriptionCouriers} onErrorPress={load}>
          {couriers?.map((courier, index) => (
            <CourierCard
              key={courier.courier_code ?? index}
              courier={courier}
              choosing={choosing}
              isTempo={isTempo}
            />
          ))}
          {!couriers?.length && (
            <EmptyList picture={IllusGeneralEmptyState} title="Tidak ada layanan yang tersedia" />
          )}
        </WrapperLoadList>
        {!isSimple && Boolean(difference) && <BadgeShipmentSubscription type={difference} />}
      </View>
    </Sheet>
  );
}

/**
 * Cards get the store itself and not its current values, so that each can subscribe to just the
 * part it shows.
 */
type CourierCardProps = { courier: ShipsubsCourier; choosing: ChoosingStore; isTempo: boolean };

/** Opening one card renders that one and the one that closes, no other. */
function CourierCard({ courier, choosing, isTempo }: CourierCardProps) {
  // The selector returns a plain boolean. When the focus moves from courier A to courier B, it
  // changes for those two and stays false for the others, which therefore needn't render.
  // Returning courierFocus itself would change the value in all the cards.
  const isOpen = useViewStore(choosing, (state) => state.courierFocus === courier.courier_code);
  // Picks this courier's value out of the shared state, so the card needs no selection prop from
  // the sheet.
  const value = useViewStore(choosing, (state) => chosenOf(state, courier));
  return (
    <DropdownShipsubs
      data={courier}
      show={isOpen}
      value={value}
      isTempo={isTempo}
      onCollapsiblePress={() => choosing.onCourierFocus(courier)}
      onCourierSelect={(service) => choosing.onCourierSelect(courier, service)}
    />
  );
}

/**
 * Part of the footer, so it stays with the buttons and not with the list of couriers. The link
 * opens the explanation of subscription shipping costs.
 */
function MoreAboutCosts() {
  const styles = useStyles();
  return (
    <View style={styles.more}>
      <IconHelp width={16} height={16} />
      <Text style={styles.text}>
        Info biaya pengiriman selengkapnya
        <TextLink style={styles.link} onPress={infoShippingSubscription}>
          {' baca di sini'}
        </TextLink>
      </Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  content: { gap: 8 },
  footer: { flex: 1, gap: 12 },
  buttons: { flexDirection: 'row', gap: 16 },
  more: { ...row, justifyContent: 'center', gap: 4 },
  text: text.regular12,
  link: { fontFamily: openSans.bold, color: c.secondary },
}));
