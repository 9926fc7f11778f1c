/*
 * Offers the cancelling of a booked shipment and walks through the dialogs that follow. The state
 * lives in `useButtonCancelShipment`: its `shown` names the open dialog, and each dialog compares
 * it with its own name, so no two are visible at once. This component itself opens only 'menu' and
 * 'confirm'; the 'success' and 'error' dialogs appear when the hook sets those names. The user's
 * presses go back to the hook through its actions.
 */
import { View } from 'react-native';
import { IconKebab } from '../../foundation/icons';
import {
  IllustrationGeneralConfirm,
  IllustrationGeneralError,
  IllustrationGeneralSuccess,
} from '../../foundation/illustrations';
import { centred, makeStyles, useColors } from '../../foundation/theme';
import { Illustration } from '../base/Illustration';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { ModalMain } from '../dialogs/ModalMain';
import { Sheet } from '../sheets/Sheet';
import { useButtonCancelShipment, type CancelShipmentProps } from './useButtonCancelShipment';

/**
 * `withBorder` has an effect only on the icon variant; with `useButtonText` set it is ignored.
 */
type ButtonCancelShipmentProps = CancelShipmentProps & {
  /** In place of the icon that opens a menu. */
  useButtonText?: boolean;
  /** Frames the icon. */
  withBorder?: boolean;
};

/**
 * Joined into one string because the dialog takes its description as a single text; each entry
 * starts on its own line.
 */
const CONDITIONS = [
  'Harap diperhatikan:',
  '1. Ongkir yang sudah dibayarkan akan dikembalikan ketika pesanan sudah selesai bersamaan dengan proses disbursement.',
  '2. Pengiriman hanya bisa dibatalkan/diganti sebanyak 1 (satu) kali.',
].join('\n');

/** Cancels the courier that the marketplace booked for an order, and leads to another one. */
export function ButtonCancelShipment(props: ButtonCancelShipmentProps) {
  // Besides the look, `useButtonText` changes the path: the text button goes straight to
  // 'confirm', while the icon opens 'menu' first, whose button then calls `askAfterMenu`.
  const { useButtonText = false, withBorder = false } = props;
  const { text } = useColors();
  const styles = useStyles();
  // `actions` gathers what the hook returns beyond the names picked out here. The ways out differ:
  // dismissing the menu or the confirmation merely calls `close`, while dismissing the success or
  // error dialog calls `closeAndReload`. `isLoading` goes to the two dialogs whose main button
  // starts a cancellation, the confirmation and the retry after an error.
  const { shown, reason, isLoading, open, close, ...actions } = useButtonCancelShipment(props);
  return (
    <>
      {useButtonText ? (
        <CancelButton testID="btn_cancel_shipment" onPress={() => open('confirm')} />
      ) : (
        <ButtonIcon
          testID="btn_cancel_shipment"
          label="Menu pengiriman"
          icon={<IconKebab width={16} height={16} color={text} />}
          style={[styles.icon, withBorder && styles.framed]}
          onPress={() => open('menu')}
        />
      )}
      <Sheet
        visible={shown === 'menu'}
        onGesture={close}
        label="Menu pengiriman"
        testID="modal_cancel_shipment"
      >
        <View style={styles.menu}>
          <CancelButton testID="modal_cancel_shipment_submit" onPress={actions.askAfterMenu} />
        </View>
      </Sheet>
      <ModalMain
        testID="modal_cancel_shipment_confirm"
        buttonSubmitTestID="modal_cancel_shipment_confirm_submit"
        buttonCancelTestID="modal_cancel_shipment_confirm_cancel"
        visible={shown === 'confirm'}
        type="vertical-action"
        illustration={<Illustration source={IllustrationGeneralConfirm} height={180} />}
        title="Yakin Batalkan Pengiriman?"
        description={CONDITIONS}
        isCancelable
        buttonTitle="Ya, Batalkan Pengiriman"
        buttonCancelTitle="Nanti Dulu"
        isLoading={isLoading}
        onButtonPress={actions.handleCancelShipment}
        onBackdropPress={close}
      />
      <ModalMain
        testID="modal_cancel_shipment_success"
        buttonSubmitTestID="modal_cancel_shipment_success_submit"
        visible={shown === 'success'}
        illustration={<Illustration source={IllustrationGeneralSuccess} height={180} />}
        title="Pengiriman Berhasil Dibatalkan"
        description="Silakan memilih kurir lain untuk mengirimkan pesanan."
        buttonTitle="Pilih Kurir Baru"
        onButtonPress={actions.handleSelectCourier}
        onBackdropPress={actions.closeAndReload}
      />
      <ModalMain
        testID="modal_cancel_shipment_error"
        buttonSubmitTestID="modal_cancel_shipment_error_submit"
        buttonCancelTestID="modal_cancel_shipment_error_cancel"
        visible={shown === 'error'}
        illustration={<Illustration source={IllustrationGeneralError} height={180} />}
        title="Pengiriman Gagal Dibatalkan"
        description={reason}
        isCancelable
        buttonTitle="Coba Lagi"
        buttonCancelTitle="Batal"
        isLoading={isLoading}
        onButtonPress={actions.onTryModalError}
        onBackdropPress={actions.closeAndReload}
      />
    </>
  );
}

type CancelButtonProps = { testID: string; onPress: () => void };

/**
 * Used both as the stand-alone button and as the menu's entry, so that the wording and style stay
 * the same; the caller's `testID` tells the two apart. The props are spread first, so the title
 * and styles below them win.
 */
function CancelButton(props: CancelButtonProps) {
  const styles = useStyles();
  return (
    <ButtonMainLine
      {...props}
      title="Batalkan Pengiriman"
      styleContainer={styles.line}
      styleText={styles.text}
    />
  );
}

/**
 * By these styles alone the 16-wide icon with 10 of padding on both sides comes to 36, and
 * `framed` adds a border of 1 per side, making 38.
 */
const useStyles = makeStyles((c) => ({
  icon: { ...centred, padding: 10, borderRadius: 4 },
  framed: { borderWidth: 1, borderColor: c.text },
  menu: { alignItems: 'flex-start' },
  line: { borderColor: c.border },
  text: { color: c.text },
}));
