import { getApps } from '@react-native-firebase/app';

/**
 * A phone's development build may be made without Firebase's files. Its services throw then, where
 * they should only be silent.
 */
export const hasFirebase = () => getApps().length > 0;
