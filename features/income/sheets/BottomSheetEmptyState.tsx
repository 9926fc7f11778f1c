import type { ReactNode } from 'react';
import { Image, View, type ImageSourcePropType } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { MessageTexts } from '../../../components/dialogs/MessageTexts';
import { Sheet } from '../../../components/sheets/Sheet';
import { ImagePoBefore } from '../../../foundation/images';
import { makeStyles } from '../../../foundation/theme';

type BottomSheetEmptyStateProps = {
  visible?: boolean;
  illustration?: ImageSourcePropType;
  title?: string;
  description?: ReactNode;
  button?: string;
  onPress?: () => void;
};

/** How a withdrawal or a change of the account has ended. Only its button leaves it. */
export function BottomSheetEmptyState(props: BottomSheetEmptyStateProps) {
  const { visible, illustration = ImagePoBefore, title, description, button, onPress } = props;
  const styles = useStyles();
  return (
    <Sheet
      visible={visible}
      label={title}
      footer={<ButtonMain inverse title={button} onPress={onPress} />}
    >
      <View style={styles.content}>
        <Image source={illustration} style={styles.picture} resizeMode="contain" />
        <MessageTexts title={title}>{description}</MessageTexts>
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles(() => ({
  content: { alignItems: 'center', gap: 8 },
  picture: { width: 300, height: 150 },
}));
