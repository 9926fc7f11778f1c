import { createContext, createElement, use, type ComponentType, type ReactNode } from 'react';

export type ModalFrameProps = {
  isOpen: boolean;
  /** The back key, when it reaches the modal by way of another layer. */
  onBack: () => void;
  children?: ReactNode;
};

/** What the app puts around the content of every modal; the kit itself knows nothing of the app. */
export const ModalFrame = createContext<ComponentType<ModalFrameProps>>(({ children }) => children);

export function Framed(props: ModalFrameProps) {
  return createElement(use(ModalFrame), props);
}
