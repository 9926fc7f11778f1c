import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { Presented } from '../presenter/Presented';

type BottomSheetHandle = { open: () => void; close: () => void };

type BaseBottomSheetProps = {
  /** Through which the caller opens and closes the sheet. */
  modalizeRef?: Ref<BottomSheetHandle>;
  /** The height at which the opened sheet rests. */
  snapPoint?: number;
  /** Room kept above the fully raised sheet. */
  modalTopOffset?: number;
  /** A fixed height in place of `snapPoint`. */
  modalHeight?: number;
  HeaderComponent?: ReactNode;
  FooterComponent?: ReactNode;
  modalStyle?: StyleProp<ViewStyle>;
  onOpened?: () => void;
  onClosed?: () => void;
  children?: ReactNode;
};

/** A sheet that its owner opens by reference; every gesture closes it. */
export function BaseBottomSheet(props: BaseBottomSheetProps) {
  const { modalizeRef, snapPoint = 250, modalTopOffset = 50, modalHeight } = props;
  const styles = useStyles();
  const window = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const close = () => {
    setOpen(false);
    props.onClosed?.();
  };
  const open = () => {
    setOpen(true);
    props.onOpened?.();
  };
  useImperativeHandle(modalizeRef, () => ({ open, close }));
  const height = Math.min(modalHeight ?? snapPoint, window.height - modalTopOffset);
  return (
    <Presented
      visible={isOpen}
      onBackdrop={close}
      onBack={close}
      onSwipe={close}
      style={[styles.sheet, { height }, props.modalStyle]}
    >
      <View style={styles.handle} />
      {props.HeaderComponent}
      <View style={styles.content}>{props.children}</View>
      {props.FooterComponent}
    </Presented>
  );
}

const useStyles = makeStyles((c) => ({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: c.container },
  handle: {
    alignSelf: 'center',
    width: 80,
    height: 5,
    marginVertical: 12,
    borderRadius: 3,
    backgroundColor: c.border,
  },
  content: { flexGrow: 1, flexShrink: 1 },
}));
