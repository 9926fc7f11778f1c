import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type TextStyle } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { ButtonText } from '../buttons/ButtonText';
import { WrapperModalSwipe, type WrapperModalSwipeProps } from './WrapperModalSwipe';

type Handed =
  | 'visible'
  | 'height'
  | 'hideFooter'
  | 'titleButton'
  | 'onButtonPress'
  | 'onBackdropPress'
  | 'onSwipeComplete'
  | 'onBackButtonPress'
  | 'onBottomReached';

type ModalProps = Pick<WrapperModalSwipeProps, Handed> & {
  title?: string;
  /** Replaces the title's own style. */
  fontTitleStyle?: StyleProp<TextStyle>;
  /** A text button at the top right. */
  buttonClose?: boolean;
  buttonCloseText?: string;
  onClosePress?: () => void;
  /** Between the title and the body. */
  header?: ReactNode;
  body?: ReactNode;
  /** The body reaches both side edges. */
  withoutPadding?: boolean;
  /** Written by callers; they change nothing. */
  data?: unknown;
  onChoosePress?: unknown;
};

/** A titled bottom sheet around any content. */
export function Modal(props: ModalProps) {
  const { title, height = 500, hideFooter = true, buttonCloseText = 'Tutup' } = props;
  const styles = useStyles();
  return (
    <WrapperModalSwipe
      visible={props.visible}
      height={height}
      hideFooter={hideFooter}
      titleButton={props.titleButton}
      onButtonPress={props.onButtonPress}
      onBackdropPress={props.onBackdropPress}
      onSwipeComplete={props.onSwipeComplete}
      onBackButtonPress={props.onBackButtonPress}
      onBottomReached={props.onBottomReached}
      label={title}
    >
      <View style={styles.top}>
        <Text role="heading" style={[styles.space, props.fontTitleStyle ?? styles.title]}>
          {title}
        </Text>
        {props.buttonClose && (
          <ButtonText title={buttonCloseText} onPress={props.onClosePress} style={styles.close} />
        )}
      </View>
      {props.header}
      <View style={[styles.body, !props.withoutPadding && styles.padded]}>{props.body}</View>
    </WrapperModalSwipe>
  );
}

const useStyles = makeStyles((c, text) => ({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    marginBottom: 8,
    paddingHorizontal: 16,
  },
  space: { flex: 1 },
  title: text.semiBold16,
  close: { paddingVertical: 12, color: c.danger },
  body: { flexGrow: 1 },
  padded: { paddingHorizontal: 16 },
}));
