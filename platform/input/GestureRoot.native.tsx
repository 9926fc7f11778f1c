import type { GestureResponderEvent, ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { beginTouch, cancelTouch, endTouch } from './hurriedTouch';

const spotOf = ({ nativeEvent }: GestureResponderEvent) => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
  at: nativeEvent.timestamp,
});

/** The gesture system's own frame around the app. It keeps hurried touches to itself. */
export function GestureRoot(props: ViewProps) {
  return (
    <GestureHandlerRootView
      {...props}
      // The phone counts its touches' times from elsewhere.
      onStartShouldSetResponderCapture={(event) => beginTouch(spotOf(event), performance.now())}
      onTouchEnd={(event) => endTouch(spotOf(event))}
      onTouchCancel={cancelTouch}
    />
  );
}
