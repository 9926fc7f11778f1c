import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Outcome } from '../../core/state/outcome';
import { formatDate } from '../../foundation/dates';
import { initialForm } from '../../foundation/form/formState';
import { showClosable } from '../../foundation/notices';
import { validatePhoneNumber } from '../../foundation/validators';
import { noop } from '../../foundation/values';
import type { CourierPerson } from '../../services/types/shipment';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';

type DeliverySheetProps = {
  visible: boolean;
  title: string;
  /** It stays open until the marketplace has answered, so that a refusal finds what was typed. */
  request: { isLoading: boolean; isSuccess: boolean };
  isIncomplete: boolean;
  onClose: () => void;
  onSave: () => void;
  children: ReactNode;
};

/** The frame of the forms that prove a delivery by the seller's own courier. */
export function DeliverySheet(props: DeliverySheetProps) {
  const { visible, title, request, isIncomplete, onSave, children } = props;
  // Saved, it is about to close.
  const isSending = request.isLoading || request.isSuccess;
  const close = isSending ? noop : props.onClose;
  return (
    <Sheet
      visible={visible}
      title={title}
      onClose={close}
      // A finger that scrolls back past the first field, or misses one, would throw away all that
      // was entered.
      onSwipe={null}
      onBackdrop={null}
      footer={
        <>
          <ButtonMain inverse title="Kembali" disabled={isSending} onPress={close} />
          <ButtonMain title="Simpan" disabled={isIncomplete} isLoad={isSending} onPress={onSave} />
        </>
      }
    >
      <View style={styles.fields}>{children}</View>
    </Sheet>
  );
}

/** Says that it is saved, unless the seller knows, and goes on once he has seen it. */
export function tellSaved({ isAway }: Outcome, text: string, onSuccess: () => void) {
  if (!isAway) showClosable(text);
  setTimeout(onSuccess, 250);
}

const field = (label: string) => ({ ...initialForm, label, placeholder: `Masukkan ${label}` });
const moment = (label: string) => ({ ...field(label), value: null as Date | null });

/** Who handed the goods over, or took them, and when: "Kurir" and "Pengiriman" in their names. */
export const deliveryFields = (person: string, event: string) => ({
  name: field(`Nama ${person}`),
  phone: {
    ...field(`No. HP ${person}`),
    check: (text: string) => validatePhoneNumber(text, `No. HP ${person}`),
  },
  date: moment(`Tanggal ${event}`),
  time: moment(`Waktu ${event}`),
});

type Filled = Record<'name' | 'phone', { value: string }> &
  Record<'date' | 'time', { value: Date | null }>;

/** As the marketplace takes it. */
export const courierPerson = ({ name, phone, date, time }: Filled): CourierPerson => ({
  name: name.value,
  phone: `62${phone.value}`,
  date: formatDate(date.value, 'YYYY-MM-DD'),
  time: formatDate(time.value, 'HH:mm'),
});

const styles = StyleSheet.create({ fields: { gap: 16 } });
