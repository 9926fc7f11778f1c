/*
 * Asks for a password before a sale is cancelled and passes it to the caller's handler. The outer
 * component mounts the inner sheet only while it is open, and the inner one holds what is typed.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { FormMain } from '../../../components/fields/FormMain';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { makeStyles } from '../../../foundation/theme';
import { QuestionSheet } from './QuestionSheet';

/**
 * With six characters the confirm button stays disabled.
 */
const SHORTEST = 7;

type ModalCancelTransactionProps = {
  visible: boolean;
  onClose: () => void;
  handleConfirmation: (password: string) => void;
  /**
   * Counts as false when left out.
   */
  isLoading?: boolean;
};

/** Asks for the seller's password, again each time. */
export function ModalCancelTransaction(props: ModalCancelTransactionProps) {
  // The state must sit below `WhileOpen`: held in this component, the password would outlast the
  // closing.
  return (
    <WhileOpen visible={props.visible}>
      <PasswordSheet {...props} />
    </WhileOpen>
  );
}

function PasswordSheet(props: ModalCancelTransactionProps) {
  const { visible, onClose, handleConfirmation, isLoading = false } = props;
  const styles = useStyles();
  // Starts empty at each mount and leaves only through `handleConfirmation`.
  const [password, setPassword] = useState('');
  return (
    <QuestionSheet
      visible={visible}
      title="Batalkan Transaksi"
      onClose={onClose}
      onConfirm={() => handleConfirmation(password)}
      disabled={password.length < SHORTEST}
      isLoading={isLoading}
    >
      <Text style={styles.text}>Masukan Kata Sandi untuk Membatalkan Transaksi</Text>
      <FormMain
        value={password}
        onChangeText={setPassword}
        placeholder="Kata Sandi"
        type="password"
        autoCapitalize="none"
        secureTextEntry
        disabled={!isLoading}
      />
    </QuestionSheet>
  );
}

const useStyles = makeStyles((_, text) => ({
  text: { ...text.regular14, marginBottom: 12, lineHeight: 21 },
}));
