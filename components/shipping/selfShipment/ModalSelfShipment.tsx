/*
 * Puts a practice run of sending an order into a sheet. One state hook says which step is active;
 * that step selects the component to draw and tells the tour hook which tour to begin. The tour's
 * current bubble is provided through `ShownBubble` to the tips around the steps and around the
 * confirming button.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { getProfile } from '../../../core/session/profile';
import { useAppDispatch } from '../../../core/state/appState';
import { IconArrowLeft } from '../../../foundation/icons';
import { disc, makeStyles, outlined, useRoom } from '../../../foundation/theme';
import { after } from '../../../foundation/wait';
import { Press } from '../../base/Press';
import { ButtonMain } from '../../buttons/ButtonMain';
import { startsSwipes } from '../../presenter/keepTouch';
import { Sheet } from '../../sheets/Sheet';
import { ShownBubble } from '../../walkthrough/TourStop';
import { SelfShipment, SentMethod, ThridParty, Tip } from './steps';
import { useModalSelfShipment } from './useModalSelfShipment';
import { useWalkthroughSelfShipment } from './useWalkthroughSelfShipment';

type ModalSelfShipmentProps = { visible: boolean; onClose: () => void };

/**
 * The keys are those of `StepKey`, and the components all accept the same props, so the active
 * step can be looked up and drawn without a switch.
 */
const STEPS = {
  'sent-method': SentMethod,
  'self-shipment': SelfShipment,
  'third-party': ThridParty,
};

/** Shows on an example how an order is sent without the marketplace. Nothing is sent. */
export function ModalSelfShipment({ visible, onClose }: ModalSelfShipmentProps) {
  const dispatch = useAppDispatch();
  // What `after` returns becomes the effect's cleanup, which React runs when `visible` changes
  // again or the component goes away.
  useEffect(() => {
    if (visible) return undefined;
    // The tours that were finished are among the seller's flags at the next opening.
    return after(350, () => void dispatch(getProfile()));
  }, [dispatch, visible]);
  return (
    <Sheet visible={visible} onGesture={onClose} label="Kirim Pesanan">
      <Example />
    </Sheet>
  );
}

/**
 * Holds the forms, the history and the tours below the sheet rather than beside it, so they last
 * no longer than the sheet's content stays mounted.
 */
function Example() {
  const styles = useStyles();
  // The scrolled part gets at most two thirds of this: a height of 900 allows 600, and a shorter
  // step takes just what it needs.
  const { height } = useRoom();
  const state = useModalSelfShipment();
  const tours = useWalkthroughSelfShipment(state.stepperActive);
  // The capital letter matters: JSX would read a lower-case tag as a built-in element name.
  const Step = STEPS[state.stepperActive];
  return (
    <ShownBubble value={tours.bubble}>
      {/* The buttons stay in reach, and their tips in view. */}
      <ScrollView
        style={{ maxHeight: (height * 2) / 3 }}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
      >
        <View {...startsSwipes}>
          <Step {...state} startTour={tours.start} />
        </View>
      </ScrollView>
      {state.onBack && (
        <View style={styles.footer}>
          <Press style={styles.back} onPress={state.onBack} aria-label="Kembali">
            <IconArrowLeft />
          </Press>
          <View style={styles.confirm}>
            <Tip at="confirm">
              <ButtonMain title="Konfirmasi Kirim" />
            </Tip>
          </View>
        </View>
      )}
    </ShownBubble>
  );
}

/**
 * The back button is a fixed disc of 44, and `confirm` stretches over the rest of the row.
 */
const useStyles = makeStyles((c) => ({
  footer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  back: { ...outlined(c), ...disc(44) },
  confirm: { flex: 1 },
}));
