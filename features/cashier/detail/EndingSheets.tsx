/*
 * Holds the two sheets that ask before a sale is finished or cancelled. Both hand their
 * visibility, closing and loading state on to one shared question sheet, which draws the buttons.
 * Finishing needs only a yes, while cancelling collects a password and passes it to the caller.
 * Neither sheet closes itself or sends a request: that is left to the callbacks.
 */
import { useState, type ReactNode } from 'react';
import { Text } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { MessageTexts } from '../../../components/dialogs/MessageTexts';
import { FormMain } from '../../../components/fields/FormMain';
import { Sheet } from '../../../components/sheets/Sheet';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import { makeStyles } from '../../../foundation/theme';

/**
 * The caller owns this state, so a sheet can stay open when its request fails.
 */
type EndingProps = { visible: boolean; onClose: () => void; isLoading: boolean };

/** Asks whether the cash is there. */
export function ModalFinishTransaction({
  handleConfirmation,
  ...sheet
}: EndingProps & { handleConfirmation: () => void }) {
  const styles = useStyles();
  return (
    <QuestionSheet {...sheet} title="Selesaikan Transaksi" onConfirm={handleConfirmation}>
      <Illustration source={IMAGE_OSS.SetujuiOrder} height={132} />
      <MessageTexts title="Yakin Sudah Menerima Pembayaran?" titleStyle={styles.question}>
        Pastikan nominal yang diterima sesuai dengan nominal total transaksi.
      </MessageTexts>
    </QuestionSheet>
  );
}

/**
 * Six characters keep the confirm button disabled, seven enable it. Whether the password is right
 * is not decided here.
 */
const SHORTEST = 7;

/** Asks for the seller's password; in `WhileOpen`. */
export function ModalCancelTransaction({
  handleConfirmation,
  ...sheet
}: EndingProps & { handleConfirmation: (password: string) => void }) {
  const styles = useStyles();
  // Lives as long as the component is mounted. `WhileOpen` around it is what makes the field empty
  // at the next opening; without it the old password could still be there.
  const [password, setPassword] = useState('');
  return (
    <QuestionSheet
      {...sheet}
      title="Batalkan Transaksi"
      onConfirm={() => handleConfirmation(password)}
      disabled={password.length < SHORTEST}
    >
      <Text style={styles.text}>Masukan Kata Sandi untuk Membatalkan Transaksi</Text>
      <FormMain
        value={password}
        onChangeText={setPassword}
        placeholder="Kata Sandi"
        secureTextEntry
        disabled={!sheet.isLoading}
      />
    </QuestionSheet>
  );
}

type QuestionSheetProps = EndingProps & {
  title: string;
  /**
   * Takes no argument; the cancelling sheet wraps its handler to add the password.
   */
  onConfirm: () => void;
  /** What it asks for isn't complete. */
  disabled?: boolean;
  children: ReactNode;
};

/** Asks before a sale ends. Only its buttons and the cross close it. */
function QuestionSheet({ onConfirm, disabled, isLoading, ...sheet }: QuestionSheetProps) {
  // While a request runs, the way back is disabled and the confirm button shows it is loading.
  // `visible`, `title`, `onClose` and the children go through in `sheet`.
  return (
    <Sheet
      {...sheet}
      onGesture={null}
      footer={
        <>
          <ButtonMain inverse title="Kembali" disabled={isLoading} onPress={sheet.onClose} />
          <ButtonMain title="Yakin" disabled={disabled} isLoad={isLoading} onPress={onConfirm} />
        </>
      }
    />
  );
}

/**
 * Sets the spacing between picture, question and field; the question's own look comes from
 * `MessageTexts`.
 */
const useStyles = makeStyles((_, text) => ({
  question: { marginTop: 16, marginBottom: 8 },
  text: { ...text.regular14, marginBottom: 12, lineHeight: 21 },
}));
