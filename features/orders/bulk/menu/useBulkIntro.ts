import { useEffect, useState } from 'react';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { useAppSelector } from '../../../../core/state/appState';
import { after } from '../../../../foundation/wait';
import type { BulkType } from '../texts';
import { useBulkTours } from '../useBulkTours';

/** The summary's tab of open orders, and its chips of new ones and of those to be sent. */
const OPEN_ORDERS = 1;
const NEW = 1;
const TO_SEND = 2;

const BEFORE_INTRO = 1000;
const AFTER_INTRO = 300;
const BEFORE_MENU = 500;

type Shown = { type: BulkType; step: 'intro' | 'bar' | 'menu' };

/** Leads a seller who looks at several orders of one kind to what can be done with all of them. */
export function useBulkIntro() {
  const tours = useBulkTours();
  const summary = useAppSelector((state) => state.transaction.summary.data);
  const status = useAppSelector(({ transaction: { selectedStatus } }) =>
    selectedStatus.type_id === OPEN_ORDERS ? selectedStatus.status_id[OPEN_ORDERS] : null,
  );
  const [shown, setShown] = useState<Shown>();
  const isSending = status === TO_SEND;
  const type: BulkType = isSending ? 'sent-order' : 'accept-order';
  const isOn = isSending
    ? FEATURE_FLAG.WALKTHROUGH_SENT_ORDER && tours.isNew('sendMenu')
    : FEATURE_FLAG.WALKTHROUGH_ACCEPT_ORDER && status === NEW && tours.isNew('acceptMenu');
  const { count = 0 } =
    summary
      .find(({ type_id }) => type_id === OPEN_ORDERS)
      ?.children?.find(({ status_id }) => status_id === status) ?? {};
  const isDue = isOn && count > 1;

  // A new summary brings it back for who has put it away once.
  useEffect(() => {
    if (!isDue || summary.length === 0) return undefined;
    return after(BEFORE_INTRO, () => setShown({ type, step: 'intro' }));
  }, [isDue, summary, type]);

  const goOn = (step: Shown['step'], pause: number) => {
    setShown(undefined);
    setTimeout(() => setShown({ type: shown?.type ?? type, step }), pause);
  };
  const tour = shown?.type === 'sent-order' ? 'sendMenu' : 'acceptMenu';
  return {
    type: shown?.type ?? type,
    step: shown?.step,
    showBar: () => goOn('bar', AFTER_INTRO),
    showMenu: () => goOn('menu', BEFORE_MENU),
    end: () => setShown(undefined),
    finish() {
      setShown(undefined);
      tours.finish(tour);
    },
    skip() {
      setShown(undefined);
      tours.skip(tour);
    },
  };
}

export type BulkIntro = ReturnType<typeof useBulkIntro>;
