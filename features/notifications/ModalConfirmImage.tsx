/*
 * Renders a confirmation sheet with a picture, a text and two buttons. It holds no state: the
 * caller decides through visible when it shows, and both answers go back through callbacks.
 */
import { Text, type ImageSourcePropType } from 'react-native';
import { Illustration } from '../../components/base/Illustration';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { Sheet } from '../../components/sheets/Sheet';
import { makeStyles } from '../../foundation/theme';

type ModalConfirmImageProps = {
  visible: boolean;
  title: string;
  description: string;
  image: ImageSourcePropType;
  labels: { cancel: string; confirm: string };
  /**
   * Called by the cancel button and by the sheet's own way of closing, so the caller cannot tell
   * the two apart.
   */
  onClose: () => void;
  /**
   * The sheet does not close itself after this; the caller has to set visible to false.
   */
  onSubmit: () => void;
};

/** Asks before something is done. A tap beside it is no answer. */
export function ModalConfirmImage(props: ModalConfirmImageProps) {
  const { visible, title, description, image, labels, onClose, onSubmit } = props;
  const styles = useStyles();
  return (
    <Sheet
      visible={visible}
      dim={0.6}
      title={title}
      onClose={onClose}
      onBackdrop={null}
      footer={
        <>
          <ButtonMain inverse title={labels.cancel} onPress={onClose} />
          <ButtonMain title={labels.confirm} onPress={onSubmit} />
        </>
      }
    >
      <Illustration source={image} width={240} height={160} />
      <Text style={styles.description}>{description}</Text>
    </Sheet>
  );
}

const useStyles = makeStyles((c, text) => ({
  description: { ...text.regular16, textAlign: 'center', color: c.textPlaceholder },
}));
