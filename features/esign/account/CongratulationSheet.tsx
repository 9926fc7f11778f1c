/*
 * Shows the message that signing and stamping are ready, in a sheet without state of its own. The
 * caller decides when it is visible; a gesture calls onClose and the button calls onStart.
 */
import { View } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { MessageTexts } from '../../../components/dialogs/MessageTexts';
import { Sheet } from '../../../components/sheets/Sheet';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import { VornaButton } from '../../../kit';

type CongratulationSheetProps = { visible: boolean; onClose: () => void; onStart: () => void };

/** The account is ready. */
export function CongratulationSheet({ visible, onClose, onStart }: CongratulationSheetProps) {
  // The title stands in braces because a plain JSX attribute would not turn its \n into a line
  // break.
  return (
    <Sheet
      visible={visible}
      onGesture={onClose}
      label="Selamat!"
      footer={<VornaButton style={{ flex: 1 }} label="Coba Sekarang" onPress={onStart} />}
    >
      <View style={{ gap: 12 }}>
        <Illustration source={{ uri: IMAGE_OSS.TransactionSuccess }} height={180} />
        <MessageTexts title={'Selamat! Fitur E-Meterai dan E-Sign \nSiap Digunakan!'}>
          Coba sekarang juga dan rasakan manfaatnya
        </MessageTexts>
      </View>
    </Sheet>
  );
}
