import { changeOrder } from '../../../components/orders/changeOrder';
import { analyticsLog } from '../../../core/reporting/analytics';
import { usePutProfileFlagging } from '../../../core/session/profile';
import { useTourEnd } from '../../../core/session/useTourEnd';
import { useAppDispatch } from '../../../core/state/appState';
import { noop } from '../../../foundation/values';
import { wait } from '../../../foundation/wait';
import type { TransactionOrder } from '../../../services/types/order';
import { postTransactionUpdateStatus, putChangeApproval } from '../actions';
import type { ConfirmKind, OrderHost } from '../flows.types';
import { conclude } from '../showMessage';
import { ANSWERS, changeAnswer, isChange, orderAnswer } from './answers';
import type { DecisionFlow } from './flow';
import { HOSTS } from './hosts';
import { termsOf } from './terms';

const AFTER_TERMS = 500;
const AFTER_SHEET = 500;
const AFTER_HINT = 250;

const EVENTS: Partial<Record<ConfirmKind, string>> = {
  approve: 'terima_pesanan',
  reject: 'tolak_pesanan',
};

/** What the buttons of both sheets do. */
export function useDecisionSteps(flow: DecisionFlow, host: OrderHost) {
  const dispatch = useAppDispatch();
  const { putProfileFlaggingService } = usePutProfileFlagging();
  const { finish } = useTourEnd();
  const isDetail = host.name === 'detail';
  const { changeAnswered, tourFlag } = HOSTS[host.name];

  const close = () => flow.set({ sheet: undefined, isHinted: false });
  const log = (step: string, kind: ConfirmKind) => {
    if (isDetail && EVENTS[kind]) analyticsLog(`detail_transaksi_${step}_${EVENTS[kind]}`);
  };
  const done = (kind: ConfirmKind) =>
    isChange(kind) ? changeAnswered : 'Berhasil mengubah status pesanan.';
  /** Unless another order has taken the place of this one meanwhile. */
  const end = (order: TransactionOrder) => {
    if (flow.get().order !== order) return;
    flow.set({ isSending: false });
    close();
  };

  /** With what the seller has chosen and written by now. */
  function requestFor(kind: ConfirmKind, { invoice_number }: TransactionOrder) {
    return isChange(kind)
      ? putChangeApproval(changeAnswer(kind, flow.get()), invoice_number)
      : postTransactionUpdateStatus(orderAnswer(kind, flow.get()), invoice_number);
  }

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
    const request = requestFor(kind, order);
    const outcome = await changeOrder({
      ...ANSWERS[kind],
      order,
      about: 'answer',
      send: () => dispatch(request),
      isRefusedWhenDone: true,
      isAwaited: () => isDetail || (flow.get().order === order && flow.get().sheet !== undefined),
    });
    end(order);
    if (outcome.ok && !isDetail) await wait(AFTER_SHEET);
    await conclude(host, order, outcome, done(kind));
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
      // Without the flag the terms show once more: no reason for a message.
      if (terms && !isSending) putProfileFlaggingService({ flagging: terms.flag }).catch(noop);
      void answer('approve', AFTER_TERMS);
    },
    endHint() {
      flow.set({ isHinted: false });
      finish(tourFlag);
      setTimeout(close, AFTER_HINT);
    },
  };
}
