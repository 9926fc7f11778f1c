/*
 * Asks for the courier's name and phone and the day and time of sending, and saves them as proof
 * that the order has left. The fields and the frame come from DeliverySheet; save turns the form
 * into a body and hands it to change, whose outcome decides what follows. Saved, the form goes on
 * to onSuccess; when the order turns out to have moved on, it does so too, with a message after
 * it; with other failures it stays open.
 */
import { useState } from 'react';
import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import { tellFailure } from '../../core/state/makeSure';
import { isSubmitDisabled } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { showSnackbar } from '../../foundation/notices';
import { STEP } from '../../foundation/orderStatus';
import { InputDate } from '../dates/InputDate';
import { today } from '../dates/days';
import { FormMain } from '../fields/FormMain';
import { WhileOpen } from '../presenter/WhileOpen';
import { courierPerson, deliveryFields, DeliverySheet, tellSaved } from './DeliverySheet';
import { usePutDeliverySent } from './requests';
import { useOrderChange } from './useOrderChange';

type ModalDeliveryProofProps = {
  visible: boolean;
  invoiceNumber?: string;
  /** What messages that come late call it. */
  orderName?: string;
  onClose: () => void;
  /** The order has changed: close the form and load it again. */
  onSuccess: () => void;
};

/** The courier has left already, or the order was canceled. */
const NOT_READY = 'Status belum Siap Dikirim.';

/** Which courier of the seller's own took the goods, and when. */
export function ModalDeliveryProof(props: ModalDeliveryProofProps) {
  return (
    <WhileOpen visible={props.visible}>
      <ProofForm {...props} />
    </WhileOpen>
  );
}

function ProofForm(props: ModalDeliveryProofProps) {
  const { visible, invoiceNumber, orderName, onClose, onSuccess } = props;
  // The two words complete the labels: "Nama Kurir", "No. HP Kurir", "Tanggal Pengiriman", "Waktu
  // Pengiriman".
  const { form, bind } = useForm(deliveryFields('Kurir', 'Pengiriman'));
  // React calls today once, on mount, so the limit stays the same through later renders.
  const [latest] = useState(today);
  const { putDeliverySentSend } = usePutDeliverySent();
  const { state, change } = useOrderChange();

  async function save() {
    // Built once, before the wait, so that what is sent and what is given as entered are the same
    // object. The phone gets its country code here: "812" becomes "62812".
    const body = courierPerson(form);
    const outcome = await change({
      order: { invoice_number: invoiceNumber, sales_order_number: orderName },
      about: 'delivery proof',
      part: 'Bukti Pengiriman',
      done: 'diunggah',
      entered: body,
      sendOnce: () => putDeliverySentSend(body, invoiceNumber),
      from: [STEP.READY],
    });
    if (outcome.ok) return tellSaved(outcome, 'Bukti Pengiriman berhasil diunggah', onSuccess);
    const { message: text, end, isUnsure, isAway } = outcome;
    // Only a refusal counts, and then either an unsure one or one with exactly the text of
    // NOT_READY. Another wording leaves the form open with the usual failure message.
    const hasGoneOn = end === 'refused' && (isUnsure || text === NOT_READY);
    // A seller who is away goes this way too, so onSuccess is not called for him even if the order
    // has gone on.
    if (!hasGoneOn || isAway) return tellFailure(outcome);
    // The form closes first, and the message follows half a second later. It asks to stay until it
    // is answered, as it alone explains why the form went away.
    onSuccess();
    setTimeout(() => showSnackbar({ text, duration: 'indefinite', action: { text: 'OK' } }), 500);
  }
  return (
    <DeliverySheet
      visible={visible}
      title="Upload Bukti Pengiriman"
      request={state}
      isIncomplete={isSubmitDisabled(form)}
      onClose={onClose}
      onSave={() => void save()}
    >
      <FormMain {...bind('name')} />
      <FormMain {...bind('phone')} types="phone" input="phone" />
      <InputDate
        {...bind('date')}
        maximum={FEATURE_FLAG.VALIDATION_MODAL_DELIVERY_DATE ? latest : undefined}
      />
      <InputDate {...bind('time')} mode="time" />
    </DeliverySheet>
  );
}
