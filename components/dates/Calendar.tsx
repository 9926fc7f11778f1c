/*
 * Draws one month as a grid of days and reports presses, for a single day or for a range. Its only
 * state is the month on show; the chosen days come in as props and go back through `onDateChange`.
 * Every cell receives all the calendar's props and works out for itself whether it is chosen, lies
 * between or is disabled. It compares days as numbers, not as dates. A range takes two presses,
 * and the parent has to pass the first day back before the second can end it.
 */
import { useState, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { formatDate, toDate, type Moment } from '../../foundation/dates';
import { centred, makeStyles, openSans, row } from '../../foundation/theme';
import { QuickPresses } from '../../platform/input/pressPlaces';
import { Press } from '../base/Press';
import { Icon } from './Icon';
import { dayNumber, monthDays } from './days';

type CalendarProps = {
  /** The chosen range, or the chosen day. */
  startDate?: Moment;
  /**
   * Ignored with `isSingle`.
   */
  endDate?: Moment;
  /**
   * A new first day comes with an empty last day, so that no parent keeps a range that runs
   * backwards.
   */
  onDateChange?: (date: Date | null, kind: 'START_DATE' | 'END_DATE') => void;
  /** Chooses one day only. */
  isSingle?: boolean;
  /** The chosen day gets a frame instead of a filled mark. */
  isOutlined?: boolean;
  /**
   * Both limits can be chosen themselves; only days beyond them are disabled. The month buttons
   * don't stop at them.
   */
  minDate?: Moment;
  maxDate?: Moment;
  /** So many days may lie between the first and the last one. */
  maxRangeDays?: number;
  /** What the month buttons show instead of their chevrons. */
  previous?: ReactNode;
  next?: ReactNode;
};

/**
 * Monday comes first. The names sit over the columns of the grid, so their order has to match the
 * one in which `monthDays` gives the days.
 */
const WEEKDAYS = ['Sen', 'Sel', 'Rab', 'Kam', 'Jum', 'Sab', 'Min'];

/** The month calendar of every date sheet. The parent keeps the chosen days. */
export function Calendar(props: CalendarProps) {
  const styles = useStyles();
  // Read once, at mounting. A `startDate` that changes later moves the mark but not the month on
  // show.
  const [shown, setShown] = useState(() => toDate(props.startDate) ?? firstOpen(props.minDate));
  const [year, month] = [shown.getFullYear(), shown.getMonth()];
  // `Date` carries over the year: month 11 plus 1 becomes January of the next year, month 0 minus
  // 1 December of the one before. Going to day 1 keeps a 31st from spilling over into the month
  // after a shorter one.
  const changeMonth = (by: number) => setShown(new Date(year, month + by, 1));
  return (
    <QuickPresses>
      <View style={styles.row}>
        <Press style={styles.arrow} onPress={() => changeMonth(-1)} aria-label="Bulan sebelumnya">
          {props.previous === undefined ? <Icon /> : props.previous}
        </Press>
        <Text role="heading" aria-live="polite" style={styles.month}>
          {formatDate(shown, 'MMMM YYYY')}
        </Text>
        <Press style={styles.arrow} onPress={() => changeMonth(1)} aria-label="Bulan berikutnya">
          {props.next === undefined ? <Icon rotate={180} /> : props.next}
        </Press>
      </View>
      <View style={styles.row}>
        {WEEKDAYS.map((name) => (
          <Text key={name} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
      <View style={styles.days}>
        {monthDays(year, month).map((day) => (
          <Day key={day.getTime()} {...props} day={day} isOutside={day.getMonth() !== month} />
        ))}
      </View>
    </QuickPresses>
  );
}

/** Where a calendar without a choice starts: today, or the first day that can be chosen. */
const firstOpen = (minDate: Moment) =>
  new Date(Math.max(Date.now(), toDate(minDate)?.getTime() ?? 0));

type DayProps = CalendarProps & { day: Date; isOutside: boolean };

function Day(dayProps: DayProps) {
  const { day, isOutside, isSingle = false, isOutlined = false, onDateChange, ...props } = dayProps;
  const styles = useStyles();
  const number = dayNumber(day) ?? 0;
  const start = dayNumber(props.startDate);
  const end = isSingle ? undefined : dayNumber(props.endDate);
  // True when a press on this day would complete the range: a first day is set, no last one, and
  // this day isn't earlier. The first day itself qualifies, which gives a range of one day. An
  // earlier day doesn't, so pressing it starts anew.
  const isEnding = !isSingle && start !== undefined && end === undefined && number >= start;
  // A limit that is left out becomes infinite and so disables nothing. The range limit counts only
  // while the last day is being chosen: with a start of 100 and `maxRangeDays` 7, day 107 can be
  // pressed and 108 can't. Days before the start stay open for a new beginning.
  const isDisabled =
    number < (dayNumber(props.minDate) ?? -Infinity) ||
    number > (dayNumber(props.maxDate) ?? Infinity) ||
    (isEnding && number - start > (props.maxRangeDays ?? Infinity));
  const isChosen = number === start || number === end;
  const isBetween = start !== undefined && end !== undefined && number > start && number < end;
  // Unless it ends a range, a press sets the first day and then, for ranges, clears the last one.
  // Both calls come within the same press, so a parent that keeps the two days in one state object
  // has to build the second update on the first.
  const press = () => {
    if (isEnding) return onDateChange?.(day, 'END_DATE');
    onDateChange?.(day, 'START_DATE');
    if (!isSingle) onDateChange?.(null, 'END_DATE');
  };
  // The cell shows only a number, so its label carries the full date for screen readers. Days of
  // the neighbouring months are faint but can be pressed like the others.
  return (
    <Press
      style={styles.cell}
      onPress={press}
      disabled={isDisabled}
      hitSlop={0}
      aria-label={formatDate(day, 'D MMMM YYYY')}
      aria-selected={isChosen || isBetween}
    >
      <View
        style={[
          styles.day,
          isBetween && styles.between,
          isChosen && styles.chosen,
          isChosen &&
            end !== undefined &&
            start !== end &&
            styles[number === start ? 'first' : 'last'],
          isChosen && isOutlined && styles.outlined,
        ]}
      >
        <Text
          style={[
            styles.number,
            (isOutside || isDisabled) && styles.faint,
            isChosen && styles.chosenNumber,
            isChosen && isOutlined && styles.outlinedNumber,
          ]}
        >
          {day.getDate()}
        </Text>
      </View>
    </Press>
  );
}

/**
 * Seven cells of a seventh of the width fill a line before it wraps. A chosen day has round ends,
 * as its radius of 19 is half its height of 38. In a range of several days `first` and `last`
 * flatten the side that faces the days between, so the marks join into one band.
 */
const useStyles = makeStyles((c, text) => ({
  row,
  arrow: { ...centred, width: 44, height: 44 },
  month: { ...text.bold16, flex: 1, textAlign: 'center', color: c.primary },
  weekday: {
    ...text.regular12,
    flex: 1,
    paddingVertical: 8,
    textAlign: 'center',
    color: c.textInactive,
  },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { justifyContent: 'center', width: `${100 / 7}%`, height: 44 },
  day: { ...centred, height: 38 },
  between: { backgroundColor: c.secondaryContainer },
  chosen: { borderRadius: 19, backgroundColor: c.secondary },
  outlined: { borderWidth: 1, borderColor: c.secondaryLight, backgroundColor: c.container },
  first: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  last: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  number: { ...text.regular14, color: c.primary },
  faint: { color: c.disabledDark },
  chosenNumber: { fontFamily: openSans.bold, color: c.textSecondary },
  outlinedNumber: { color: c.secondaryLight },
}));
