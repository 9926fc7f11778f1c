/*
 * Chooses the buttons under a used number by the tab's `id`. Presses go to the handlers that the
 * card got from its parent. The loading flags come from the store, and the one piece of state kept
 * here is whether a reason's dialog is open. Where a tab has nothing to offer, nothing is drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import { useAppSelector } from '../../core/state/appState';
import { getEFakturMessage } from '../../foundation/efaktur';
import { IconDownload, IconKebab } from '../../foundation/icons';
import { row } from '../../foundation/theme';
import { hasMembers } from '../../foundation/values';
import { colors, icon, VornaButton, VornaModal } from '../../kit';
import { ButtonDropdown } from '../buttons/ButtonDropdown';
import { ButtonIcon } from '../buttons/ButtonIcon';
import type { CardNsfpProps } from './CardNsfp';

/** What can be done with a number that an order has used. */
export function CardNsfpActions(props: CardNsfpProps) {
  // The same props as the card's, spread by it unchanged, so a new handler in CardNsfpProps is at
  // hand here without more wiring.
  const { item, id } = props;
  const { _id = '', error_message, efaktur } = item;
  const invoice = efaktur?.invoice_number ?? '';
  switch (id) {
    // With the feature flag off, the menu is left out and the download button stands alone.
    case 'created':
      return (
        <View style={styles.row}>
          <Download onPress={() => props.handleDownload(_id)} />
          {FEATURE_FLAG.EFAKTUR_CANCEL && (
            <ButtonDropdown
              icon={<IconKebab />}
              style={styles.button}
              menu={[
                {
                  name: 'Batalkan eFaktur',
                  onPress: () => props.toggleModalCancelReason(invoice),
                },
              ]}
            />
          )}
        </View>
      );
    // The reason may be unknown; its sign is then missing, but the download stays.
    case 'canceled':
      return (
        <View style={styles.row}>
          <Reason title="Alasan Dibatalkan" reason={efaktur?.cancellation_reason} />
          <Download onPress={() => props.handleDownload(_id)} />
        </View>
      );
    // The two buttons name the record differently: confirming takes the invoice number, the
    // voucher takes `_id`.
    case 'pending_canceled':
      return (
        <View style={styles.row}>
          <Confirm onPress={() => props.toggleModalCancelReason(invoice, 'confirm')} />
          <VornaButton
            size="sm"
            color="tertiary"
            variant="outline"
            iconLeft={icon.InfoCircle}
            accessibilityLabel="Lihat voucher pembatalan"
            onPress={() => props.handleCheckVoucher(_id)}
          />
        </View>
      );
    // Without an error message the whole row goes, the button to the order included. The order can
    // still be reached by the invoice number on the card.
    case 'failed':
      if (!hasMembers(error_message)) return null;
      return (
        <View style={styles.row}>
          <Reason title="Alasan Gagal Terbit" reason={error_message} />
          <VornaButton
            size="sm"
            color="tertiary"
            variant="outline"
            label="Detail Transaksi"
            onPress={() => props.goToDetailTransaction(invoice)}
          />
        </View>
      );
    default:
      return null;
  }
}

type ButtonProps = { onPress: () => void };

function Download({ onPress }: ButtonProps) {
  // The flag belongs to the download request as a whole, not to one number: each card's download
  // button on the screen reads the same one.
  const isLoading = useAppSelector(({ tax }) => tax.download.isLoading);
  return (
    <ButtonIcon
      icon={<IconDownload width={20} height={20} />}
      isLoading={isLoading}
      look="framed"
      style={styles.button}
      label="Unduh e-Faktur"
      onPress={onPress}
    />
  );
}

function Confirm({ onPress }: ButtonProps) {
  // The same flag that CancellationPending reads, so this button and the dialog's show the
  // request's progress together.
  const isLoading = useAppSelector(({ tax }) => tax.cancelNsfp.isLoading);
  return (
    <VornaButton size="sm" label="Konfirmasi Pembatalan" isLoading={isLoading} onPress={onPress} />
  );
}

/**
 * Takes both kinds of source: the order's cancellation reason and the record's error message, as
 * one text or a list of them. `getEFakturMessage` turns either into the dialog's description.
 */
type ReasonProps = { title: string; reason: string | string[] | undefined };

/** A sign that opens the reason; nothing where none is known. */
function Reason({ title, reason }: ReasonProps) {
  // Must stay above the early return: React needs the same hooks in each render, and a reason may
  // turn up in a later one.
  const [isOpen, setOpen] = useState(false);
  if (!hasMembers(reason)) return null;
  const close = () => setOpen(false);
  return (
    <>
      <VornaButton
        size="sm"
        color="tertiary"
        variant="transparent"
        iconLeft={icon.InfoCircle}
        accessibilityLabel={title}
        onPress={() => setOpen(true)}
      />
      <VornaModal
        visible={isOpen}
        onRequestClose={close}
        title={title}
        description={getEFakturMessage(reason)}
        primaryButton={{ label: 'Tutup', onPress: close }}
      />
    </>
  );
}

/**
 * The shared `row` is spread first, so that the alignment and gap given after it win.
 */
const styles = StyleSheet.create({
  row: { ...row, justifyContent: 'flex-end', gap: 12 },
  button: { borderRadius: 8, borderColor: colors.borderDark },
});
