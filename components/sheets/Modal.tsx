import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet, type SheetProps } from './Sheet';
import { callerGestures, type CallerGestures } from './callerGestures';

type ModalProps = Pick<SheetProps, 'visible' | 'title' | 'header' | 'height'> &
  CallerGestures & {
    /** Replaces the title's own style. */
    fontTitleStyle?: StyleProp<TextStyle>;
    /** A text button at the top right. */
    buttonClose?: boolean;
    buttonCloseText?: string;
    onClosePress?: () => void;
    body?: ReactNode;
    /** The body reaches both side edges. */
    withoutPadding?: boolean;
    hideFooter?: boolean;
    titleButton?: string;
    onButtonPress?: () => void;
    onBottomReached?: () => void;
    /** Written by callers; they change nothing. */
    data?: unknown;
    onChoosePress?: unknown;
  };

/** A titled sheet around any content. Its gestures do only what the caller gives for each. */
export function Modal(props: ModalProps) {
  const { height = 500, hideFooter = true, titleButton = 'Mengerti' } = props;
  const { buttonClose = false, buttonCloseText = 'Tutup' } = props;
  const styles = useStyles();
  return (
    <Sheet
      {...props}
      titleStyle={props.fontTitleStyle ?? styles.title}
      closeText={buttonCloseText}
      onClose={buttonClose ? () => props.onClosePress?.() : undefined}
      {...callerGestures(props)}
      height={height}
      isWide={props.withoutPadding}
      onEndReached={props.onBottomReached}
      footer={!hideFooter && <ButtonMain title={titleButton} onPress={props.onButtonPress} />}
    >
      {props.body}
    </Sheet>
  );
}

const useStyles = makeStyles((_, text) => ({ title: text.semiBold16 }));
