/*
 * Turns the state of a decision flow into its two sheets: the terms that come before some
 * acceptances, and the question to confirm. The store's sheet value names the one that is open, so
 * the two don't show together. Every button leads to a step from useDecisionSteps, which changes
 * the flow, and the new state comes back through the store.
 */
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { ModalTrxTerm } from '../../../components/orders/ModalTrxTerm';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { useViewStore } from '../../../core/state/viewStore';
import type { OrderHost } from '../flows.types';
import { DecisionContent, titleOf } from './DecisionContent';
import { isService, type DecisionFlow } from './useDecision';
import { useDecisionSteps } from './useDecisionSteps';

/**
 * The fixed half of the tooltip on the confirming button; whether it shows and what ends it are
 * added from the flow below.
 */
const HINT = {
  title: 'Konfirmasi Terima Pesanan',
  description: 'Klik disini untuk mengkonfirmasi proses pesanan.',
  maxStep: 2,
  currentStep: 2,
  end: true,
};

export function DecisionSheets({ flow, host }: { flow: DecisionFlow; host: OrderHost }) {
  const { sheet, kind, order, terms, isSending, isHinted } = useViewStore(flow);
  // leave is told which question is being left: 'approve' from the terms, the current kind from
  // the dialog. The close button inside the service's content uses close instead.
  const { leave, close, confirm, agree, endHint } = useDecisionSteps(flow, host);
  // Changes wording only in this component: the title, the accepting button and, on the list, the
  // cancelling one.
  const isWork = isService(order, host);
  const acceptTitle = isWork ? 'Mulai Pengerjaan' : 'Terima Pesanan';
  return (
    <>
      <WhileOpen visible={sheet === 'terms'}>
        <ModalTrxTerm
          visible={sheet === 'terms'}
          type={terms}
          paymentInfo={order.payment_info}
          isLoading={isSending}
          onClose={() => leave('approve')}
          onSubmit={agree}
        />
      </WhileOpen>
      <ModalSuccess
        opened={sheet === 'confirm'}
        setOpened={() => leave(kind)}
        from="register"
        title={titleOf(kind, isWork)}
        customRender={<DecisionContent flow={flow} host={host} onClose={close} />}
        btnText={kind === 'approve' ? acceptTitle : 'Konfirmasi'}
        onPress={confirm}
        isLoading={isSending}
        showCancelBtn
        btnCancelText={isWork && host.name === 'list' ? 'Batal' : 'Nanti Saja'}
        walkthrough={{ ...HINT, visible: isHinted, onDone: endHint }}
      />
    </>
  );
}
