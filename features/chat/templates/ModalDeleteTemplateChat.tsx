import { Image, Text } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Sheet } from '../../../components/sheets/Sheet';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import { makeStyles } from '../../../foundation/theme';

const TITLE = 'Hapus Template Chat?';

type ModalDeleteTemplateChatProps = {
  visible: boolean;
  onClose: () => void;
  /** "Ya, hapus" */
  handleConfirmation: () => void;
  isLoading?: boolean;
};

export function ModalDeleteTemplateChat(props: ModalDeleteTemplateChatProps) {
  const { visible, onClose, handleConfirmation, isLoading = false } = props;
  const styles = useStyles();
  return (
    <Sheet
      visible={visible}
      label={TITLE}
      isWide
      onGesture={onClose}
      footer={
        <>
          <ButtonMain inverse title="Batal" disabled={isLoading} onPress={onClose} />
          <ButtonMain title="Ya, hapus" isLoad={isLoading} onPress={handleConfirmation} />
        </>
      }
    >
      <Image source={{ uri: IMAGE_OSS.SetujuiOrder }} style={styles.picture} resizeMode="contain" />
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      <Text style={styles.text}>Apakah Anda yakin ingin menghapus template chat yang dipiih?</Text>
    </Sheet>
  );
}

const useStyles = makeStyles((_, text) => ({
  picture: { width: '100%', height: 132 },
  title: { ...text.bold16, marginTop: 16, textAlign: 'center' },
  text: { ...text.regular14, marginTop: 8, paddingHorizontal: 16, textAlign: 'center' },
}));
