import { changeOrder, whileChanging } from '../../../components/orders/changeOrder';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useTourEnd } from '../../../core/session/useTourEnd';
import { useAppDispatch } from '../../../core/state/appState';
import { wait } from '../../../foundation/wait';
import type { ConfirmKind, OrderHost } from '../flows.types';
import { conclude } from '../showMessage';
import { ANSWERS } from './answers';
import { termsOf } from './terms';
import type { DecisionFlow } from './useDecision';

const AFTER_TERMS = 500;
const AFTER_SHEET = 500;
const AFTER_HINT = 250;

/** What the buttons of both sheets do. */
export function useDecisionSteps(flow: DecisionFlow, host: OrderHost) {
  const dispatch = useAppDispatch();
  const { finish } = useTourEnd();
  const isDetail = host.name === 'detail';

  const close = () => flow.set({ sheet: undefined, isHinted: false });
  const log = (step: string, kind: ConfirmKind) => {
    const { event } = ANSWERS[kind];
    if (isDetail && event) analyticsLog(`detail_transaksi_${step}_${event}`);
  };

  async function answer(kind: ConfirmKind, pause = 0) {
    const { order, isSending } = flow.get();
    if (isSending) return;
    flow.set({ isSending: true });
    if (pause) await wait(pause);
    // The list's sheets stay until the answer is there; the detail waits in its footer.
    if (isDetail) {
      close();
      log('submit', kind);
    }
    const { request, ...answered } = ANSWERS[kind];
    // With what the seller has chosen and written by now.
    const { reason, note } = flow.get();
    const sending = request(order.invoice_number, { reason, note });
    const outcome = await changeOrder({
      order,
      about: 'answer',
      ...answered,
      entered: kind.startsWith('reject') ? [reason?.value, note] : undefined,
      sendOnce: () => dispatch(sending),
      isAwaited: () => isDetail || (flow.get().order === order && flow.get().sheet !== undefined),
    });
    // Unless another order has taken the place of this one meanwhile.
    if (flow.get().order === order) {
      close();
      flow.set({ isSending: false });
    }
    // Its card offers the same answers until the list has loaded again.
    if (outcome.ok && !isDetail) await whileChanging(order, () => wait(AFTER_SHEET));
    const isChange = isDetail && kind.endsWith('-change');
    const text = isChange ? 'Status pesanan telah diubah' : 'Berhasil mengubah status pesanan.';
    await conclude(host, order, outcome, text);
  }

  return {
    /** Not while an answer is under way. */
    leave(kind: ConfirmKind) {
      if (flow.get().isSending) return;
      close();
      log('batal', kind);
    },
    close,
    confirm: () => void answer(flow.get().kind),
    agree() {
      const { order, isSending } = flow.get();
      const terms = termsOf(order.payment_method, order);
      if (terms && !isSending) finish(terms.flag);
      void answer('approve', AFTER_TERMS);
    },
    endHint() {
      flow.set({ isHinted: false });
      finish(isDetail ? 'new_order_trx_detail' : 'new_order_trx');
      setTimeout(close, AFTER_HINT);
    },
  };
}
