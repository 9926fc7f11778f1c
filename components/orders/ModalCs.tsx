import { contactWhatsapp } from '../../foundation/outsideLinks';
import { ButtonGroupColumn } from '../buttons/ButtonGroupColumn';
import { Sheet } from '../sheets/Sheet';

type ModalCsProps = {
  visible: boolean;
  /** Writes the mail. The chat needs nobody. */
  onBottomPress?: () => void;
  /** Called with false by the cross, the only way out. */
  onPressClose: (isOpen: false) => void;
  isTopLoading?: boolean;
  isBottomLoading?: boolean;
};

/** The ways to reach customer service. */
export function ModalCs({ visible, onPressClose, ...buttons }: ModalCsProps) {
  return (
    <Sheet
      visible={visible}
      title="Hubungi CS Melalui"
      onClose={() => onPressClose(false)}
      onGesture={null}
    >
      <ButtonGroupColumn
        topTitle="Chat"
        bottomTitle="Email"
        onTopPress={contactWhatsapp}
        {...buttons}
      />
    </Sheet>
  );
}
