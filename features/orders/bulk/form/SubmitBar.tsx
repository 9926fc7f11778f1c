/*
 * Forms the foot of the bulk form: the submit button with its count, the box for choosing all, and
 * a note about chosen orders that the list doesn't show. The counts are worked out anew from the
 * selection and the loaded invoices at each render. Presses change the shared selection or call
 * onSubmit, which opens the question and sends nothing yet.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { TextLink } from '../../../../components/base/TextLink';
import { Tick } from '../../../../components/base/Tick';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { TooltipWalkthrough } from '../../../../components/walkthrough/TooltipWalkthrough';
import { centred, makeStyles, row } from '../../../../foundation/theme';
import { bulkConfig, type BulkType } from '../texts';
import type { Tour } from './useFormTour';
import type { Selection } from './useSelection';

type SubmitBarProps = {
  type: BulkType;
  selection: Selection;
  /** The invoices of the orders in the list. */
  loaded: readonly string[];
  /** A search or filter leaves some out. */
  isNarrowed: boolean;
  tour: Tour;
  onSubmit: () => void;
};

/** The foot of the form: its button, and the box that ticks all orders. */
export function SubmitBar(props: SubmitBarProps) {
  const { type, selection, loaded, isNarrowed, tour, onSubmit } = props;
  const styles = useStyles();
  const { keys, isFull } = selection;
  const shown = loaded.filter((key) => keys.includes(key)).length;
  // With 6 chosen and 4 of them loaded, 2 are hidden. They would still be sent, hence the note and
  // its link, which keeps just the 4.
  const hidden = keys.length - shown;
  // Orders can be hidden without a filter too, when the list has not loaded their page.
  const place = isNarrowed ? 'dengan filter atau pencarian ini' : 'di daftar ini';
  // Needs a shown order, or an empty list would count as all chosen, 0 of 0. At the limit it is
  // ticked early: with 25 loaded and 10 of them chosen nothing more fits, so the next press
  // clears.
  const isAll = shown > 0 && (shown === loaded.length || (isFull && hidden === 0));
  return (
    <View style={styles.bar}>
      {hidden > 0 && (
        <Text style={styles.note}>
          {`${hidden} pesanan terpilih tidak tampil ${place}. `}
          <TextLink style={styles.link} onPress={() => selection.keepOnly(loaded)}>
            Batalkan pilihannya
          </TextLink>
        </Text>
      )}
      <View style={styles.row}>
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
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  bar: { flex: 1, gap: 8 },
  note: text.regular12,
  link: { ...text.bold12, color: c.secondary },
  row: { ...row, gap: 12 },
  submit: { flex: 1 },
  all: { ...centred, width: 44, height: 44 },
}));
