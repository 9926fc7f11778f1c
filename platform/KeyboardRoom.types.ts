import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A full-height box whose content stays above the on-screen keyboard. */
export type KeyboardRoomProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };
