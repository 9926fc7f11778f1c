/*
 * Asks the seller to confirm the deletion of a template, in a sheet with a picture and two
 * buttons. It holds no state: the caller decides when it is visible, deletes on confirmation and
 * closes it.
 */
import { View } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { MessageTexts } from '../../../components/dialogs/MessageTexts';
import { Sheet } from '../../../components/sheets/Sheet';
import { IMAGE_OSS } from '../../../foundation/illustrations';

/**
 * Both the label of the sheet and the heading inside it, so the two cannot differ.
 */
const TITLE = 'Hapus Template Chat?';

type ModalDeleteTemplateChatProps = {
  visible: boolean;
  onClose: () => void;
  handleConfirmation: () => void;
  /**
   * While the deletion runs, "Batal" is disabled and the confirming button gets isLoad.
   */
  isLoading: boolean;
};

export function ModalDeleteTemplateChat(props: ModalDeleteTemplateChatProps) {
  const { visible, onClose, handleConfirmation, isLoading } = props;
  return (
    <Sheet
      visible={visible}
      label={TITLE}
      onGesture={onClose}
      footer={
        <>
          <ButtonMain inverse title="Batal" disabled={isLoading} onPress={onClose} />
          <ButtonMain title="Ya, hapus" isLoad={isLoading} onPress={handleConfirmation} />
        </>
      }
    >
      <View style={{ gap: 8 }}>
        <Illustration source={IMAGE_OSS.SetujuiOrder} height={132} />
        <MessageTexts title={TITLE}>
          Apakah Anda yakin ingin menghapus template chat yang dipiih?
        </MessageTexts>
      </View>
    </Sheet>
  );
}
