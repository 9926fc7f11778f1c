/*
 * Lets the seller pick one courier from the store's shipment list and hands its name to onOpen as
 * the parameters of the bulk form. The choice and the position in a two-step walkthrough are local
 * state here: the first tooltip wraps the couriers, the second the button that goes on. Whether
 * the tour shows at all is asked of useBulkTours, which is also told how it ended.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { Sheet } from '../../../../components/sheets/Sheet';
import { TooltipWalkthrough } from '../../../../components/walkthrough/TooltipWalkthrough';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import type { RouteParams } from '../../../../core/navigation/params';
import { useAppSelector } from '../../../../core/state/appState';
import { centred, makeStyles } from '../../../../foundation/theme';
import { walkthroughConfig } from '../texts';
import { useBulkTours } from '../useBulkTours';

type ModalCourierBulkProps = {
  visible: boolean;
  onClose: () => void;
  onOpen: (params: RouteParams['form-bulk-transaction']) => void;
};

/** With which courier several orders are to go out. */
export function ModalCourierBulk({ visible, onClose, onOpen }: ModalCourierBulkProps) {
  const styles = useStyles();
  const tours = useBulkTours();
  const couriers = useAppSelector((state) => state.shipment.courier);
  // Undefined until a courier is pressed, which keeps "Lanjut" disabled; so the form isn't opened
  // from here without a courier.
  const [selected, setSelected] = useState<string>();
  const [step, setStep] = useState(1);
  // Both tooltips depend on this, so neither shows while the sheet is closed, and both go as soon
  // as the tour no longer counts as new, whatever the step is.
  const hasTour = visible && FEATURE_FLAG.WALKTHROUGH_SENT_ORDER && tours.isNew('courier');
  // Builds the handler for either way of ending the tour: end('skip') calls tours.skip('courier'),
  // end('finish') calls tours.finish('courier'). Both also close the sheet, without going on to
  // the form.
  const end = (how: 'skip' | 'finish') => () => {
    tours[how]('courier');
    onClose();
  };
  return (
    <Sheet
      visible={visible}
      title="Aksi Sekaligus"
      onGesture={onClose}
      footer={
        <>
          <ButtonMain inverse title="Tutup" onPress={onClose} />
          <View style={styles.half}>
            <TooltipWalkthrough
              visible={hasTour && step === 2}
              title="Konfirmasi Kurir"
              description="Klik disini untuk konfirmasi kurir yang dipilih untuk melakukan pengiriman sekaligus."
              currentStep={2}
              maxStep={2}
              end
              onDone={end('finish')}
            >
              <View style={styles.row}>
                <ButtonMain
                  title="Lanjut"
                  disabled={!selected}
                  onPress={() => onOpen({ type: 'sent-order', selected, tooltipWalkthrough: 2 })}
                />
              </View>
            </TooltipWalkthrough>
          </View>
        </>
      }
    >
      <TooltipWalkthrough
        {...walkthroughConfig['sent-order'].choice}
        visible={hasTour && step === 1}
        first
        currentStep={1}
        maxStep={2}
        onSkip={end('skip')}
        onNext={() => setStep(2)}
      >
        <View style={styles.couriers}>
          {couriers.map(({ courier_name = '' }) => {
            // The name is at once the key, the choice and what the form receives, so couriers are
            // told apart by name alone.
            const isChosen = courier_name === selected;
            return (
              <Press
                key={courier_name}
                aria-pressed={isChosen}
                style={[styles.courier, isChosen && styles.chosen]}
                onPress={() => setSelected(courier_name)}
              >
                <Text style={[styles.name, isChosen && styles.chosenName]}>{courier_name}</Text>
              </Press>
            );
          })}
        </View>
      </TooltipWalkthrough>
    </Sheet>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  half: { flex: 1 },
  row: { flexDirection: 'row' },
  couriers: { flexDirection: 'row', flexWrap: 'wrap' },
  courier: { ...card, ...centred, width: '23%', minHeight: 52, margin: '1%', padding: 4 },
  chosen: { borderColor: c.secondary },
  name: { ...text.regular10, textAlign: 'center' },
  chosenName: { color: c.secondary },
}));
