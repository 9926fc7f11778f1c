import { useEffect } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { beginTouch, cancelTouch, endTouch, forgetTouch } from './doublePress';
import { followKeyboard } from './keyboard';
import { touchStarts } from './touchStarts';

const spotOf = ({ nativeEvent }: GestureResponderEvent) => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
  at: nativeEvent.timestamp,
});

/** The gesture system's own frame around the app. It follows the finger, to know double presses. */
export function GestureRoot(props: ViewProps) {
  useEffect(followKeyboard, []);
  return (
    <GestureHandlerRootView
      {...props}
      onStartShouldSetResponderCapture={(event) => {
        beginTouch(spotOf(event), performance.now());
        touchStarts.notify();
        return false;
      }}
      // What was pressed has heard of it by now.
      onTouchEnd={(event) => {
        endTouch(spotOf(event));
        forgetTouch();
      }}
      onTouchCancel={cancelTouch}
    />
  );
}
