import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useKeyboardShown } from '../../../platform/keyboard';

/** A list that is hardly longer than its room would jump back as soon as it gets more. */
const LONG = 480;

/** What stands over the lists takes half of a small screen: it gives way to scrolling and typing. */
export function useIntro() {
  const isTyping = useKeyboardShown();
  const [isScrolled, setScrolled] = useState(false);
  return {
    isShown: !isScrolled && !isTyping,
    show: () => setScrolled(false),
    follow: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      if (contentOffset.y <= 0) setScrolled(false);
      else if (contentSize.height - layoutMeasurement.height > LONG) setScrolled(true);
    },
  };
}
