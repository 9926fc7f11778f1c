import type { ReactNode } from 'react';
import { Sheet, type SheetProps } from './Sheet';

type BottomSheetProps = Pick<SheetProps, 'visible' | 'children' | 'label'> & {
  /** Called by a tap beside the sheet, a swipe down and the back key. */
  onClose: () => void;
  /** Stays in reach under the scrolling content. */
  FooterComponent?: ReactNode;
};

/** A sheet without a title, closed by gestures alone. */
export function BottomSheet({ onClose, FooterComponent, ...sheet }: BottomSheetProps) {
  return <Sheet {...sheet} onGesture={onClose} footer={FooterComponent} />;
}
