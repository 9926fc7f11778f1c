/*
 * Attaches a walkthrough tooltip to a button on an order card. The hook picks the tour that suits
 * the list and returns it only while it should be seen; the component then wraps its button if
 * that tour is the one it belongs to. Other buttons render unchanged, so the same tour can be
 * passed to all of them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TooltipWalkthrough } from '../../../../components/walkthrough/TooltipWalkthrough';
import { makeStyles } from '../../../../foundation/theme';
import { useTourStep } from '../../useTourStep';
import type { OrderListKey } from '../useOrders';

const TOURS = {
  accepting: {
    seen: 'new_order_trx',
    counter: 'countNewOrderTrxSkipped',
    title: 'Terima Pesanan',
    description: 'Klik disini untuk menerima dan memproses pesanan baru.',
    maxStep: 2,
  },
  sending: {
    seen: 'send_order_trx',
    counter: 'countSentOrderTrxSkipped',
    title: 'Mengirim Pesanan',
    description: 'Klik disini untuk megirim pesanan.',
    maxStep: 3,
  },
};

/** What a list's first card teaches new sellers: all orders accepting, "Perlu Dikirim" sending. */
export function useCardTour({ type, status }: OrderListKey, isOpen: boolean) {
  // Every list but type 1 with status 2 gets 'accepting' here, and the check below narrows that to
  // the list whose type is the empty string. Type 1 with status 3 thus ends up with no tour.
  const name = type === 1 && status === 2 ? 'sending' : 'accepting';
  const { visible, ...step } = useTourStep(TOURS[name]);
  const isHere = isOpen && visible && (name === 'sending' || type === '');
  return isHere ? { ...step, name } : undefined;
}

export type CardTour = NonNullable<ReturnType<typeof useCardTour>>;

type TourStepProps = {
  tour: CardTour | undefined;
  /** The walkthrough that the button belongs to. */
  of: keyof typeof TOURS;
  /** What the button does that it points at. */
  onNext: () => void;
  children: ReactNode;
};

export function TourStep({ tour, of, onNext, children }: TourStepProps) {
  const styles = useStyles();
  // An undefined tour has no name and so never matches; the button is then returned without a
  // frame.
  if (tour?.name !== of) return children;
  const { title, description, maxStep } = TOURS[of];
  // The button's own action is handed to goOn instead of being run here, which leaves it to the
  // tour when to run it.
  return (
    <TooltipWalkthrough
      visible
      title={title}
      description={description}
      maxStep={maxStep}
      first
      currentStep={1}
      onSkip={tour.onSkip}
      onNext={() => tour.goOn(onNext)}
    >
      <View style={styles.frame}>{children}</View>
    </TooltipWalkthrough>
  );
}

const useStyles = makeStyles((c) => ({ frame: { backgroundColor: c.container } }));
