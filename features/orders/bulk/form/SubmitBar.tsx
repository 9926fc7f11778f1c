import { StyleSheet, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { Tick } from '../../../../components/base/Tick';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { TooltipWalkthrough } from '../../../../components/walkthrough/TooltipWalkthrough';
import { centred } from '../../../../foundation/theme';
import { bulkConfig, type BulkType } from '../texts';
import type { Tour } from './useFormTour';
import type { Selection } from './useSelection';

type SubmitBarProps = {
  type: BulkType;
  selection: Selection;
  /** The invoices of the orders in the list. */
  loaded: readonly string[];
  tour: Tour;
  onSubmit: () => void;
};

/** The foot of the form: its button, and the box that ticks all orders. */
export function SubmitBar({ type, selection, loaded, tour, onSubmit }: SubmitBarProps) {
  const { keys, isAll } = selection;
  return (
    <>
      <View style={styles.submit}>
        <TooltipWalkthrough {...tour.at('submit')}>
          <View style={styles.row}>
            <ButtonMain
              title={`${bulkConfig[type].title_button_submit} ${keys.length} Pesanan Sekaligus`}
              disabled={keys.length === 0}
              onPress={onSubmit}
            />
          </View>
        </TooltipWalkthrough>
      </View>
      <TooltipWalkthrough {...tour.at('all')}>
        <Press
          role="checkbox"
          aria-checked={isAll}
          aria-label="Pilih Semua"
          style={styles.all}
          onPress={() => (isAll ? selection.clear() : selection.addAll(loaded))}
        >
          <Tick isOn={isAll} />
        </Press>
      </TooltipWalkthrough>
    </>
  );
}

const styles = StyleSheet.create({
  submit: { flex: 1 },
  row: { flexDirection: 'row' },
  all: { ...centred, width: 44, height: 44 },
});
