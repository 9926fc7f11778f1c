/*
 * Shows a title and a text in a sheet that the parent opens and closes through visible.
 */
import { Text } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Sheet } from '../../../components/sheets/Sheet';
import { makeStyles } from '../../../foundation/theme';

type BottomSheetWarningProps = {
  visible?: boolean;
  title?: string;
  description?: string;
  /**
   * Called by a swipe as well as by the button "Tutup". Neither hides the sheet by itself: the
   * parent has to set visible to false.
   */
  onClose?: () => void;
};

/** The whole text of a notice or promo. */
export function BottomSheetWarning(props: BottomSheetWarningProps) {
  const { visible, title, description, onClose } = props;
  const styles = useStyles();
  return (
    <Sheet
      visible={visible}
      title={title}
      onSwipe={onClose}
      footer={<ButtonMain inverse title="Tutup" onPress={onClose} />}
    >
      <Text style={styles.text}>{description}</Text>
    </Sheet>
  );
}

const useStyles = makeStyles((c, text) => ({
  text: { ...text.regular14, lineHeight: 21, color: c.textAshen },
}));
