import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Outcome } from '../../core/state/outcome';
import { showSnackbar } from '../../foundation/notices';
import { noop } from '../../foundation/values';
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
  if (!isAway) showSnackbar({ text, duration: 'long', action: { text: 'Tutup' } });
  setTimeout(onSuccess, 250);
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
