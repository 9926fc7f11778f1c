import { Dimensions } from 'react-native';

/** Read once: how far the sheet's white tail reaches below the screen. */
export const windowHeight = Dimensions.get('window').height;
