import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

/** The pull-to-refresh of a scrolling view: `refreshControl={<RefreshControl ... />}`. */
export type RefreshControlProps = {
  refreshing: boolean;
  onRefresh?: () => void;
  tintColor?: ColorValue;
  /** Set by the scrolling view, which a browser renders inside the control. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
