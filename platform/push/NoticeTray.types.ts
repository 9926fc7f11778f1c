import type { ReactNode } from 'react';

export type TrayNotice = {
  title: string;
  message: string;
  /** What a tap on it does. */
  open: () => void;
  close: () => void;
};

export type NoticeTrayProps = { children: (notice: TrayNotice) => ReactNode };
