import { createContext, createElement, use, type ComponentType, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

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

/** Measures how high the open modal and its buttons are. */
export const ModalParts = createContext<{ [Part in 'panel' | 'buttons']?: ViewProps['onLayout'] }>(
  {},
);

export function ModalPart({ of, ...props }: ViewProps & { of: 'panel' | 'buttons' }) {
  return <View {...props} onLayout={use(ModalParts)[of]} />;
}
