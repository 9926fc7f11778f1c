import { useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { useSendService } from '../../core/state/useSendService';
import { noop } from '../../foundation/values';
import { postOperationalSchedule } from '../../services/schedule';

/** The holiday that the seller is choosing: from now to the same time tomorrow, to begin with. */
export function useSetHolidayDate() {
  const nav = useNav();
  const [startDate, setStartDate] = useState<Date | null>(() => new Date());
  const [endDate, setEndDate] = useState<Date | null>(tomorrow);
  const { state, service } = useSendService();
  const body = { start_date: startDate, end_date: endDate, open_store: false };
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
    isLoading: state.isLoading,
    saveButtonTapped: () =>
      void service(() => postOperationalSchedule(body), 'store').then(
        // The schedule opens anew, and the way back leads past this form.
        () => nav.reset('drawer', 'profile', 'operational-schedule'),
        noop,
      ),
    cancel: nav.goBack,
  };
}

function tomorrow() {
  const date = new Date();
  date.setDate(date.getDate() + 1);
  return date;
}
