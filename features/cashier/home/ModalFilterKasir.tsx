/*
 * Lets the seller choose status, period and payment method, and shows the calendar inside the same
 * sheet instead of over it. Choices are held back in two stages: days tapped in the calendar stay
 * in `days` until "Pilih" passes them to `onChoose`, and the choices stay with the caller until
 * "Simpan". While the calendar is shown it takes the place of the method field, and the footer
 * changes with it.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Calendar } from '../../../components/dates/Calendar';
import { Sheet } from '../../../components/sheets/Sheet';
import { makeStyles } from '../../../foundation/theme';
import { isFiltered, METHODS, type SaleFilter } from '../saleFilter';
import { MethodField, RangeField, StatusField } from './FilterFields';

type ModalFilterKasirProps = {
  visible: boolean;
  /** Hides the sheet. The choices stay, but count only after "Simpan". */
  onClose: () => void;
  choices: SaleFilter;
  onChoose: (more: Partial<SaleFilter>) => void;
  onReset: () => void;
  /**
   * Within reach once `isFiltered(choices)` holds; going back to the whole list is the work of
   * `onReset`.
   */
  onSimpan: () => void;
};

/** By what the list of sales is narrowed; in `WhileOpen`. */
export function ModalFilterKasir(props: ModalFilterKasirProps) {
  const { visible, onClose, choices, onChoose, onReset, onSimpan } = props;
  const styles = useStyles();
  const [isCalendarShown, setCalendarShown] = useState(false);
  // Read from the choices on mount and kept apart afterwards, so a later change of `choices.range`
  // doesn't reach the calendar by itself.
  const [days, setDays] = useState<{ start: Date | null; end: Date | null }>(
    choices.range ?? { start: null, end: null },
  );
  const { start, end } = days;
  const submitDays = () => {
    // The 5th alone gives a range from the 5th to the 5th. Without a first day nothing is chosen.
    if (start) onChoose({ range: { start, end: end ?? start } });
    setCalendarShown(false);
  };
  const reset = () => {
    // `days` is a copy, so it has to be emptied along with the choices, or the calendar would
    // still mark the old period.
    setDays({ start: null, end: null });
    onReset();
  };
  return (
    <Sheet
      visible={visible}
      title="Filter"
      onClose={onClose}
      footer={
        isCalendarShown ? (
          <ButtonMain title="Pilih" onPress={submitDays} disabled={!start} />
        ) : (
          <>
            <ButtonMain inverse title="Reset" onPress={reset} />
            <ButtonMain title="Simpan" onPress={onSimpan} disabled={!isFiltered(choices)} />
          </>
        )
      }
    >
      <View style={styles.fields}>
        <StatusField value={choices.status} onChange={(status) => onChoose({ status })} />
        <RangeField range={choices.range} onPress={() => setCalendarShown(true)} />
        {isCalendarShown ? (
          <Calendar
            startDate={start}
            endDate={end}
            onDateChange={(day, kind) =>
              setDays((held) =>
                kind === 'END_DATE' ? { ...held, end: day } : { ...held, start: day },
              )
            }
            previous={<Text style={styles.turn}>prev</Text>}
            next={<Text style={styles.turn}>next</Text>}
          />
        ) : (
          <MethodField
            options={METHODS.list}
            value={choices.payment}
            onChange={(payment) => onChoose({ payment })}
          />
        )}
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles((c, text) => ({
  fields: { gap: 16 },
  turn: { ...text.semiBold14, color: c.secondary },
}));
