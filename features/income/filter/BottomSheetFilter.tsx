/*
 * Shows the filter groups as rows of chips, with a field for the days below them. Nothing is
 * chosen in here: a press reports positions to the parent, which hands back new data with other
 * chips active. The days are picked in a separate calendar that the field asks for.
 */
import { ScrollView, Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { FilterBand } from '../../../components/categories/CategoryFilter';
import { Sheet } from '../../../components/sheets/Sheet';
import { IconCalendar } from '../../../foundation/icons';
import { boxed, chip, makeStyles, outlined } from '../../../foundation/theme';
import type { FilterGroup } from './historyFilter';

type BottomSheetFilterProps = {
  isVisible?: boolean;
  data?: readonly FilterGroup[];
  /** The chosen days, as a text. */
  date?: string;
  /**
   * Both numbers are positions in data and its filterList, the same form that choose in
   * historyFilter takes: (0, 1) there means "Penarikan Saldo". Sorting or hiding chips in this
   * sheet would make them point at another option.
   */
  onPressFilter?: (group: number, option: number) => void;
  onPressShowCalendar?: () => void;
  /**
   * Wired to the sheet's onClose, whose place "Reset" takes. It must not be mistaken for closing:
   * the sheet stays open unless the parent closes it.
   */
  onPressReset?: () => void;
  onPressDone?: () => void;
  onClose?: () => void;
};

/** What the history is narrowed by; "Tampilkan Hasil" makes it count. */
export function BottomSheetFilter(props: BottomSheetFilterProps) {
  // With no data only the field for the days remains. Group titles and option titles are keys, so
  // they must be unique within their lists.
  const { data = [], date, onPressFilter, onClose = null } = props;
  const styles = useStyles();
  return (
    <Sheet
      visible={props.isVisible}
      title="Filter"
      // It takes the cross's place; only "Tutup" and the gestures close the sheet.
      closeText="Reset"
      onClose={() => props.onPressReset?.()}
      onGesture={onClose}
      isWide
      footer={
        <>
          <ButtonMain inverse title="Tutup" onPress={props.onClose} />
          <ButtonMain title="Tampilkan Hasil" onPress={props.onPressDone} />
        </>
      }
    >
      {data.map(({ title, filterList }, group) => (
        <View key={title}>
          <FilterBand title={title} />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.chips}
          >
            {filterList.map(({ filterTitle, isActive }, option) => (
              <Press
                key={filterTitle}
                style={[styles.chip, isActive && styles.active]}
                onPress={() => onPressFilter?.(group, option)}
                aria-selected={isActive}
              >
                <Text style={[styles.label, isActive && styles.activeLabel]}>{filterTitle}</Text>
              </Press>
            ))}
          </ScrollView>
        </View>
      ))}
      <FilterBand title="Rentang Tanggal" />
      <Press style={styles.field} onPress={props.onPressShowCalendar}>
        <Text style={date ? styles.date : styles.placeholder}>
          {date || 'Pilih Rentang Tanggal'}
        </Text>
        <IconCalendar />
      </Press>
    </Sheet>
  );
}

/**
 * The active styles come second in their arrays and override the border, ground and text colour of
 * the plain chip; for an inactive chip the false entry is ignored.
 */
const useStyles = makeStyles((c, text) => ({
  chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  chip: chip(c),
  active: { borderColor: c.secondary, backgroundColor: c.secondaryTint },
  label: text.regular12,
  activeLabel: { color: c.secondary },
  field: {
    ...outlined(c),
    ...boxed,
    justifyContent: 'space-between',
    minHeight: 48,
    marginHorizontal: 16,
    marginVertical: 12,
    borderRadius: 4,
  },
  date: text.regular14,
  placeholder: { ...text.regular14, color: c.textPlaceholder },
}));
