import type { ReactNode } from 'react';
import type { ModalProps as NativeModalProps } from 'react-native';

export type ModalProps = NativeModalProps & {
  /** False while it leaves: then what is open inside it leaves, too. */
  isOpen: boolean;
};

export type ScreenModalsProps = { isCovered: boolean; children: ReactNode };
