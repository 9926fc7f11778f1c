/*
 * Loads the store's holiday on arrival at the screen and ends it on request. An answer passes
 * through `show`, which keeps the last good schedule when a load fails and puts the failure beside
 * it. Ending runs through `reopen`: at once for a holiday that has begun, after a question for one
 * still to come.
 */
import { useState } from 'react';
import { dayNumber, today } from '../../components/dates/days';
import { useNav } from '../../core/navigation/navigation';
import { useOnArrival } from '../../core/navigation/useOnFocus';
import { lookFor, tellFailure } from '../../core/state/makeSure';
import type { Outcome } from '../../core/state/outcome';
import { lacksSuccess } from '../../core/state/refusals';
import { ask } from '../../core/state/send';
import { useChange } from '../../core/state/useChange';
import { getOperationalSchedule, postOperationalSchedule } from '../../services/schedule';
import type { ClosingSchedule } from '../../services/types/settings';
import { HOLIDAY } from './holiday';

/**
 * Stands in for a reply without data, and for the store after a successful reopening, which
 * therefore needs no new load.
 */
const OPEN: ClosingSchedule = { is_closed: false, close_date: [] };

/** The store's holiday, and its early end. A load that fails says nothing of the store. */
export function useOperationalSchedule() {
  const nav = useNav();
  const [operationalSchedule, setSchedule] = useState<ClosingSchedule>();
  const { isBusy, change } = useChange();
  const [failure, setFailure] = useState<string>();

  function show(outcome: Outcome<ClosingSchedule>) {
    // Dropped whole: it touches neither the schedule nor the failure.
    if (outcome.end === 'outdated') return;
    if (outcome.ok) setSchedule(outcome.reply.data ?? OPEN);
    setFailure(outcome.ok ? undefined : outcome.message);
  }
  const load = () => {
    // Takes the old message down first. With no schedule yet, this also turns `isLoading` back on.
    setFailure(undefined);
    void ask(getOperationalSchedule).then(show);
  };
  useOnArrival(load);

  // Whole days are compared, and strictly: a holiday from 10 August is planned on the 9th but not
  // on the 10th. A missing first day counts as 0 and so is never planned.
  const [first, last] = operationalSchedule?.close_date ?? [];
  /** The store is still open. */
  const isPlanned = (dayNumber(first) ?? 0) > (dayNumber(today()) ?? 0);
  const [isAsking, setAsking] = useState(false);

  async function reopen() {
    const body = { start_date: null, end_date: null, open_store: true };
    const outcome = await change({
      ...HOLIDAY,
      send: () => ask(() => postOperationalSchedule(body), lacksSuccess),
      // Goes by the stored days and not by `is_closed`; an absent, null or empty list means the
      // holiday is over.
      isDone: () => lookFor(ask(getOperationalSchedule), (stored) => !stored?.close_date?.length),
    });
    // The question closes on failure too, and the holiday then stays on screen.
    setAsking(false);
    tellFailure(outcome);
    if (outcome.ok) setSchedule(OPEN);
  }

  return {
    /** Absent until it has loaded. */
    operationalSchedule,
    isLoading: (!operationalSchedule && failure === undefined) || isBusy,
    failure,
    load,
    isPlanned,
    openStoreButtonTapped: () => (isPlanned ? setAsking(true) : void reopen()),
    navigateToSetHolidayDate: () => nav.navigate('set-holiday-date', { first, last }),
    /** Before a planned holiday is given up. */
    question: {
      opened: isAsking,
      setOpened: setAsking,
      isLoading: isBusy,
      onPress: () => void reopen(),
    },
  };
}
