import { useNav } from '../../core/navigation/navigation';
import { ModalMain } from '../dialogs/ModalMain';

type NoPasswordProps = { visible: boolean; onClose: () => void };

/** In place of the question for a password: who has registered with Google has none yet. */
export function NoPassword({ visible, onClose }: NoPasswordProps) {
  const nav = useNav();
  return (
    <ModalMain
      visible={visible}
      title="Akun Anda Belum Memiliki Kata Sandi"
      description="Silakan atur kata sandi Anda terlebih dahulu, lalu coba lagi."
      isCancelable
      buttonCancelTitle="Nanti Saja"
      onBackdropPress={onClose}
      buttonTitle="Atur Kata Sandi"
      onButtonPress={() => {
        onClose();
        nav.navigate('changePassword');
      }}
    />
  );
}
