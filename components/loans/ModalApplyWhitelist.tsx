/*
 * Lets a seller request access to PO financing and confirms it in a second sheet on top. Pressing
 * "Kirim" runs the request through the shared change helper, together with a check that reads the
 * access back. A good outcome raises a local flag that shows the confirmation; closing that one
 * ends both sheets. Whether the form itself is visible is up to the parent.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { lookFor, tellFailure } from '../../core/state/makeSure';
import { ask } from '../../core/state/send';
import { useChange } from '../../core/state/useChange';
import { IconInfo } from '../../foundation/icons';
import { makeStyles, row } from '../../foundation/theme';
import { FINANCES } from '../../services/finances';
import { inEnvelope } from '../../services/http/bareReply';
import type { UserData } from '../../services/types/user';
import { ButtonMain } from '../buttons/ButtonMain';
import { FormMain } from '../fields/FormMain';
import { Sheet } from '../sheets/Sheet';
import { ModalWhitelistSubmit } from './ModalWhitelistSubmit';

type ModalApplyWhitelistProps = {
  visible: boolean;
  /** Every way out of the sheet, also after the request was sent. */
  onBackdropPress: () => void;
  /**
   * While this is missing the fields are empty, and the access check runs with an undefined seller
   * id.
   */
  data?: UserData;
};

/** The seller asks for access to the financing of purchase orders. */
export function ModalApplyWhitelist(props: ModalApplyWhitelistProps) {
  const { visible, onBackdropPress, data } = props;
  const styles = useStyles();
  // Shows the confirmation above the form. The form stays open beneath it, since the confirmation
  // is rendered as its child.
  const [isSent, setSent] = useState(false);
  const { isBusy, change } = useChange();
  // Hands over both the request and a way to find out whether it took effect, then acts on the
  // outcome. The button shows as loading through isBusy from the same hook.
  const send = async () => {
    const outcome = await change({
      about: 'access to PO financing',
      name: 'Pengajuan akses PO Financing',
      done: 'dikirim',
      where: 'Muat ulang halaman pinjaman',
      // The request takes no arguments: the company name and email in the form are shown but not
      // passed along.
      send: () => ask(() => FINANCES.requestWhitelist()),
      // A request that is still being handled counts as done too: either "allowed" is truthy or
      // the status code is "inprogress". Waiting for "allowed" alone would treat a pending request
      // as not sent.
      isDone: () =>
        lookFor(
          ask(() => inEnvelope(FINANCES.getAllowedPoFinancing(data?.seller?._id))),
          (access) => access?.allowed || access?.status?.code === 'inprogress',
        ),
    });
    // The confirmation needs both an ok outcome and isAway unset. tellFailure below is given the
    // outcome in either case, so it is also called after a success.
    if (outcome.ok && !outcome.isAway) setSent(true);
    tellFailure(outcome);
  };
  // The flag is cleared before the parent hides the form. It lives in this component, so if the
  // component stays mounted a flag left on would show the confirmation again at the next opening.
  const end = () => {
    setSent(false);
    onBackdropPress();
  };
  return (
    <Sheet
      visible={visible}
      title="Pengajuan Akses PO Financing"
      onClose={onBackdropPress}
      footer={
        <>
          <ButtonMain inverse title="Batal" onPress={onBackdropPress} />
          <ButtonMain title="Kirim" isLoad={isBusy} onPress={() => void send()} />
        </>
      }
    >
      <View style={styles.fields}>
        <FormMain
          label="Nama Perusahaan"
          placeholder="PT. Dravik Indonesia"
          value={data?.seller?.name}
          disabled={false}
        />
        <FormMain
          label="Email Vorna"
          placeholder="nama@perusahaan.example"
          value={data?.email}
          disabled={false}
        />
        <View style={styles.note}>
          <IconInfo width={16} height={16} />
          <Text style={styles.text}>Email yang terdaftar di perusahaan</Text>
        </View>
      </View>
      <ModalWhitelistSubmit visible={isSent} onClose={end} />
    </Sheet>
  );
}

const useStyles = makeStyles((c, text) => ({
  fields: { gap: 16 },
  note: { ...row, gap: 8 },
  text: { ...text.regular12, flex: 1, color: c.textAshen },
}));
