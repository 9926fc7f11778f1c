/*
 * Puts the three ways of delivery on one page, with a single button that saves them together.
 * `useShipment` holds the data and the saving, `useShipmentTours` the bubbles, and
 * `useCouriersNotice` the notice about couriers that are down. This component joins them: a switch
 * here changes the settings and also starts or ends a tour.
 */
import { StyleSheet, View } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { LoaderComponent } from '../../../components/base/LoaderComponent';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { ModalMain } from '../../../components/dialogs/ModalMain';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { Page } from '../../../components/page/Page';
import { ShownBubble, TourStop } from '../../../components/walkthrough/TourStop';
import { useFeatureFlag } from '../../../core/flags/remoteFlags';
import { IconInfoBig } from '../../../foundation/icons';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import { ShipmentTakeAway } from '../places/ShipmentTakeAway';
import { COURIERS_DOWN, CourierSection } from './CourierSection';
import { OwnCourierSection } from './OwnCourierSection';
import { Section } from './Section';
import { useCouriersNotice } from './useCouriersNotice';
import { useShipment } from './useShipment';
import { useShipmentTours } from './useShipmentTours';

/** How buyers can get the store's goods: by couriers, by the store's own, or by fetching them. */
export function Shipment() {
  // One flag drives both the notice that opens over the page and the locked cards in the courier
  // section.
  const areDown = useFeatureFlag('is_disabled_biteship');
  const notice = useCouriersNotice(areDown);
  // `page` is the ref for `Page`; everything else is read by name below.
  const { page, ...shipment } = useShipment();
  const { own, hasPickup } = shipment;
  // Gets the own courier's state too, with `isReady` telling that its settings have arrived.
  const tours = useShipmentTours({ ...own, isReady: shipment.hasOwnCourier });
  // `forgive` comes before the switch on both ways. Switching on starts the tour at "own";
  // switching off ends it, because the fee, days and radius that its stops wrap are no longer
  // drawn.
  const switchOwn = (isOn: boolean) => {
    own.forgive();
    own.switchOn(isOn);
    if (isOn) tours.start('own');
    else tours.end();
  };
  // The other way round: delivery everywhere takes the radius input and the map button off the
  // screen, so the tour ends. Switching it off brings them back and starts the tour at "radius".
  const switchEverywhere = (isOn: boolean) => {
    own.switchEverywhere(isOn);
    if (isOn) tours.end();
    else tours.start('radius');
  };
  // The provider must surround the page, because the stops inside the sections and the footer read
  // the bubble from it. The loader and the dialogs stand beside the page and not in it, so they
  // don't scroll with its sections. The two ways of closing a dialog, its button and the backdrop,
  // share one handler.
  return (
    <ShownBubble value={tours.bubble}>
      <Page
        ref={page}
        title="Pengiriman"
        contentStyle={styles.sections}
        footer={
          <View style={styles.fill}>
            <TourStop at="save">
              <ButtonMain title="Simpan" isLoad={shipment.isBusy} onPress={shipment.save} />
            </TourStop>
          </View>
        }
      >
        {shipment.isIncomplete && (
          <WrapperLoadList inCard state={NOT_LOADED} onErrorPress={shipment.loadMissing} />
        )}
        <CourierSection
          couriers={shipment.couriers}
          areComing={shipment.areCouriersComing}
          areDown={areDown}
          onChange={shipment.changeCourier}
        />
        <OwnCourierSection
          own={own}
          isLocked={shipment.lacksOwnCourier}
          onSwitch={switchOwn}
          onSwitchEverywhere={switchEverywhere}
        />
        <Section
          title="Ambil di Tempat"
          text="Silakan aktifkan ambil di tempat jika Kamu ngin menyediakan layanan pengambilan barang di lokasimu atau di Bazaar Vorna (apabila Kamu ikut Bazaar)"
          isOn={hasPickup}
          onSwitch={shipment.switchPickup}
        >
          {hasPickup && <ShipmentTakeAway isError={shipment.lacksPlace} />}
        </Section>
      </Page>
      <LoaderComponent loading={shipment.isBlocked} />
      <ModalSuccess
        from="register"
        opened={shipment.lacksEverything}
        setOpened={shipment.setLacksEverything}
        illustration={<IconInfoBig width={130} height={130} />}
        title="Gagal Menyimpan"
        desc="Maaf Anda harus memilih salah satu layanan pengiriman"
        btnText="OK"
        onPress={() => shipment.setLacksEverything(false)}
      />
      <ModalMain
        visible={notice.isOpen}
        title="Terdapat Peningkatan Layanan Kurir Vorna UMKM"
        description={COURIERS_DOWN}
        illustration={<Illustration source={{ uri: IMAGE_OSS.TransactionError }} height={180} />}
        buttonTitle="Ok, Mengerti"
        onButtonPress={notice.close}
        onBackdropPress={notice.close}
      />
      <ModalMain
        {...shipment.modal}
        onButtonPress={shipment.closeModal}
        onBackdropPress={shipment.closeModal}
      />
    </ShownBubble>
  );
}

/** The snackbar that says why is gone after a while. */
const NOT_LOADED = { isError: true, message: 'Data pengiriman belum lengkap dimuat.' };

/**
 * Needs nothing from the theme, so it is built once and outside the component.
 */
const styles = StyleSheet.create({
  // The sections reach both edges.
  sections: { padding: 0 },
  fill: { flex: 1 },
});
