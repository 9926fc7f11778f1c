/*
 * Announces in a dialog that a financing feature can now be used, naming it in the text and in the
 * dialog's label. It neither remembers that it was shown nor hides itself; both are left to the
 * caller.
 */
import { Text } from 'react-native';
import { ImagePoApprove } from '../../foundation/images';
import { makeStyles } from '../../foundation/theme';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { DialogCard } from '../dialogs/DialogCard';

type ModalPOApprovedProps = {
  visible: boolean;
  /**
   * The button's handler and the only callback here, so it has to lead to "visible" being turned
   * off.
   */
  onPress: () => void;
  /**
   * Keeps the button in its loading state while the caller handles the press.
   */
  isLoading?: boolean;
  /** The feature's name. */
  page?: string;
};

/** Tells once that a kind of financing is open to the seller. Only "Ok" ends it. */
export function ModalPOApproved({ visible, onPress, isLoading, page }: ModalPOApprovedProps) {
  const styles = useStyles();
  return (
    <DialogCard visible={visible} label={page} style={styles.card}>
      <Illustration source={ImagePoApprove} width={280} height={160} />
      <Text style={styles.text}>{`Anda sudah dapat menggunakan\nfitur ${page}!`}</Text>
      <ButtonMain inverse title="Ok" onPress={onPress} isLoad={isLoading} />
    </DialogCard>
  );
}

const useStyles = makeStyles((_, text) => ({
  card: { gap: 16 },
  text: { ...text.bold14, lineHeight: 21, textAlign: 'center' },
}));
