import type { ReactNode } from 'react';
import { Sheet } from './Sheet';

type BottomSheetProps = {
  visible: boolean;
  /** Called by a tap beside the sheet, a swipe down and the back key. */
  onClose: () => void;
  children: ReactNode;
  /** Stays in reach under the scrolling content. */
  FooterComponent?: ReactNode;
  /** What a screen reader calls the sheet. */
  label?: string;
};

/** A sheet without a title, closed by gestures alone. */
export function BottomSheet(props: BottomSheetProps) {
  const { visible, onClose, children, FooterComponent, label } = props;
  return (
    <Sheet visible={visible} onGesture={onClose} footer={FooterComponent} label={label}>
      {children}
    </Sheet>
  );
}
