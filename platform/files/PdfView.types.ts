import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  /** http and https only: any other address is an error. */
  uri: string;
  /** Shown in the middle until the first page is there. */
  waiting: ReactElement;
  onError?: () => void;
  /** What a screen reader calls the document. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};
