/*
 * Collects who received the goods, when, and a photo, and saves them as proof of receipt. The name
 * and phone are either typed or copied from the shipping address by a switch; both ways they end
 * up in the same form, from which save builds the body. The sending recorded on the order sets the
 * earliest day and, on that day, the earliest time. After a save onSuccess runs; after a failure
 * the form stays open with its entries.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { tellFailure } from '../../core/state/makeSure';
import { formatDate, toDate } from '../../foundation/dates';
import { filePart } from '../../foundation/files';
import { initialForm, isSubmitDisabled } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { storedPhoneNumber } from '../../foundation/numbers';
import { makeStyles, row } from '../../foundation/theme';
import type { MediaAsset } from '../../platform/files/media';
import type { TransactionOrder } from '../../services/types/order';
import { ToggleMain } from '../choices/ToggleMain';
import { InputDate } from '../dates/InputDate';
import { FormMain } from '../fields/FormMain';
import { InputImageBox } from '../media/InputImageBox';
import { WhileOpen } from '../presenter/WhileOpen';
import { courierPerson, deliveryFields, DeliverySheet, tellSaved } from './DeliverySheet';
import { hasNewFile } from './doneChecks';
import { usePutDeliveryReceived } from './requests';
import { useOrderChange } from './useOrderChange';

type ModalDeliveryReceiptProps = {
  visible: boolean;
  data: TransactionOrder;
  onClose: () => void;
  /** The order has changed: close the form and load it again. */
  onSuccess: () => void;
};

/**
 * Kept outside the component, so each render passes the same object. The photo's value is a list
 * or null, although save sends just its first item.
 */
const FIELDS = {
  ...deliveryFields('Penerima', 'Penerimaan'),
  file: {
    ...initialForm,
    value: null as MediaAsset[] | null,
    label: 'Upload Foto Barang',
    description:
      'Jika Kurir Pribadi Menggunakan Jasa Ekspedisi Silakan Gunakan Bukti Screenshot Pelacakan Dari Ekspedisi',
  },
};

/**
 * Serves twice: as the text beside the switch and as the switch's label.
 */
const SAME_PERSON = 'Penerima sesuai atau sama dengan yang ada di label pengiriman';

/** Who took the goods from the seller's own courier, and when, with a photo. */
export function ModalDeliveryReceipt(props: ModalDeliveryReceiptProps) {
  return (
    <WhileOpen visible={props.visible}>
      <ReceiptForm {...props} />
    </WhileOpen>
  );
}

function ReceiptForm({ visible, data, onClose, onSuccess }: ModalDeliveryReceiptProps) {
  const styles = useStyles();
  const { form, bind, fill } = useForm(FIELDS);
  const [isSamePerson, setSamePerson] = useState(false);
  const { putDeliveryReceivedSend } = usePutDeliveryReceived();
  const { state, change } = useOrderChange();
  // An order without an address falls back to an empty object, so that the switch can still read
  // from it. The sending may be missing as well, which leaves the date and time without a limit
  // taken from it.
  const { shipping_address = {}, self_shipment_info } = data;
  const sent = self_shipment_info?.sent;

  // Switched off, it reads from an empty object, so the name becomes "" and the copied values do
  // not stay behind in the fields that show again. Either way, what was typed before is
  // overwritten.
  const toggle = (isOn: boolean) => {
    const { recipient = '', recipient_phone } = isOn ? shipping_address : {};
    setSamePerson(isOn);
    // Buyers enter it as they like, and here nobody sees it.
    fill({ name: recipient, phone: storedPhoneNumber(recipient_phone) });
  };

  async function save() {
    // Null and an empty list both end here, before anything is sent.
    const photo = form.file.value?.[0];
    if (!photo) return;
    // A list of pairs instead of an object: name, phone, date and time from courierPerson, then
    // the file as the last pair. The name and phone are taken from the form even while the switch
    // hides their fields.
    const body = [...Object.entries(courierPerson(form)), ['file', filePart(photo)]] as const;
    const outcome = await change({
      order: data,
      about: 'delivery receipt',
      part: 'Bukti Penerimaan',
      done: 'diunggah',
      entered: body,
      sendOnce: () => putDeliveryReceivedSend(body, data.invoice_number),
      isDone: hasNewFile('delivery_received'),
    });
    if (outcome.ok) tellSaved(outcome, 'Bukti Penerimaan berhasil diunggah', onSuccess);
    else tellFailure(outcome);
  }
  // The earliest time depends on the chosen date, so it is worked out on each render: choosing
  // another day sets or lifts it.
  return (
    <DeliverySheet
      visible={visible}
      title="Upload Bukti Penerimaan"
      request={state}
      isIncomplete={isSubmitDisabled(form)}
      onClose={onClose}
      onSave={() => void save()}
    >
      <View style={styles.switch}>
        <Text style={styles.text}>{SAME_PERSON}</Text>
        <ToggleMain active={isSamePerson} onToggleChange={toggle} label={SAME_PERSON} />
      </View>
      {!isSamePerson && (
        <>
          <FormMain {...bind('name')} />
          <FormMain {...bind('phone')} types="phone" input="phone" />
        </>
      )}
      <InputDate {...bind('date')} minimum={toDate(sent?.date)} />
      <InputDate {...bind('time')} mode="time" minimum={earliestTime(sent, form.date.value)} />
      <InputImageBox {...bind('file')} />
    </DeliverySheet>
  );
}

type Sent = NonNullable<TransactionOrder['self_shipment_info']>['sent'];

/** On the day of sending no time before it counts. As a time of today, which is the wheel's day. */
function earliestTime(sent: Sent, day: Date | null): Date | null {
  // Both parts have to be readable, as a missing one would put the word "undefined" into the text.
  // The days are compared as text, so the sent date matches only if it is written as YYYY-MM-DD.
  const isSameDay =
    toDate(`${sent?.date} ${sent?.time}`) && formatDate(day, 'YYYY-MM-DD') === sent?.date;
  // Sent on the 10th at 14:30: with the 10th chosen the limit is today at 14:30, with the 11th it
  // is null and any time will do.
  return isSameDay ? toDate(`${formatDate(new Date(), 'YYYY-MM-DD')} ${sent?.time}`) : null;
}

const useStyles = makeStyles((_, text) => ({
  switch: { ...row, gap: 12 },
  text: { ...text.regular14, flex: 1, lineHeight: 21 },
}));
