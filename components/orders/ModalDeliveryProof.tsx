import { useState } from 'react';
import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import { setErrorMessage } from '../../foundation/errors';
import { isSubmitDisabled } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { showSnackbar } from '../../foundation/notices';
import { InputDate } from '../dates/InputDate';
import { today } from '../dates/days';
import { FormMain } from '../fields/FormMain';
import { WhileOpen } from '../presenter/WhileOpen';
import { DeliverySheet, tellSaved } from './DeliverySheet';
import { courierPerson, deliveryFields } from './deliveryForm';
import { usePutDeliverySent } from './requests';

type ModalDeliveryProofProps = {
  visible: boolean;
  invoiceNumber?: string;
  onClose: () => void;
  /** The order has changed: close the form and load it anew. */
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

function ProofForm({ visible, invoiceNumber, onClose, onSuccess }: ModalDeliveryProofProps) {
  const { form, bind } = useForm(deliveryFields('Kurir', 'Pengiriman'));
  const [latest] = useState(today);
  const { putDeliverySent, putDeliverySentService } = usePutDeliverySent();

  async function save() {
    try {
      await putDeliverySentService(courierPerson(form), invoiceNumber);
      tellSaved('Bukti Pengiriman berhasil diunggah', onSuccess);
    } catch (error) {
      const text = setErrorMessage(error);
      if (text !== NOT_READY) return showSnackbar({ text, duration: 'long' });
      onSuccess();
      setTimeout(() => showSnackbar({ text, duration: 'indefinite', action: { text: 'OK' } }), 500);
    }
  }
  return (
    <DeliverySheet
      visible={visible}
      title="Upload Bukti Pengiriman"
      request={putDeliverySent}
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
