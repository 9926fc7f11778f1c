import type { ReactNode } from 'react';
import { View, type ImageSourcePropType } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { MessageTexts } from '../../../components/dialogs/MessageTexts';
import { Sheet } from '../../../components/sheets/Sheet';
import { ImagePoBefore } from '../../../foundation/images';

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
  return (
    <Sheet
      visible={visible}
      label={title}
      footer={<ButtonMain inverse title={button} onPress={onPress} />}
    >
      <View style={{ gap: 8 }}>
        <Illustration source={illustration} height={150} />
        <MessageTexts title={title}>{description}</MessageTexts>
      </View>
    </Sheet>
  );
}
