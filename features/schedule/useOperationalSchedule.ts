import { useEffect, useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { ask } from '../../core/state/send';
import { useSendService } from '../../core/state/useSendService';
import { noop } from '../../foundation/values';
import { getOperationalSchedule, postOperationalSchedule } from '../../services/schedule';
import type { ClosingSchedule } from '../../services/types/settings';

const OPEN: ClosingSchedule = { is_closed: false, close_date: [] };

/** The store's holiday, and its early end. What can't be loaded reads as no holiday. */
export function useOperationalSchedule() {
  const nav = useNav();
  const [operationalSchedule, setSchedule] = useState<ClosingSchedule>();
  const { state: reopening, service: reopen } = useSendService();
  useEffect(() => {
    const load = async () => {
      const outcome = await ask(getOperationalSchedule);
      setSchedule((outcome.ok && outcome.reply.data) || OPEN);
    };
    void load();
  }, []);
  const body = { start_date: null, end_date: null, open_store: true };
  return {
    /** Absent until it has loaded. */
    operationalSchedule,
    isLoading: !operationalSchedule || reopening.isLoading,
    openStoreButtonTapped: () =>
      void reopen(() => postOperationalSchedule(body), 'store').then(() => setSchedule(OPEN), noop),
    navigateToSetHolidayDate: () => nav.navigate('set-holiday-date'),
  };
}
