/** The gesture system's own frame around the app. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
