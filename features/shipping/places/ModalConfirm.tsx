/*
 * Asks a yes-or-no question in a DialogCard and hands the answer to its caller, which owns
 * `visible` and must close the dialog after onSubmit.
 */
import { Text } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { makeStyles } from '../../../foundation/theme';
import { DialogBody, DialogCard } from './DialogCard';

type ModalConfirmProps = {
  visible: boolean;
  title: string;
  description: string;
  /**
   * Goes to the confirming button alone; left out, it counts as false.
   */
  isLoading?: boolean;
  /**
   * Called by 'Tidak' as well as by the card's own ways to close.
   */
  onClose: () => void;
  onSubmit: () => void;
};

export function ModalConfirm(props: ModalConfirmProps) {
  const { visible, title, description, isLoading = false, onClose, onSubmit } = props;
  const styles = useStyles();
  return (
    <DialogCard visible={visible} title={title} onClose={onClose}>
      <DialogBody
        buttons={
          <>
            <ButtonMain inverse title="Tidak" onPress={onClose} />
            <ButtonMain title="Iya, Yakin" isLoad={isLoading} onPress={onSubmit} />
          </>
        }
      >
        <Text style={styles.text}>{description}</Text>
      </DialogBody>
    </DialogCard>
  );
}

const useStyles = makeStyles((_, text) => ({ text: { ...text.regular14, lineHeight: 21 } }));
