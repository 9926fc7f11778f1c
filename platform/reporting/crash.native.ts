/*
 * Hands trail lines, users and deliberate crashes to Crashlytics; setUser sets the id and the
 * attributes side by side and fails if either fails.
 */
import {
  crash as endApp,
  getCrashlytics,
  log,
  setAttributes,
  setUserId,
} from '@react-native-firebase/crashlytics';
import type { Crash } from './reporting.types';

export const crash: Crash = {
  log: (line) => log(getCrashlytics(), line),
  async setUser(id, attributes) {
    const service = getCrashlytics();
    await Promise.all([setUserId(service, id), setAttributes(service, attributes)]);
  },
  crash: () => endApp(getCrashlytics()),
};
