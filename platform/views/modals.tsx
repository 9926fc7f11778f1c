import { createContext, use, useEffect, useRef, type ComponentRef } from 'react';
import { Modal as NativeModal } from 'react-native';
import type { ModalProps, ScreenModalsProps } from './modals.types';

const IsOpen = createContext(true);

/** Whether a modal that should show may do so now: one inside another leaves with that. */
export function useModalQueue(visible: boolean) {
  return use(IsOpen) && visible;
}

/**
 * Around a screen: while another one covers it, as a push message may open one any time, its modals
 * wait unseen.
 */
export function ScreenModals({ isCovered, children }: ScreenModalsProps) {
  return <IsOpen value={!isCovered}>{children}</IsOpen>;
}

/** React Native's own `Modal`; only sheets and dialogs mount it. */
export function Modal({ isOpen, children, ...props }: ModalProps) {
  const content = useRef<ComponentRef<typeof NativeModal>>(null);
  useEffect(() => {
    // While it leaves, the page under it can be pressed again.
    const view = content.current as unknown as Partial<HTMLElement> | null;
    const frame = view?.closest?.<HTMLElement>('body > div');
    frame?.style.setProperty('pointer-events', isOpen ? '' : 'none');
  }, [isOpen]);
  return (
    <NativeModal ref={content} {...props}>
      <IsOpen value={isOpen}>{children}</IsOpen>
    </NativeModal>
  );
}

/** Opens a screen of the system's own, such as the gallery, over whatever is open. */
export const overModals = <Answer,>(open: () => Promise<Answer>) => open();
