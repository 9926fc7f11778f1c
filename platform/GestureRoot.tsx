/** A browser has its gestures already. */
export { View as GestureRoot } from 'react-native';
