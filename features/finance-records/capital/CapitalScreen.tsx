/*
 * Draws the capital form from what `useCapital` returns and holds no state of its own. Each amount
 * field is followed by the figure it had before the change, if there is one. A failed load offers
 * a retry within the form, while `failure` opens a dialog over it.
 */
import { Text } from 'react-native';
import { NoticeBox } from '../../../components/badges/NoticeBox';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { FormMain } from '../../../components/fields/FormMain';
import { LoadFailure } from '../../../components/list/LoadFailure';
import { RegisterForm } from '../../../components/register/RegisterForm';
import { rupiah } from '../../../foundation/money';
import { makeStyles } from '../../../foundation/theme';
import { useCapital } from './useCapital';

/** The capital that the company's deed names. */
export function FinanceModal() {
  // What is taken out here is used by this component; the rest (`notice`, `isLoading` and
  // `canSave`) goes to RegisterForm as it is. The dialog opens on anything but undefined, so a
  // failure with an empty text still shows.
  const { bind, before, save, failure, closeFailure, retry, ...form } = useCapital();
  return (
    <RegisterForm title="Modal" {...form} spins onSave={() => void save()}>
      {retry && (
        <LoadFailure isSmall message="Modal perusahaan belum dapat dimuat." onRetry={retry} />
      )}
      <FormMain {...bind('modalInit')} types="currency" />
      <OldAmount amount={before?.authorized_capital} />
      <FormMain {...bind('modalSaved')} types="currency" />
      <OldAmount amount={before?.issued_capital} />
      <ModalSuccess
        opened={failure !== undefined}
        setOpened={closeFailure}
        from="register"
        title={failure}
        btnText="OK"
        onPress={closeFailure}
      />
    </RegisterForm>
  );
}

/** What was there before the change that waits. */
function OldAmount({ amount }: { amount?: number }) {
  // Stands before the early return, because hooks have to run in the same order on each render.
  const styles = useStyles();
  // Leaves out a figure of 0 as well as a missing one.
  if (!amount) return null;
  return (
    <NoticeBox icon={null} style={styles.box}>
      <Text style={styles.text}>{`Data Sebelumnya: ${rupiah(amount)} `}</Text>
    </NoticeBox>
  );
}

/**
 * The negative margin takes back part of the space between the field and the box under it.
 */
const useStyles = makeStyles((c, text) => ({
  // Nearer to its own field than to the next.
  box: { marginTop: -8 },
  text: { ...text.regular12, color: c.danger },
}));
