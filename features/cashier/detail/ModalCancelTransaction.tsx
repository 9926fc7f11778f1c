import { useState } from 'react';
import { Text } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { FormMain } from '../../../components/fields/FormMain';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { Sheet } from '../../../components/sheets/Sheet';
import { makeStyles } from '../../../foundation/theme';

const SHORTEST = 7;

type ModalCancelTransactionProps = {
  visible: boolean;
  onClose: () => void;
  handleConfirmation: (password: string) => void;
  isLoading?: boolean;
};

/** Asks for the seller's password, anew each time. Only its buttons and the cross close it. */
export function ModalCancelTransaction(props: ModalCancelTransactionProps) {
  return (
    <WhileOpen visible={props.visible}>
      <PasswordSheet {...props} />
    </WhileOpen>
  );
}

function PasswordSheet(props: ModalCancelTransactionProps) {
  const { visible, onClose, handleConfirmation, isLoading = false } = props;
  const styles = useStyles();
  const [password, setPassword] = useState('');
  return (
    <Sheet
      visible={visible}
      title="Batalkan Transaksi"
      onClose={onClose}
      onBackdrop={null}
      onSwipe={null}
      onBack={null}
      footer={
        <>
          <ButtonMain inverse title="Kembali" disabled={isLoading} onPress={onClose} />
          <ButtonMain
            title="Yakin"
            disabled={password.length < SHORTEST}
            isLoad={isLoading}
            onPress={() => handleConfirmation(password)}
          />
        </>
      }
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
    </Sheet>
  );
}

const useStyles = makeStyles((_, text) => ({
  text: { ...text.regular14, marginBottom: 12, lineHeight: 21 },
}));
