import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A box with `flex: 1` that ends where the on-screen keyboard begins. */
export type KeyboardRoomProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };
