import { useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { lookFor, tellFailure } from '../../core/state/makeSure';
import { lacksSuccess } from '../../core/state/refusals';
import { ask } from '../../core/state/send';
import { useChange } from '../../core/state/useChange';
import { getOperationalSchedule, postOperationalSchedule } from '../../services/schedule';
import { HOLIDAY } from './holiday';

/** The holiday that the seller is choosing: from now to the same time tomorrow, to begin with. */
export function useSetHolidayDate() {
  const nav = useNav();
  const [startDate, setStartDate] = useState<Date | null>(() => new Date());
  const [endDate, setEndDate] = useState<Date | null>(tomorrow);
  const { isBusy, change } = useChange();

  async function save() {
    const dates = [startDate, endDate];
    const body = { start_date: startDate, end_date: endDate, open_store: false };
    const outcome = await change({
      ...HOLIDAY,
      send: () => ask(() => postOperationalSchedule(body), lacksSuccess),
      isDone: () =>
        lookFor(ask(getOperationalSchedule), (stored) =>
          dates.every((date, index) => isSameDay(date, stored?.close_date?.[index])),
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
      setEndDate(null);
    },
    // A holiday of one day: its calendar day may carry an earlier hour than the start.
    setEndDate: (date: Date | null) =>
      setEndDate(date && startDate && date < startDate ? startDate : date),
    isLoading: isBusy,
    saveButtonTapped: () => void save(),
    cancel: nav.goBack,
  };
}

const isSameDay = (date: Date | null, stored: string | undefined) =>
  stored !== undefined && date?.toDateString() === new Date(stored).toDateString();

function tomorrow() {
  const date = new Date();
  date.setDate(date.getDate() + 1);
  return date;
}
