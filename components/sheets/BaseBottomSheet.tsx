import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { useRoom } from '../../foundation/theme';
import { Sheet } from './Sheet';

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

/** A sheet that its parent opens by ref; every gesture closes it. */
export function BaseBottomSheet(props: BaseBottomSheetProps) {
  const { modalizeRef, snapPoint = 250, modalTopOffset = 50, modalHeight } = props;
  const window = useRoom();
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
  return (
    <Sheet
      visible={isOpen}
      onGesture={close}
      header={props.HeaderComponent}
      footer={props.FooterComponent}
      isWide
      height={Math.min(modalHeight ?? snapPoint, window.height - modalTopOffset)}
      style={props.modalStyle}
    >
      {props.children}
    </Sheet>
  );
}
