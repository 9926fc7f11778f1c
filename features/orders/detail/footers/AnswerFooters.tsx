/*
 * Footers for two questions that a seller answers with no or yes: a new order, and a change that
 * the buyer has asked for. Neither changes the order itself; they hand it to flows.decision, which
 * opens a modal or validates the order first. Both buttons of a footer show as busy while that
 * invoice is being changed. The new-order footer also wraps its accepting button in the first of
 * two walkthrough steps.
 */
import { View } from 'react-native';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { useIsChanging } from '../../../../components/orders/changeOrder';
import { TooltipWalkthrough } from '../../../../components/walkthrough/TooltipWalkthrough';
import { analyticsLog } from '../../../../core/reporting/analytics';
import { makeStyles } from '../../../../foundation/theme';
import { useTourStep } from '../../useTourStep';
import type { OrderViewProps } from '../useOrderDetail';

/**
 * useAcceptHint uses the same two names, so a change here has to be made there as well.
 */
const TOUR = { seen: 'new_order_trx_detail', counter: 'countNewOrderTrxDetailSkipped' };

/** "Tolak Pesanan" and "Terima Pesanan". */
export function NewOrderFooter({ order, facts, flows }: OrderViewProps) {
  const styles = useStyles();
  const isBusy = useIsChanging(order.invoice_number);
  // goOn is kept out of the spread props because onNext must also say what follows: the hint for
  // confirming this very order.
  const { goOn, ...hint } = useTourStep(TOUR);
  const reject = () => {
    flows.decision.openModal('reject', order);
    analyticsLog('detail_transaksi_tolak_pesanan');
  };
  return (
    <View style={styles.row}>
      <ButtonMain inverse title="Tolak Pesanan" isLoad={isBusy} onPress={reject} />
      <View style={styles.target}>
        <TooltipWalkthrough
          {...hint}
          onNext={() => goOn(() => flows.decision.showConfirmHint(order))}
          title="Terima Pesanan"
          description="Klik disini untuk menerima dan memproses pesanan baru."
          first
          currentStep={1}
          maxStep={2}
        >
          <View style={styles.frame}>
            <ButtonMain
              title={facts.isServiceOrder ? 'Mulai Pengerjaan' : 'Terima Pesanan'}
              isLoad={isBusy}
              onPress={() => flows.decision.validateAcceptOrder(order)}
            />
          </View>
        </TooltipWalkthrough>
      </View>
    </View>
  );
}

/** Answers the buyer's wish for a change. */
export function ChangeFooter({ order, flows }: OrderViewProps) {
  const styles = useStyles();
  const isBusy = useIsChanging(order.invoice_number);
  // Returns the handler instead of acting, so calling it while rendering opens nothing.
  const ask = (kind: 'reject-change' | 'approve-change') => () =>
    flows.decision.openModal(kind, order);
  return (
    <View style={styles.row}>
      <ButtonMain inverse title="Tolak" isLoad={isBusy} onPress={ask('reject-change')} />
      <ButtonMain title="Terima" isLoad={isBusy} onPress={ask('approve-change')} />
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  row: { flexDirection: 'row', gap: 12 },
  target: { flex: 1 },
  // Not "flex": on the phone the tooltip's own view would have no height then.
  frame: { flexDirection: 'row', flexGrow: 1, backgroundColor: c.container },
}));
