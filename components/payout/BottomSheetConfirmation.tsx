import { Image, StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { ImagePoBefore } from '../../foundation/images';
import { openSans } from '../../foundation/theme';
import { ButtonMain } from '../buttons/ButtonMain';
import { MessageTexts } from '../dialogs/MessageTexts';
import { Sheet } from '../sheets/Sheet';

type BottomSheetConfirmationProps = {
  visible?: boolean;
  /** A tap beside the sheet and the back key; without it only the buttons leave it. */
  onClose?: () => void;
  /** Adds a header with a cross. */
  titleHeader?: string;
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
  const { titleHeader, title, description, onClose = null } = props;
  return (
    <Sheet
      visible={props.visible}
      title={titleHeader}
      label={titleHeader ?? title}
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
      <View style={styles.content}>
        <Image source={ImagePoBefore} style={styles.picture} resizeMode="contain" />
        <MessageTexts title={title} titleStyle={props.customTitleStyle}>
          {description?.trim() ? (
            description
          ) : (
            <>
              Silahkan klik <Text style={styles.strong}>ajukan refund</Text> untuk melanjutkan
              proses pengembalian dana
            </>
          )}
        </MessageTexts>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8 },
  picture: { width: 300, height: 180 },
  strong: { fontFamily: openSans.medium },
});
