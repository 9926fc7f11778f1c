import { Platform } from 'react-native';

/** The one place that knows the platform. A browser shows the Android app. */
export const os: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';

/** Android's API level; 30 in a browser. On iOS a version text, which is no API level. */
export const apiLevel: number =
  Platform.OS === 'android' ? Number(Platform.Version) : os === 'android' ? 30 : 0;
