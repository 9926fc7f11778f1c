/*
 * Holds the two days of the holiday form, from the values it opens with to the saved request.
 * `openingDays` picks the start values once; after that the setters change them until `save` sends
 * them as whole days. A confirmed save replaces the navigation stack, unless the seller has left
 * meanwhile.
 */
import { useState } from 'react';
import { sameDay, today } from '../../components/dates/days';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { lookFor, tellFailure } from '../../core/state/makeSure';
import { lacksSuccess } from '../../core/state/refusals';
import { ask } from '../../core/state/send';
import { useChange } from '../../core/state/useChange';
import { isEqualDate, toDate } from '../../foundation/dates';
import { getOperationalSchedule, postOperationalSchedule } from '../../services/schedule';
import { HOLIDAY, wholeDays } from './holiday';

/** The days to begin with: the planned ones, without a holiday to come today and tomorrow. */
function openingDays({ first, last }: PlannedHoliday = {}) {
  // A day that can't be converted drops out, which leaves `end` undefined, so the default days are
  // used.
  const planned = [toDate(first), toDate(last)].flatMap((date) => (date ? [sameDay(date)] : []));
  const [start, end] = planned;
  // On 12 August a holiday from the 10th to the 15th is kept; on the 16th it is past, and the form
  // begins with the 16th and 17th.
  if (start && end && end >= today()) return { start, end };
  const tomorrow = today();
  // Changes the Date in place, hence the separate `today()` for the start. The last day of a month
  // rolls over into the next.
  tomorrow.setDate(tomorrow.getDate() + 1);
  return { start: today(), end: tomorrow };
}

type PlannedHoliday = ScreenProps<'set-holiday-date'>['route']['params'];

/** The holiday that the seller is choosing. */
export function useSetHolidayDate(planned: PlannedHoliday) {
  const nav = useNav();
  const [opening] = useState(() => openingDays(planned));
  const [startDate, setStartDate] = useState<Date | null>(opening.start);
  const [endDate, setEndDate] = useState<Date | null>(opening.end);
  const { isBusy, change } = useChange();

  async function save() {
    if (!startDate || !endDate) return;
    const dates = [startDate, endDate];
    const body = { ...wholeDays(startDate, endDate), open_store: false };
    const outcome = await change({
      ...HOLIDAY,
      send: () => ask(() => postOperationalSchedule(body), lacksSuccess),
      // Matches the chosen days with the stored ones by position, first with first and last with
      // last.
      isDone: () =>
        lookFor(ask(getOperationalSchedule), (stored) =>
          dates.every((date, index) => isEqualDate(date, stored?.close_date?.[index])),
        ),
    });
    tellFailure(outcome);
    // The schedule opens again, and the way back leads past this form.
    if (outcome.ok && !outcome.isAway) nav.reset('drawer', 'profile', 'operational-schedule');
  }

  return {
    startDate,
    endDate,
    startDateTapped: (date: Date | null) => {
      setStartDate(date);
      // Otherwise an old last day could end up before the new first one.
      setEndDate(null);
    },
    setEndDate,
    isLoading: isBusy,
    saveButtonTapped: () => void save(),
    cancel: nav.goBack,
  };
}
