import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  /** http and https only: any other address is an error. */
  uri: string;
  onError?: () => void;
  /** What a screen reader calls the document. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};
