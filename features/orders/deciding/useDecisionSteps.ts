import {
  usePostTransactionUpdateStatus,
  usePutChangeApproval,
} from '../../../components/orders/requests';
import { analyticsLog } from '../../../core/reporting/analytics';
import { usePutProfileFlagging } from '../../../core/session/profile';
import { useTourEnd } from '../../../core/session/useTourEnd';
import { useAppDispatch } from '../../../core/state/appState';
import { isServerSilent, setErrorMessage } from '../../../foundation/errors';
import { noop } from '../../../foundation/values';
import { wait } from '../../../foundation/wait';
import type { TransactionOrder } from '../../../services/types/order';
import { postTransactionUpdateStatus, putChangeApproval } from '../actions';
import type { ConfirmKind, OrderHost } from '../flows.types';
import { reloadAndTell, tell } from '../tell';
import { changeAnswer, isChange, orderAnswer } from './answers';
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
  const { postTransactionUpdateStatusService } = usePostTransactionUpdateStatus();
  const { putChangeApprovalService } = usePutChangeApproval();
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

  /** The sheets stay until the answer is there. */
  async function answerOnList(kind: ConfirmKind, order: TransactionOrder) {
    const invoice = order.invoice_number;
    const answer = isChange(kind)
      ? putChangeApprovalService(changeAnswer(kind, flow.get()), invoice)
      : postTransactionUpdateStatusService(orderAnswer(kind, flow.get()), invoice);
    const failure = await answer.then(noop, (cause: unknown) => ({ cause }));
    end(order);
    if (failure) host.fail(setErrorMessage(failure.cause), order);
    // It may have been accepted all the same.
    if (failure && !isServerSilent(failure.cause)) return;
    await wait(AFTER_SHEET);
    host.reload();
    if (!failure) tell(done(kind));
  }

  async function answerOnDetail(kind: ConfirmKind, order: TransactionOrder) {
    const invoice = order.invoice_number;
    close();
    log('submit', kind);
    const outcome = await dispatch(
      isChange(kind)
        ? putChangeApproval(changeAnswer(kind, flow.get()), invoice)
        : postTransactionUpdateStatus(orderAnswer(kind, flow.get()), invoice),
    );
    if (outcome.isOutdated) return;
    if (!outcome.ok) return host.fail(outcome.message, order);
    await reloadAndTell(host, done(kind));
  }

  async function answer(kind: ConfirmKind, pause = 0) {
    const { order, isSending } = flow.get();
    if (isSending) return;
    flow.set({ isSending: true });
    if (pause) await wait(pause);
    await (isDetail ? answerOnDetail : answerOnList)(kind, order);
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
      // Without the flag the terms show once more: nothing to tell.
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
