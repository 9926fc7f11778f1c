/*
 * Offers two buttons, one for all days and one that opens a sheet to pick a first and a last day.
 * One state value, `sheet`, decides which of the two modals shows, so they are never both asked to
 * be visible. The range sheet opens the calendar for one end, and closing the calendar leads back
 * to the range sheet. Picked days gather in `days`; the caller hears of them through `onChange`
 * when `submit` runs, or gets an empty range from `showAll`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { DateWheel } from '../../../../components/dates/Wheel';
import { PickerField } from '../../../../components/fields/PickerField';
import { Modal } from '../../../../components/sheets/Modal';
import { formatDate } from '../../../../foundation/dates';
import { IconCalendar } from '../../../../foundation/icons';
import { lineBelow, makeStyles, useColors } from '../../../../foundation/theme';

/** The first and the last day, "YYYY-MM-DD"; all days without them. */
export type DateRange = { from?: string; to?: string };
/**
 * Doubles as the key in `Days` and as the value of `sheet` while the calendar for that end is
 * open.
 */
type End = 'from' | 'to';
type Days = { from: Date; to?: Date };

/**
 * `as const` keeps the ends as literal types, so `days[end]` and `pickDate(end)` type-check in the
 * loop that draws the fields.
 */
const ENDS = [
  { end: 'from', label: 'Tanggal Mulai' },
  { end: 'to', label: 'Tanggal Akhir' },
] as const;
const CALENDAR = { width: 16, height: 16 };

/**
 * A function rather than a constant, so a reset takes the day on which it happens. The last day
 * stays unset, and its field shows the placeholder.
 */
const today = (): Days => ({ from: new Date() });
/**
 * An empty text becomes undefined, so an end that wasn't picked is left open instead of being
 * reported as an empty date. Confirming untouched fields on 5 March 2024 reports `from`
 * "2024-03-05" and no `to`.
 */
const written = (day?: Date) => formatDate(day, 'YYYY-MM-DD') || undefined;

/** Chooses all days or a range of them. The range counts once it is confirmed. */
export function RangeHeader({ onChange }: { onChange: (range: DateRange) => void }) {
  const styles = useStyles();
  const { secondary } = useColors();
  const [days, setDays] = useState(today);
  // Where the calendar starts for an end without a day. It is kept in state so that the wheel gets
  // the same date on each render, not a new one every time.
  const [now] = useState(() => new Date());
  const [sheet, setSheet] = useState<'range' | End>();
  // It stays while the calendar slides away.
  const [edited, setEdited] = useState<End>('from');
  const close = () => setSheet(undefined);
  // Also the way out of the calendar. The day chosen there stays in `days`, since each change of
  // the wheel is stored at once.
  const backToRange = () => setSheet('range');
  // Both are set together: `sheet` opens the calendar, and `edited` tells it which day to show and
  // to change. While "to" is edited, the first day is the minimum.
  const pickDate = (end: End) => {
    setEdited(end);
    setSheet(end);
  };
  // Resets the fields as well, or the sheet would open later with days that no longer match the
  // list.
  const showAll = () => {
    setDays(today());
    onChange({});
  };
  const submit = () => {
    close();
    onChange({ from: written(days.from), to: written(days.to) });
  };
  return (
    <View style={styles.header}>
      <ButtonMain inverse title="Semua Tanggal" onPress={showAll} />
      <ButtonMain
        inverse
        title="Pilih Tanggal"
        iconRight={<IconCalendar {...CALENDAR} color={secondary} />}
        onPress={backToRange}
      />
      <Modal
        visible={sheet === 'range'}
        title="Pilih Tanggal"
        height={230}
        buttonClose
        onClosePress={close}
        onSwipeComplete={close}
        onBackButtonPress={close}
        body={
          <View style={styles.range}>
            <View style={styles.fields}>
              {ENDS.map(({ end, label }) => (
                <View key={end} style={styles.field}>
                  <PickerField
                    label={label}
                    text={formatDate(days[end], 'DD MMMM YYYY')}
                    placeholder={`Pilih ${label}`}
                    textStyle={styles.day}
                    icon={<IconCalendar {...CALENDAR} />}
                    onPress={() => pickDate(end)}
                  />
                </View>
              ))}
            </View>
            <ButtonMain title="Tampilkan Hasil" onPress={submit} />
          </View>
        }
      />
      <Modal
        visible={sheet === 'from' || sheet === 'to'}
        title="Pilih Tanggal"
        height={400}
        buttonClose
        onClosePress={backToRange}
        onSwipeComplete={backToRange}
        onBackButtonPress={backToRange}
        body={
          <View style={styles.calendar}>
            <DateWheel
              date={days[edited] ?? now}
              minimum={edited === 'to' ? days.from : undefined}
              onDateChange={(day) => setDays({ ...days, [edited]: day })}
            />
          </View>
        }
      />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  header: { ...lineBelow(c), flexDirection: 'row', gap: 12, padding: 16 },
  range: { gap: 16 },
  fields: { flexDirection: 'row', gap: 12 },
  field: { flex: 1 },
  day: { fontSize: 12 },
  calendar: { alignSelf: 'center', width: 300 },
}));
