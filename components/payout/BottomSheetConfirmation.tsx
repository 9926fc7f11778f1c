/*
 * Fills a MessageSheet with a picture, a heading, a text and two buttons, and leaves every
 * decision to the parent: it holds no state, and a press only calls the handler passed for it. A
 * description that is missing or blank gives way to a built-in sentence about asking for the
 * refund.
 */
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { ImagePoBefore } from '../../foundation/images';
import { openSans } from '../../foundation/theme';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { MessageSheet } from '../dialogs/MessageSheet';

type BottomSheetConfirmationProps = {
  visible?: boolean;
  /** A tap beside the sheet and the back key; without it only the buttons leave it. */
  onClose?: () => void;
  /** Adds a header with a cross. */
  titleHeader?: string;
  /**
   * Called from the header alone, which gets a handler whenever `titleHeader` is defined, even as
   * ''. The backdrop and the back key call `onClose` instead.
   */
  handleRefundDoneClose?: () => void;
  title?: string;
  customTitleStyle?: StyleProp<TextStyle>;
  description?: string;
  buttonLeftTitle?: string;
  onLeftPress?: () => void;
  buttonRightTitle?: string;
  onRightPress?: () => void;
};

/** Asks yes or no. */
export function BottomSheetConfirmation(props: BottomSheetConfirmationProps) {
  // Without `onClose` the sheet receives null, not undefined, for backdrop and back key, the same
  // value that turns off the swipe.
  const { titleHeader, title, description, onClose = null } = props;
  return (
    <MessageSheet
      visible={props.visible}
      title={titleHeader}
      picture={<Illustration source={ImagePoBefore} height={180} />}
      heading={title}
      headingStyle={props.customTitleStyle}
      onClose={titleHeader === undefined ? undefined : () => props.handleRefundDoneClose?.()}
      onBackdrop={onClose}
      onBack={onClose}
      onSwipe={null}
      footer={
        <>
          <ButtonMain inverse title={props.buttonLeftTitle} onPress={props.onLeftPress} />
          <ButtonMain title={props.buttonRightTitle} onPress={props.onRightPress} />
        </>
      }
    >
      {description?.trim() ? (
        description
      ) : (
        <>
          Silahkan klik <Text style={{ fontFamily: openSans.medium }}>ajukan refund</Text> untuk
          melanjutkan proses pengembalian dana
        </>
      )}
    </MessageSheet>
  );
}
