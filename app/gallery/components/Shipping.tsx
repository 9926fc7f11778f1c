/*
 * Shows the shipping parts: a self-shipment modal, courier rows, price differences, and payment
 * badges and QRIS covers. Only the modal has state, a boolean set by its button and cleared on
 * close. The other parts take constants, chosen so that a positive, a negative and a zero price
 * gap can be compared side by side.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  BadgePayShipment,
  BadgeRemainPayment,
  BadgeShipmentSubscription,
  ButtonMain,
  ListSelectMain,
  ListShipmentCourier,
} from '../../../components/basic';
import { CoverQris, CoverQrisPayment } from '../../../components/cover';
import { ModalSelfShipment } from '../../../components/featureModal';
import { PriceGap } from '../../../components/shipping/PriceGap';
import { Group } from '../Group';

const LOGO = 'files.umkm.example/seed/logo-kilat.png';
/**
 * 90,000,000 ms is 25 hours, an hour more than a day. It is worked out once at module load, so the
 * badge and the QRIS cover share the same deadline and reopening the group does not renew it.
 */
const tomorrow = new Date(Date.now() + 90_000_000).toISOString();

export function Shipping() {
  const [isOpen, setOpen] = useState(false);
  // The price of each courier row is derived from its gap so that budget minus price equals
  // priceDiff. A gap of 3000 gives 17,000 (under the budget of 20,000), -1500 gives 21,500 (over
  // it) and 0 gives 20,000, which is also the active row. The gaps double as keys and so must stay
  // distinct.
  return (
    <>
      <Group title="ModalSelfShipment">
        <ButtonMain inverse title="Kirim dengan armada sendiri?" onPress={() => setOpen(true)} />
        <ModalSelfShipment visible={isOpen} onClose={() => setOpen(false)} />
      </Group>
      <Group title="ListShipmentCourier, ListSelectMain">
        {[3000, -1500, 0].map((gap) => (
          <ListShipmentCourier
            key={gap}
            title="Kilat Ekspres"
            logo={LOGO}
            active={gap === 0}
            budget={20_000}
            price={20_000 - gap}
            priceDiff={gap}
          />
        ))}
        <ListShipmentCourier title="Kilat Ekspres" logo={LOGO} price={15_000} isTempo />
        <ListShipmentCourier title="Kurir Pribadi" isSelfKurir />
        <ListSelectMain title="Reguler - " description="Tiba 2-3 hari" active />
        <ListSelectMain title="Reguler - " description="Tiba 2-3 hari" withRadio />
      </Group>
      <Group title="PriceGap, BadgePayShipment, BadgeShipmentSubscription">
        <PriceGap gap={5000} />
        <PriceGap gap={-2500} />
        <PriceGap gap={0} />
        <BadgePayShipment budget={20_000} />
        <BadgeShipmentSubscription type="INCOME" />
        <BadgeShipmentSubscription type="LOSS" />
      </Group>
      <Group title="BadgeRemainPayment, CoverQrisPayment, CoverQris">
        <BadgeRemainPayment expiredAt={tomorrow} />
        <View style={{ marginHorizontal: -16 }}>
          <CoverQrisPayment qris="files.umkm.example/seed/qris-code.png" limit={tomorrow} />
          <CoverQris qris="files.umkm.example/seed/qris-code.png" />
        </View>
      </Group>
    </>
  );
}
