/*
 * Connects the finishing sheet to its flow store. The typed note and picked files go into the
 * store, send turns them into a form for changeOrder, and the outcome then clears or closes the
 * sheet, tells of a refusal and reloads the host. After a wait the store is read again with
 * flow.get(), because what the render has taken from it may be old by then.
 */
import { ModalOnFinishOrder } from '../../../components/orders/ModalOnFinishOrder';
import { changeOrder } from '../../../components/orders/changeOrder';
import { useAppDispatch } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { filePart } from '../../../foundation/files';
import { STEP } from '../../../foundation/orderStatus';
import { files } from '../../../platform/files/files';
import type { Form } from '../../../platform/files/form';
import { patchSendFileJasa } from '../actions';
import type { OrderHost } from '../flows.types';
import { showMessage } from '../showMessage';
import { INITIAL, type FinishingFlow } from './useFinishing';

/** Of a photo, as the sheet says. */
const LARGEST = 10_000_000;

export function FinishingSheets({ flow, host }: { flow: FinishingFlow; host: OrderHost }) {
  const dispatch = useAppDispatch();
  const { isOpen, note, documents, isSending } = useViewStore(flow);

  async function pick() {
    const types = ['pdf', 'images', 'doc', 'docx'] as const;
    const picked = await files.pick({ types, multiple: true, maxBytes: LARGEST });
    // Adds to the files chosen before: with a.pdf in the store, picking b.jpg gives both, in that
    // order.
    if (picked) flow.set({ documents: [...flow.get().documents, ...picked] });
  }

  async function send() {
    // Asks the store and not the rendered isSending, since a second press can come before the next
    // render.
    if (flow.get().isSending) return;
    flow.set({ isSending: true });
    const { order } = flow.get();
    const { invoice_number } = order;
    const form: Form = [
      ['catatan', note],
      ...documents.map((document) => ['files', filePart(document)] as const),
    ];
    const outcome = await changeOrder({
      order,
      about: 'finish',
      done: 'diselesaikan',
      entered: form,
      sendOnce: () => dispatch(patchSendFileJasa(form, invoice_number)),
      from: [STEP.IN_PROCESS],
    });
    // Unless another order has taken the place of this one meanwhile. What was refused waits here.
    if (flow.get().order.invoice_number === invoice_number) {
      // INITIAL also empties order, so the next start begins anew. The other branch leaves note
      // and documents, which start keeps for the same invoice number.
      flow.set(outcome.ok ? INITIAL : { isOpen: false, isSending: false });
    }
    if (outcome.end === 'outdated') return;
    if (!outcome.ok && !outcome.isAway) showMessage(outcome.message);
    host.reload(order);
  }

  const close = () => {
    // Keeps the sheet open until the outcome is known.
    if (!isSending) flow.set({ isOpen: false });
  };
  return (
    <ModalOnFinishOrder
      visible={isOpen}
      onClose={close}
      notes={note}
      setNotes={(typed) => flow.set({ note: typed })}
      selectFile={() => void pick()}
      selectedFile={documents}
      deleteFile={(index) => flow.set({ documents: documents.filter((_, at) => at !== index) })}
      onSendApproval={() => void send()}
      disabled={note.trim() === '' || documents.length === 0}
      isLoading={isSending}
    />
  );
}
