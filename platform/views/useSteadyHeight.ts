import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Keeps a button as high as it was while a spinner takes the place of a label of two lines. */
export function useSteadyHeight(isLoading: boolean, least: number) {
  const [height, setHeight] = useState(least);
  return {
    minHeight: isLoading ? height : least,
    measure({ nativeEvent }: LayoutChangeEvent) {
      if (!isLoading) setHeight(nativeEvent.layout.height);
    },
  };
}
