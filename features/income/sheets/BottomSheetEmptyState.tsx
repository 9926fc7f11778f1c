/*
 * Fills a MessageSheet with a picture, a heading, a description and one button. It holds no state,
 * so the parent has to change visible when onPress is called.
 */
import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { Illustration } from '../../../components/base/Illustration';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { MessageSheet } from '../../../components/dialogs/MessageSheet';
import { ImagePoBefore } from '../../../foundation/images';

type BottomSheetEmptyStateProps = {
  visible?: boolean;
  illustration?: ImageSourcePropType;
  title?: string;
  /**
   * A node rather than a string, so that text with bold parts, such as CustomDesc renders, fits
   * in.
   */
  description?: ReactNode;
  button?: string;
  onPress?: () => void;
};

/** How a withdrawal or a change of the account has ended. Only its button leaves it. */
export function BottomSheetEmptyState(props: BottomSheetEmptyStateProps) {
  // The default picture stands in only for undefined; null would be passed on.
  const { visible, illustration = ImagePoBefore, title, description, button, onPress } = props;
  return (
    <MessageSheet
      visible={visible}
      picture={<Illustration source={illustration} height={150} />}
      heading={title}
      footer={<ButtonMain inverse title={button} onPress={onPress} />}
    >
      {description}
    </MessageSheet>
  );
}
