import type { ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { cancelTouch, endTouch, isHurriedTouch } from './hurriedTouch';

/** The gesture system's own frame around the app. */
export function GestureRoot(props: ViewProps) {
  return (
    <GestureHandlerRootView
      {...props}
      onStartShouldSetResponderCapture={isHurriedTouch}
      onTouchEnd={endTouch}
      onTouchCancel={cancelTouch}
    />
  );
}
