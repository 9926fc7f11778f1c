import { useState, type ReactNode } from 'react';
import { ModalShipmentInformation } from '../../../components/orders/ModalShipmentInformation';
import { usePromptQueue } from '../../../components/presenter/promptQueue';
import { ShownBubble, TourStop } from '../../../components/walkthrough/TourStop';
import { useUserFlagging } from '../../../core/session/profile';
import { useTourEnd } from '../../../core/session/useTourEnd';
import { useAppSelector } from '../../../core/state/appState';
import type { TransactionOrder } from '../../../services/types/order';
import { HINTS, hintsOf, type HintName } from './hints';

type DeliveryHintsProps = { order: TransactionOrder; children: ReactNode };

/** Around the order detail: explains, once for each seller, how an order comes to its buyer. */
export function DeliveryHints({ order, children }: DeliveryHintsProps) {
  const { checkFlag } = useUserFlagging();
  const { finish } = useTourEnd();
  // The history counts too: with it come rows that push the rest of the page down.
  const isLoaded = useAppSelector(
    ({ core, transaction: { detailTransaction, logs } }) =>
      core.isSuccess === true &&
      !core.isLoading &&
      detailTransaction.isSuccess &&
      !logs.isLoading &&
      (logs.isSuccess || logs.isError),
  );
  // Their flags arrive with the next profile.
  const [closed, setClosed] = useState<readonly HintName[]>([]);
  const [hint, setHint] = useState<HintName>();

  // While order or profile load again the one that shows stays.
  if (isLoaded) {
    const isNews = (name: HintName) => !closed.includes(name) && !checkFlag(HINTS[name].flag);
    const next = hintsOf(order).find(isNews);
    if (next !== hint) setHint(next);
  }

  const mayShow = usePromptQueue(hint !== undefined);
  const shown = mayShow ? hint : undefined;
  const close = () => {
    if (shown) setClosed([...closed, shown]);
    setHint(undefined);
  };
  const bubble = shown && {
    ...HINTS[shown],
    at: shown,
    onClose() {
      finish(HINTS[shown].flag);
      close();
    },
  };
  return (
    <ShownBubble value={bubble}>
      {children}
      <ModalShipmentInformation visible={shown === 'carried'} type="biteship" onClose={close} />
    </ShownBubble>
  );
}

const PAUSE = 250;

/** A part of the order detail that they may explain. */
export function DeliveryHint({ name, children }: { name: HintName; children: ReactNode }) {
  return (
    <TourStop at={name} pause={PAUSE}>
      {children}
    </TourStop>
  );
}
